const LONGEST_NAME = 12;
const CUT_LENGTH = 9;

/** A name that fits the greeting: whole, else its first word, else the start of that. */
export function shortenName(name: string): string {
  if (name.length <= LONGEST_NAME) return name;
  const [firstWord = ''] = name.split(' ');
  return firstWord.length <= LONGEST_NAME ? firstWord : `${firstWord.slice(0, CUT_LENGTH)}...`;
}
