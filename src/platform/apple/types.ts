export interface AppleCredential {
  identityToken: string;
  nonce: string;
  /** Apple gives the names at the first sign-in only. */
  givenName?: string | null;
  nickname?: string | null;
}

export interface Apple {
  isAvailable(): boolean;
  /** Asks for the e-mail address and the full name. Resolves to nothing when cancelled or not authorised. */
  signIn(): Promise<AppleCredential | undefined>;
}
