import { NativeModules } from 'react-native';

export async function getSmsHash(): Promise<string | undefined> {
  const hashes: string[] | undefined = await NativeModules.NativeOtpVerify?.getHash();
  return hashes?.[0];
}
