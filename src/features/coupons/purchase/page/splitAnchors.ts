export interface TextPiece {
  text: string;
  /** Makes the piece a link. */
  href?: string;
}

const ANCHOR = /<a\s[^>\n]*?href="([^"\n]*)"[^>\n]*>(.*?)<\/a>/gi;
const OPENABLE = /^(https?:\/\/|mailto:|tel:)/i;

/** Cuts a text around its HTML anchors. One whose address is not web, mail or phone keeps only its label. */
export function splitAnchors(source: string | null | undefined): TextPiece[] {
  // Each anchor leaves its address and its label between the plain texts.
  const parts = source?.trimEnd().split(ANCHOR) ?? [];
  return parts.flatMap((text, index) => {
    if (!text || index % 3 === 1) return [];
    const href = index % 3 === 2 ? parts[index - 1]?.trim().replaceAll('&amp;', '&') : undefined;
    return href && OPENABLE.test(href) ? { text, href } : { text };
  });
}
