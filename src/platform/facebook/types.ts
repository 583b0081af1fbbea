/**
 * The token is an access token on Android. An iPhone gives an app that may not track its user only Limited Login, whose
 * token is a signed identity token.
 */
export type FacebookSignIn = { isCancelled: true } | { isCancelled: false; token: string | null };

export interface Facebook {
  /** False in a build without Facebook's settings. */
  isAvailable(): boolean;
  /** Opens Facebook's login, asking for the public profile and the e-mail address. */
  signIn(): Promise<FacebookSignIn>;
}
