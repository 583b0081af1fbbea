/** The hash that an SMS must carry for the phone to hand its code to the app; nothing where the phone has none. */
export const getSmsHash = async (): Promise<string | undefined> => undefined;
