import type { World } from '../world';

const FACES = [
  [400, '400Regular'],
  [700, '700Bold'],
] as const;

const FILES = { assistant: 'Assistant', 'open-sans': 'OpenSans' };

/** The style with which the operator's pages bring their own font. A phone's web view has none but the system's. */
export function fontStyle(world: World, font: keyof typeof FILES = 'assistant'): string {
  const faces = FACES.map(([weight, name]) => {
    const url = `${world.origin}/content/fonts/${font}/${name}/${FILES[font]}_${name}.ttf`;
    return `@font-face{font-family:${FILES[font]};font-weight:${weight};src:url(${url})}`;
  });
  return `<style>${faces.join('')}body{font-family:${FILES[font]},system-ui,sans-serif}</style>`;
}
