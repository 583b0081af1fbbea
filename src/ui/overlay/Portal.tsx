import { useContextBridge } from 'its-fine';
import { useId, useLayoutEffect, type PropsWithChildren } from 'react';
import { useLayers } from './OverlayHost';

/** Draws its children above the whole app, with the contexts (store, navigation) of the place where it stands. */
export function Portal({ children }: PropsWithChildren) {
  const id = useId();
  const layers = useLayers();
  const Contexts = useContextBridge();

  useLayoutEffect(() => layers.draw(id, <Contexts>{children}</Contexts>));
  useLayoutEffect(() => () => layers.remove(id), [layers, id]);
  return null;
}
