// "Abd" is "servant": half a name, and an insult by itself.
const NAME_OF_TWO_WORDS = /^(?:عبد \S+|עבד אל[ ־-]?\S+|abd(?:ul)? (?:(?:al|el) )?\S+)/i;

/** How a greeting calls someone: by the first word of the name, or by the two that are one name in Arabic. */
export function firstNameOf(name: string): string {
  const [firstWord = ''] = name.split(' ');
  return NAME_OF_TWO_WORDS.exec(name)?.[0] ?? firstWord;
}
