import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getPhoneLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { byEdition } from '@/editions/byEdition';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';
import type { PublicEvent } from '../contract';
import { InfoCard } from './cards';

const ICONS = { phone: 'call', site: 'globe-outline', instagram: 'logo-instagram', facebook: 'logo-facebook' } as const;

const ORDER = byEdition<(keyof typeof ICONS)[]>({
  default: ['phone', 'site', 'instagram', 'facebook'],
  CORVENA_ORG: ['phone', 'facebook', 'site', 'instagram'],
});

/** The event's phone and links: bare icons, or labelled ones in Corvena. */
export function SocialCard({ event }: { event: PublicEvent }) {
  const links = {
    phone: getPhoneLink(event.telephone),
    site: event.link_site,
    instagram: event.link_instagram,
    facebook: event.link_facebook,
  };
  const kinds = ORDER.filter((kind) => links[kind]);
  if (kinds.length === 0) return null;
  return (
    <InfoCard title={t('publicEventInfo:publicEventInfo.social')}>
      <View style={styles.contacts}>
        {kinds.map((kind) => {
          const label = t(`corvenaOrg:publicEventInfo:socialIconsText.${kind}`);
          return (
            <PlatformTouchable
              key={kind}
              aria-label={label}
              onPress={() => openLink(links[kind])}
              style={getIsCorvenaOrg() && styles.labelled}
              testID={`eventContact-${kind}`}
            >
              <View style={styles.disc}>
                <Icon name={ICONS[kind]} size={22} color={theme.accentText} />
              </View>
              {getIsCorvenaOrg() && <TextMed color={TEXT_LIGHT_BLACK}>{label}</TextMed>}
            </PlatformTouchable>
          );
        })}
      </View>
    </InfoCard>
  );
}

const styles = StyleSheet.create({
  contacts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 4 },
  labelled: { width: '47%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.tint,
  },
});
