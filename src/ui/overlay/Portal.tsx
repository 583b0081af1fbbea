import { NavigationContext } from '@react-navigation/native';
import { useContextBridge } from 'its-fine';
import { use, useId, useLayoutEffect, type PropsWithChildren } from 'react';
import { Boundary } from '../states/Boundary';
import { useLayers } from './OverlayHost';

interface Props extends PropsWithChildren {
  isInView: boolean;
  onFailed: () => void;
}

const WHOLE_APP = {};

/** Draws its children above the whole app, with the contexts (store, navigation) of the place where it stands. */
export function Portal({ isInView, onFailed, children }: Props) {
  const id = useId();
  const layers = useLayers();
  const owner = use(NavigationContext) ?? WHOLE_APP;
  const Contexts = useContextBridge();

  useLayoutEffect(() =>
    layers.draw(id, {
      isInView,
      owner,
      content: (
        <Boundary tag="drawPopup" onFailed={onFailed}>
          <Contexts>{children}</Contexts>
        </Boundary>
      ),
    }),
  );
  useLayoutEffect(() => () => layers.remove(id), [layers, id]);
  return null;
}
