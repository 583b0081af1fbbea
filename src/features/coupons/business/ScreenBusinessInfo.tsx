import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { getPhoneLink } from '@/core/links/buildLinks';
import { openLink, openWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Chip } from '@/ui/choices/Chip';
import { Icon, type IconName } from '@/ui/Icon';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import type { Business } from '../catalogue/contract';
import { EmptyCategoryScreen } from '../lists/EmptyCategoryScreen';
import { BusinessCover } from './BusinessCover';

const LINKS = [
  { field: 'site_url', iconName: 'globe-outline', text: 'businessInfo:site' },
  { field: 'facebook_url', iconName: 'logo-facebook', text: 'businessInfo:facebook' },
  { field: 'instagram_url', iconName: 'logo-instagram', text: 'businessInfo:instagram' },
] as const;

/** About the business whose page is open: where it is, when it opens and how to reach it. */
export const ScreenBusinessInfo = observer(function ScreenBusinessInfo() {
  const { businessesById } = useRootStore().businessesStore;
  const { businessId } = useActionState('businessInfo');
  const business = businessId === null ? undefined : businessesById[businessId];
  return (
    <ScreenRoot testID="businessInfo">
      <CrossPlatformStatusBar />
      <TopHeader isBack titleText={t('businessInfo:title')} />
      {business ? <BusinessInfo business={business} /> : <EmptyCategoryScreen />}
    </ScreenRoot>
  );
});

function BusinessInfo({ business }: { business: Business }) {
  const { name, location, phone, hours } = business;
  const longDesc = business.desc_long || business.description;
  return (
    <ScrollView>
      <BusinessCover business={business} />
      <View style={styles.body}>
        <TitleBig role="heading" isCentered fontSize={22} color={theme.text}>
          {name}
        </TitleBig>
        {!!longDesc && (
          <TextMed isCentered isWithoutScale color={theme.textMuted} lineHeight={23}>
            {longDesc}
          </TextMed>
        )}
        {!!(location || phone || hours) && (
          <View style={styles.facts}>
            {!!location && <Fact iconName="map-marker" text={location} />}
            {!!phone && (
              <PlatformTouchable role="link" hitSlop={8} onPress={() => openLink(getPhoneLink(phone))}>
                <Fact iconName="phone" text={phone} />
              </PlatformTouchable>
            )}
            {!!hours && <Fact iconName="clock-o" text={hours} />}
          </View>
        )}
        <View style={styles.links}>
          {LINKS.filter(({ field }) => business[field]).map(({ field, iconName, text }) => (
            <Chip
              key={field}
              role="link"
              iconName={iconName}
              text={t(text)}
              onPress={() => openWebLink(business[field])}
            />
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

function Fact({ iconName, text }: { iconName: IconName; text: string }) {
  return (
    <View style={styles.fact}>
      <View style={styles.slot}>
        <Icon name={iconName} size={22} color={theme.accentText} />
      </View>
      <TextMed isWithoutScale color={theme.text} lineHeight={22} style={styles.factText}>
        {text}
      </TextMed>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: 20, paddingBottom: 28 },
  facts: { gap: 16, padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.background },
  fact: { flexDirection: 'row', gap: 10 },
  slot: { width: 25, alignItems: 'center' },
  factText: { flex: 1 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 4 },
});
