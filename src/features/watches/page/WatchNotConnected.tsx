/*
 * Draws the guide for a device that is not connected yet: a header with the picture and titles, a
 * card of steps, and a help link if there is one. The content comes from the `Guide` passed in.
 * What is decided here is the header's layout, which steps suit the platform, and how a step's
 * icon name becomes a mark. Links in the steps and the help link go through the same `Link`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { openWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { isIos } from '@/platform/device';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { getHelpPageUrl } from '../helpPages';
import { DeviceArt, DeviceImage } from './DeviceImage';
import { hasMerovaLook } from './looks';
import { panelStyle } from './panel';
import { WatchText } from './WatchText';
import { type Guide, type GuideLink, makersApps, type Step, stepIcons } from './wording';

const MARK_SIZE = 30;

/**
 * Narrows the type as well as testing it: after a false answer `StepIcon` may look the name up in
 * `stepIcons`.
 */
const isMakersApp = (icon: Step['icon']): icon is keyof typeof makersApps => icon in makersApps;

interface Props {
  guide: Guide;
  /** The titles stand beside the picture in place of under it, as they always do for Merova. */
  isHeaderInRow?: boolean;
}

/** A device's picture and the steps that connect it. */
export const WatchNotConnected = observer(function WatchNotConnected({ guide, isHeaderInRow }: Props) {
  const user = useRootStore().userInfoStore;
  // Both headers take the same `guide` prop, so the choice is only which component to render.
  const Header = isHeaderInRow || hasMerovaLook(user) ? RowHeader : CenteredHeader;
  // A step without `onlyOn` stays on both platforms. Otherwise the two booleans have to agree: on
  // Android 'android' gives false === false and stays, while 'ios' gives true === false and is
  // dropped.
  const steps = guide.steps.filter(({ onlyOn }) => !onlyOn || (onlyOn === 'ios') === isIos());
  return (
    <View testID="watchNotConnected" style={styles.view}>
      <Header guide={guide} />
      <View style={styles.steps}>
        {guide.stepsTitle && <WatchText look="title" fontSize={16} textAlign="start" text={guide.stepsTitle} />}
        {steps.map((step) => (
          <BodyItem key={step.text} step={step} />
        ))}
      </View>
      {guide.help && <Link link={guide.help} alignSelf="center" />}
    </View>
  );
});

function CenteredHeader({ guide: { picture, title, subtitle } }: { guide: Guide }) {
  return (
    <View style={styles.centeredHeader}>
      <DeviceImage picture={picture} />
      <View style={styles.titles}>
        {subtitle && <WatchText color={theme.textMuted} text={subtitle} />}
        <WatchText look="title" text={title} />
      </View>
    </View>
  );
}

/**
 * The titles take the width that the picture leaves, and the subtitle stands under the title here,
 * not over it as in the centred header.
 */
function RowHeader({ guide: { picture, title, subtitle } }: { guide: Guide }) {
  return (
    <View style={styles.row}>
      <View style={[styles.titles, styles.fill]}>
        <WatchText look="title" textAlign="start" text={title} />
        {subtitle && <WatchText color={theme.textMuted} textAlign="start" text={subtitle} />}
      </View>
      <DeviceImage picture={picture} size={128} />
    </View>
  );
}

function BodyItem({ step: { icon, text, link } }: { step: Step }) {
  return (
    <View testID="watchStep" style={styles.row}>
      <View style={styles.tile}>
        <StepIcon icon={icon} />
      </View>
      <View style={[styles.titles, styles.fill]}>
        <WatchText textAlign="start" text={text} />
        {link && <Link link={link} alignSelf="flex-start" />}
      </View>
    </View>
  );
}

/**
 * The order of the tests matters. 'fitbit' is also a key of `makersApps`, so after the general
 * test its served logo would never be reached. 'appleWatch' is in neither table and has to be
 * handled before the last lookup.
 */
function StepIcon({ icon }: Pick<Step, 'icon'>) {
  if (icon === 'appleWatch') return <DeviceArt device="apple" size={MARK_SIZE} />;
  if (icon === 'fitbit') return <ServedPicture name="fitbitLogo" width={MARK_SIZE} standIn={makersApps.fitbit} />;
  if (isMakersApp(icon)) return <CommonImage source={makersApps[icon]} width={MARK_SIZE} height={MARK_SIZE} />;
  return <Icon name={stepIcons[icon]} size={22} color={theme.accentText} />;
}

function Link({ link, alignSelf }: { link: GuideLink; alignSelf: 'center' | 'flex-start' }) {
  const user = useRootStore().userInfoStore;
  // The two kinds of link are told apart by whether `page` is present. The language is read on the
  // press, so the help page follows the language the user has at that moment.
  const open = () => ('page' in link ? openWebLink(getHelpPageUrl(link.page, user.language)) : link.onPress());
  return (
    <PlatformTouchable role="link" hitSlop={12} style={{ alignSelf }} onPress={open}>
      <WatchText look="link" text={link.text} />
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  view: { gap: 20 },
  centeredHeader: { gap: 14 },
  titles: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  fill: { flex: 1 },
  steps: { ...panelStyle, gap: 18 },
  tile: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.tint,
  },
});
