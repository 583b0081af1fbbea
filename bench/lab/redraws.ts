/** As much of React's record of a mounted component as is needed here. */
interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  /** The same component in the commit before. */
  alternate: Fiber | null;
  memoizedProps: unknown;
  stateNode: unknown;
}

declare global {
  /** The elements that React has drawn again since the list was last emptied. */
  var redrawn: Element[];
}

/** Runs in the page, before the app: follows React's commits through the hook that it offers its developer tools. */
export function installRedrawCounter(): void {
  globalThis.redrawn = [];

  function collect(fiber: Fiber): void {
    const before = fiber.alternate;
    const element = fiber.stateNode;
    if (element instanceof Element && fiber.memoizedProps !== before?.memoizedProps) redrawn.push(element);
    // React has left out a subtree that it shares with the commit before.
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) collect(child);
  }

  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => collect(root.current),
    },
  });
}
