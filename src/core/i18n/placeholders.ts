export type TextParameters = Record<string, string | number | null | undefined>;

const NO_VALUE = '---';

function getValidatedParam(value: unknown): string {
  const isUsable = typeof value === 'string' || (typeof value === 'number' && !Number.isNaN(value));
  return isUsable ? String(value) : NO_VALUE;
}

/** Replaces each `{{name}}`, in any letter case, by its parameter. One without a parameter stays as it is. */
export function fillPlaceholders(text: string, parameters: TextParameters): string {
  const names = Object.keys(parameters);
  return text.replace(/\{\{([^{}]+)\}\}/g, (placeholder, wanted: string) => {
    const name = names.find((candidate) => candidate.toLowerCase() === wanted.toLowerCase());
    return name === undefined ? placeholder : getValidatedParam(parameters[name]);
  });
}
