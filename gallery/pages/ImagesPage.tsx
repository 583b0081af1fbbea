/*
 * Shows the image components with both kinds of source: a bundled SVG for CommonImage, and
 * pictures fetched from the app's server for the other two.
 */
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/platform/settings';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TitleBig } from '@/ui/text/texts';
import { BusinessLogo } from '@/ui/timers/BusinessLogo';
import { Page, Section } from '../Page';

/**
 * Only the origin of BASE_URL is kept, so a base ending in /api still gives /content/ paths at the
 * root. new URL throws if the base isn't absolute.
 */
const served = (path: string) => `${new URL(settings.BASE_URL).origin}/content/composed/peach/${path}.svg`;

export function ImagesPage() {
  return (
    <Page>
      <Section title="CommonImage">
        <CommonImage source={trophy} widthPercentage={25} ratio={1} />
      </Section>
      <Section title="ImageWithCache, BusinessLogo">
        <View style={styles.card}>
          <ImageWithCache isBackground uri={served('2.00/pizza+tomato')} style={styles.background}>
            <TitleBig>1 + 1</TitleBig>
          </ImageWithCache>
          <BusinessLogo logoUrl={served('1.00/tomato')} />
        </View>
      </Section>
    </Page>
  );
}

/**
 * An aspectRatio of 2 makes the background half as high as it is wide.
 */
const styles = StyleSheet.create({
  card: { marginTop: 32 },
  background: { aspectRatio: 2, padding: 12, borderRadius: 16, overflow: 'hidden' },
});
