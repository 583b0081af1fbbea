/*
 * Describes the pictures of scanning to earn, the steps chart and the statistics. No entry here
 * has variants, so the user's language, client and edition change nothing about the file or its
 * measures.
 */
import { picture } from './types';

/**
 * Shared by the statistics pictures and the bubbles of the chart; other chart pictures lie one
 * folder higher.
 */
const STATISTICS = 'corvena_org/statisticsScreen';

/**
 * Pictures that take each other's place have equal measures, so the layout does not shift between
 * them. Both chart bubbles have ratio 2 and width 24, about 86 by 43 on a window 360 wide, and the
 * two signs for a change since the last period share 1 and 6.4.
 */
export const stepsPictures = {
  scanError: picture('Scan and earn: the scan failed', 'QRscanAndEarn/Error+Icon.png', 1, 20),
  scanCoins: picture('Scan and earn: coins in its popups', 'QRscanAndEarn/coins.png', 1, 6),
  scanCross: picture('Scan and earn: the cross of its popups', 'QRscanAndEarn/cross.png', 1, 5),
  scanTopBar: picture('Scan and earn: the top bar', 'qr_icon_small.png', 1, 8),
  scanStairs: picture('Scan and earn: floors climbed so far', 'stairs_small.png', 1, 10),
  scanCoinStack: picture('Scan and earn: coins earned so far', 'coins_stack_image_1.png', 1, 10),

  chartConfetti: picture('Corvena: the steps chart, a day that met the goal', 'corvena_org/confetti.png', 2, 11),
  coinsWithConfetti: picture('Corvena: a day that met the goal', 'corvena_org/coins_with_confetti.png', 1.222, 6.8),
  chartBubble: picture('Corvena: the steps chart, behind a day’s steps', `${STATISTICS}/scondRectangle.png`, 2, 24),
  chartBubbleAtEdge: picture(
    'Corvena: the steps chart, behind the steps of the month’s first and last days',
    `${STATISTICS}/outerSteps.png`,
    2,
    24,
  ),
  footprints: picture('Corvena: beside steps, on the statistics', `${STATISTICS}/footPrints.png`, 0.9, 6),
  statisticsCoins: picture('Corvena: beside coins, on the statistics', `${STATISTICS}/coins.png`, 1, 6),
  betterThanBefore: picture('Corvena: more steps than in the last period', `${STATISTICS}/positiveChange.png`, 1, 6.4),
  worseThanBefore: picture('Corvena: fewer steps than in the last period', `${STATISTICS}/negativeChange.png`, 1, 6.4),
  yellowSteps: picture('Corvena: the home’s weekly bonus card', 'corvena_org/steps_icon_yellow.png', 0.9667, 4),
};
