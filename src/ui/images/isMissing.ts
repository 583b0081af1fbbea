/** Whether a picture failed since its server has no such file. Both phones say so in English, in any language. */
export const isMissing = ({ error }: { error: string }) => /status code:? 4\d\d/.test(error);
