/*
 * Shows the controls for picking values, wired to two shared states instead of one each. The
 * checkbox and the switches follow isOn; the radio group, both button groups and the chips follow
 * chosen. Changing one control therefore has to move its siblings, which shows that they obey the
 * value passed in.
 */
import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { ButtonGroup } from '@/ui/choices/ButtonGroup';
import { Checkbox } from '@/ui/choices/Checkbox';
import { Chip } from '@/ui/choices/Chip';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Switch } from '@/ui/choices/Switch';
import { TextMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';
import { Row } from '../Row';

export function ChoicesPage() {
  // The checkbox handler negates its argument, treating it as the state before the press, while
  // the switches pass on the new value. The second switch shows the opposite of isOn and negates
  // again on the way back, so the two always differ.
  const [isOn, setIsOn] = useState(true);
  // An index into labels, starting at the month. The second button group offers 0 to 7 and
  // compares by text, hence String(chosen). Picking 5 there leaves no chip selected, since the
  // chips only cover 0 to 2.
  const [chosen, setChosen] = useState(1);
  const labels = [t('controls:picker.day'), t('controls:picker.month'), t('controls:picker.year')];

  return (
    <Page>
      <Section title="Checkbox">
        <Checkbox onPress={() => undefined} />
        <Checkbox value={isOn} onPress={(wasChecked) => setIsOn(!wasChecked)}>
          <TextMed>{t('controls:password.show')}</TextMed>
        </Checkbox>
      </Section>
      <Section title="Switch">
        <Row>
          <Switch accessibilityLabel="On" value={isOn} onValueChange={setIsOn} />
          <Switch accessibilityLabel="Off" value={!isOn} onValueChange={(value) => setIsOn(!value)} />
          <Switch accessibilityLabel="Disabled" value disabled onValueChange={setIsOn} />
        </Row>
      </Section>
      <Section title="RadioGroup">
        <RadioGroup
          accessibilityLabel="Period"
          options={labels.map((label, value) => ({ label, value }))}
          value={chosen}
          onChange={setChosen}
        />
      </Section>
      <Section title="ButtonGroup">
        <ButtonGroup headingArray={labels} current={chosen} onChooseOption={setChosen} />
        <ButtonGroup
          headingArray={['0', '1', '2', '3', '4', '5', '6', '7']}
          current={String(chosen)}
          onChooseOption={setChosen}
        />
      </Section>
      <Section title="Chip">
        <Row>
          {labels.map((label, index) => (
            <Chip key={label} text={label} isSelected={index === chosen} onPress={() => setChosen(index)} />
          ))}
        </Row>
      </Section>
    </Page>
  );
}
