import redApple from 'fluentui-emoji/icons/flat/red-apple.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { Spinner } from '@/ui/states/Spinner';

const SHOWN_FOR_MS = 2500;

/** A short pause on the way to Merova's home, while the server brings a returning member's data up to date. */
export function LoadingScreen() {
  useEffect(() => {
    const timer = setTimeout(navigateToHomeNew, SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <EntryFrame testID="loadingScreen">
      <EntryHeading
        pictures={[runningShoe, redHeart, redApple]}
        pictureSize={190}
        title={t('loadingScreen:title')}
        subtitle={t('loadingScreen:description')}
      />
      <Spinner size="large" />
    </EntryFrame>
  );
}
