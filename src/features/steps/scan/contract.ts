/*
 * Describes what the scan code and the server exchange: the refusal codes, the scan totals and the
 * types of three server calls. The calls are added to the shared `ServerFunctions` interface by
 * declaration merging.
 */
import type { ServerResult } from '@/core/server/functions';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';

/** @provisional The numbers. */
export const scanErrorCodes = {
  ERROR_NOT_VALID_QR_CODE: 1,
  ERROR_MIN_TIME_BETWEEN_SCAN_SAME_CODE: 2,
  ERROR_MIN_TIME_BETWEEN_SCAN_DIFF_CODES: 3,
} as const;

/** One accepted scan is one floor. */
export interface UserScansData {
  numberOfAllValidScans: number;
  coinsEarnedForAllScans: number;
  /**
   * Compared with the local count when an answer was lost, to tell whether the scan arrived.
   */
  numberOfValidScansFromStartOfDay: number;
  userCoinsToday?: number;
  coinsPerScan: number;
  maxCoinsPerDay: number;
}

/**
 * The imports above make this a module, so the block extends the interface instead of declaring a
 * new one.
 */
declare module '@/core/server/functions' {
  interface ServerFunctions {
    /** @provisional The answer's layout. */
    'screens/scanAndEarn/getUserScansData': { params: void; answer: ServerResult<UserScansData> };
    'screens/scanAndEarn/isCanScanCodeQR': { params: void; answer: { isCanScanCodeQR?: boolean } };
    /** A refusal's code is one of `scanErrorCodes`. @changing */
    'screens/scanQRCode/scanQRCode': {
      params: { segmentId: number | null; QRCode: string; QRCodeFeatures: SegmentFeatures['QRCode'] };
      answer: ServerResult<undefined, number | undefined>;
    };
  }
}
