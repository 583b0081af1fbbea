// A tag such as "beta" ranks by its first letter, below every release number.
function tagToField(tag: string): string {
  const letters = tag.replace(/[\W_]+/, '');
  return letters ? `.${letters.toLowerCase().charCodeAt(0) - 65_536}.` : '..';
}

function toFields(version: string | number): number[] {
  return String(version)
    .replace(/[^\d.]+/g, tagToField)
    .replace(/(?:\.0+)*(\.-\d+(?:\.\d+)?)\.*$/, '$1')
    .split('.')
    .map((field) => Number(field) | 0);
}

/** 1 when version `a` is higher than `b`, -1 when lower, else 0. "1.2" equals "1.2.0", which is above "1.2.0-beta". */
export function compareVer(a: string | number, b: string | number): -1 | 0 | 1 {
  const [first, second] = [toFields(a), toFields(b)];
  for (let index = 0; index < Math.max(first.length, second.length); index++) {
    const difference = (first[index] ?? 0) - (second[index] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}
