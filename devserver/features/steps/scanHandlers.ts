import { MINUTE_MS } from '@/core/time';
import { scanErrorCodes } from '@/features/steps/scan/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { hasDemoPast, type Member } from '../../people/members';
import { demoSegmentIdOf, organizationOf } from '../../people/segments';
import { slice, type World } from '../../world';

const FLOOR_CODE = /^floor-\d+$/;
const SAME_CODE_PAUSE_MS = 10 * MINUTE_MS;
const OTHER_CODE_PAUSE_MS = 10_000;
const DEMO_FLOORS = 48;

/** A member's accepted scans, oldest first. The demo ones are three floors a day, up to yesterday. */
export const scansOf = slice((member: Member, world: World) =>
  Array.from({ length: hasDemoPast(member, world) ? DEMO_FLOORS : 0 }, (_, index) => ({
    code: `floor-${(index % 3) + 1}`,
    at: world
      .now()
      .minus({ days: Math.ceil((DEMO_FLOORS - index) / 3) })
      .toMillis(),
  })),
);

function standingOf({ world, member }: Call) {
  const { coinsPerScan = 0, maxScanPerDay = 0 } = organizationOf(world, member.segmentId).segmentFeatures.QRCode ?? {};
  const scans = scansOf(member, world);
  const startOfDay = world.now().startOf('day').toMillis();
  const scansToday = scans.filter(({ at }) => at >= startOfDay).length;
  return { scans, scansToday, coinsPerScan, maxScanPerDay, canScan: scansToday < maxScanPerDay };
}

export const scanAndEarn = defineFeature({
  signedIn: {
    'screens/scanAndEarn/getUserScansData'(_params, call) {
      const { scans, scansToday, coinsPerScan, maxScanPerDay } = standingOf(call);
      return succeed({
        coinsPerScan,
        numberOfAllValidScans: scans.length,
        coinsEarnedForAllScans: scans.length * coinsPerScan,
        numberOfValidScansFromStartOfDay: scansToday,
        userCoinsToday: scansToday * coinsPerScan,
        maxCoinsPerDay: maxScanPerDay * coinsPerScan,
      });
    },

    'screens/scanAndEarn/isCanScanCodeQR': (_params, call) => ({ isCanScanCodeQR: standingOf(call).canScan }),

    'screens/scanQRCode/scanQRCode'({ QRCode }, call) {
      const { scans, coinsPerScan, canScan } = standingOf(call);
      const now = call.world.now().toMillis();
      if (!canScan) return refuse(undefined);
      if (!FLOOR_CODE.test(QRCode)) return refuse(scanErrorCodes.ERROR_NOT_VALID_QR_CODE);
      if (scans.some(({ code, at }) => code === QRCode && now - at < SAME_CODE_PAUSE_MS)) {
        return refuse(scanErrorCodes.ERROR_MIN_TIME_BETWEEN_SCAN_SAME_CODE);
      }
      if (scans.some(({ at }) => now - at < OTHER_CODE_PAUSE_MS)) {
        return refuse(scanErrorCodes.ERROR_MIN_TIME_BETWEEN_SCAN_DIFF_CODES);
      }
      scans.push({ code: QRCode, at: now });
      call.member.coinsTotal += coinsPerScan;
      return succeed();
    },
  },

  samples: (world, edition) =>
    organizationOf(world, demoSegmentIdOf(edition)).segmentFeatures.QRCode ? { showQrCode: 'floor-1' } : {},
});
