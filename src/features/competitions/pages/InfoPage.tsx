/*
 * Lays out a scrolling information page under a fixed top bar, and the numbered cards that go on
 * it. A screen passes its texts and pictures to the page and places cards as children, which land
 * between the title and the closing lines. Neither component keeps state or reads a store, so what
 * they show depends on their props and the translations.
 */
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Body, Caption, Heading, Strong } from '@/ui/text/typography';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

/**
 * The pictures prop borrows its type from Illustration, so the two cannot drift apart.
 */
interface Props extends PropsWithChildren, Pick<ComponentProps<typeof Illustration>, 'pictures'> {
  topBarTitle: string;
  title: string;
  terms: string;
}

/** The page of a one-off competition: its title among stars, its cards, good wishes and the small print. */
export function InfoPage({ topBarTitle, pictures, title, terms, children }: Props) {
  return (
    <ScreenRoot style={styles.root}>
      <CrossPlatformStatusBar />
      <TopBar isBack center={<HeadLine>{topBarTitle}</HeadLine>} />
      <ScrollView contentContainerStyle={styles.page}>
        <Illustration pictures={pictures} size={130} />
        <View style={styles.titleRow}>
          <CommonImage source={images.starsRight} width={32} height={32} />
          <Heading role="heading" isCentered style={styles.title}>
            {title}
          </Heading>
          <CommonImage source={images.starsLeft} width={32} height={32} />
        </View>
        {children}
        <Heading isCentered color={theme.accentText}>
          {t('ReferralComppetition:howItWorks.text4')}
        </Heading>
        <Caption isCentered>{terms}</Caption>
      </ScrollView>
    </ScreenRoot>
  );
}

interface NumberedCardProps extends PropsWithChildren {
  title: string;
  /** Between the heading and the lines. */
  picture?: number;
  /**
   * A string is wrapped in body text that fills the row. Any other node goes into the row as it
   * is, so it has to bring its own text style and flex.
   */
  lines: ReactNode[];
}

/** A card of numbered lines under a heading; its children follow the lines. */
export function NumberedCard({ title, picture, lines, children }: NumberedCardProps) {
  // Numbers come from the position in the array: the line at index 0 shows 1. The index is also
  // the key, which suits lines that keep their order and hold no state of their own. The picture
  // is compared with undefined rather than tested for truth, because a picture is a number and 0
  // would otherwise be printed instead of drawn.
  return (
    <Card style={styles.card}>
      <Strong role="heading" isCentered>
        {title}
      </Strong>
      {picture !== undefined && <CommonImage source={picture} width={48} height={48} style={styles.picture} />}
      {lines.map((line, index) => (
        <View key={index} testID="numberedLine" style={styles.line}>
          <View style={styles.number}>
            <Strong color={theme.accentText}>{index + 1}</Strong>
          </View>
          {typeof line === 'string' ? <Body style={styles.text}>{line}</Body> : line}
        </View>
      ))}
      {children}
    </Card>
  );
}

/**
 * A radius of 16 on a 32 by 32 box makes the number's background a circle. The title may shrink,
 * so a long one wraps between the stars instead of pushing them off the row.
 */
const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  page: { gap: 14, padding: 16, paddingBottom: 30 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1 },
  card: { gap: 12 },
  picture: { alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.tint,
  },
  text: { flex: 1 },
});
