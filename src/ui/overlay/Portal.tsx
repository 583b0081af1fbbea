import { useContextBridge } from 'its-fine';
import { useId, useLayoutEffect, type PropsWithChildren } from 'react';
import { Boundary } from '../states/Boundary';
import { useLayers } from './OverlayHost';

/** Draws its children above the whole app, with the contexts (store, navigation) of the place where it stands. */
export function Portal({ onFailed, children }: PropsWithChildren<{ onFailed: () => void }>) {
  const id = useId();
  const layers = useLayers();
  const Contexts = useContextBridge();

  useLayoutEffect(() =>
    layers.draw(
      id,
      <Boundary tag="drawPopup" onFailed={onFailed}>
        <Contexts>{children}</Contexts>
      </Boundary>,
    ),
  );
  useLayoutEffect(() => () => layers.remove(id), [layers, id]);
  return null;
}
