/*
 * Shows pictures from two sources: names resolved by `EditionPicture` for the current segment, and
 * every entry of three picture tables. The first shows a chosen list of names; the second follows
 * the tables, so an added entry appears without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { kestraneImages } from '@/editions/pictures/kestraneImages';
import { convertAppTypeToSegment } from '@/editions/segments';
import type { PictureName } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { ConvertBackground } from '@/ui/images/ConvertBackground';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Page, Section } from '../Page';

/**
 * Kept apart from the other names because these are drawn on top of `ConvertBackground`. The
 * `PictureName` type makes a misspelt name a type error.
 */
const DEPOSIT_BUTTONS: PictureName[] = ['coinButtonImage', 'coinButtonImageWithText'];
const SET_PICTURES: PictureName[] = [
  'notEnoughStepsShoes',
  'depositModalImg',
  'deleteActiveCouponImg',
  'modalTotalMoneySavedImg',
  'homeIcon',
  'homeIconActive',
  'storeIconActive',
  'searchIcon',
];

/**
 * The name is the React key, so a list must not repeat one. The segment is worked out during
 * rendering, not when the module loads.
 */
function SetPictures({ names }: { names: PictureName[] }) {
  return (
    <View style={styles.grid}>
      {names.map((name) => (
        <EditionPicture key={name} name={name} segmentId={convertAppTypeToSegment()} />
      ))}
    </View>
  );
}

/**
 * The tables are merged by name before drawing: where two share a name, the later spread wins, so
 * `halvrenImages` overrides both others and the picture appears once. That also keeps the keys
 * unique. Each name becomes the picture's accessibility label.
 */
export function PicturesPage() {
  return (
    <Page>
      <Section title="The client's set">
        <ConvertBackground>
          <SetPictures names={DEPOSIT_BUTTONS} />
        </ConvertBackground>
        <SetPictures names={SET_PICTURES} />
      </Section>
      <Section title="Picture tables">
        <View style={[styles.grid, styles.ground]}>
          {Object.entries({ ...images, ...kestraneImages, ...halvrenImages }).map(([name, source]) => (
            <CommonImage key={name} source={source} width={36} height={36} accessibilityLabel={name} />
          ))}
        </View>
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  ground: { padding: 8, backgroundColor: theme.border },
});
