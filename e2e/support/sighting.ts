/** What a shot of the tour showed. It is saved beside the picture, for `scripts/checkTour.ts`. */
export interface Sighting {
  route?: string;
  /** The components that hold an open modal, sheet or popover, by name and by key: a home's popup has its flag as key. */
  popupHolders: string[];
}

/** The little that is read of React's tree. */
interface Fiber {
  type: { name?: string } | string | null;
  key: string | null;
  stateNode: { current: Fiber };
  child: Fiber | null;
  sibling: Fiber | null;
}

/** Runs in the page. */
export function takeSighting(): Sighting {
  const holders = new Set<string>();
  const walk = (first: Fiber | null, ancestors: string[]) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const name = typeof fiber.type === 'string' ? undefined : fiber.type?.name;
      if (name === 'Overlay') for (const ancestor of ancestors) holders.add(ancestor);
      walk(fiber.child, name ? [...ancestors, name, fiber.key ?? name] : ancestors);
    }
  };

  const roots: [string, Fiber][] = Object.entries(document.getElementById('root') ?? {});
  for (const [key, root] of roots) if (key.startsWith('__reactContainer')) walk(root.stateNode.current, []);
  return { route: phone.readRoute(), popupHolders: [...holders] };
}
