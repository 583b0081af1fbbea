import { compressToBase64 } from 'lz-string';

/** The form in which every bulk upload travels: the list's JSON, compressed with LZ-String to Base64. */
export function packDataPoints(dataPoints: readonly object[]): string {
  return compressToBase64(JSON.stringify(dataPoints));
}
