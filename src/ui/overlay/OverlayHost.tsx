import { FiberProvider } from 'its-fine';
import {
  createContext,
  use,
  useEffect,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactElement,
} from 'react';
import { StyleSheet, View, type HostInstance } from 'react-native';
import { readerFocus } from '@/platform/readerFocus';
import { reachability } from './reachability';
import { SecondTapCatcher } from './SecondTapCatcher';

interface Layer {
  content: ReactElement;
  /** What it belongs to: a screen, or the whole app. */
  owner: object;
  /** Otherwise it is kept hidden. */
  isInView: boolean;
}

interface Layers {
  /** Adds a layer on top, or redraws it in its place. */
  draw: (id: string, layer: Layer) => void;
  remove: (id: string) => void;
}

const LayersContext = createContext<Layers | null>(null);

/** The layers of the nearest `OverlayHost`. */
export function useLayers() {
  const layers = use(LayersContext);
  if (!layers) throw new Error('Modals, sheets and popovers need an OverlayHost above them.');
  return layers;
}

/**
 * Draws every open modal, sheet and popover above the app, the latest on top.
 * The native modal will not do: iOS shows one at a time, and none for a screen that another covers.
 */
export function OverlayHost({ children }: PropsWithChildren) {
  const [drawn, setDrawn] = useState<[string, Layer][]>([]);
  const { layers, isOpenFor } = useMemo(() => {
    const open = new Map<string, Layer>();
    const isSome = (test: (layer: Layer) => boolean) => [...open.values()].some(test);
    return {
      layers: {
        draw(id, layer) {
          if (layer.isInView && !isSome(({ isInView }) => isInView)) readerFocus.leave(layer.owner);
          open.set(id, layer);
          setDrawn([...open]);
        },
        remove(id) {
          open.delete(id);
          setDrawn([...open]);
        },
      } satisfies Layers,
      isOpenFor: (owner: object) => isSome((layer) => layer.owner === owner),
    };
  }, []);

  const topView = useRef<HostInstance>(null);
  const top = drawn.findLastIndex(([, { isInView }]) => isInView);
  const [topId, topLayer] = drawn[top] ?? [];
  useEffect(() => {
    if (topId !== undefined && topView.current) readerFocus.moveInto(topView.current);
  }, [topId]);
  const owner = topLayer?.owner;
  useEffect(() => {
    if (!owner) return undefined;
    return () => {
      // A popup that is only hidden still needs the place to which its closing returns the reader.
      if (!isOpenFor(owner)) readerFocus.restore(owner);
    };
  }, [owner, isOpenFor]);

  return (
    <FiberProvider>
      <LayersContext value={layers}>
        <View collapsable={false} style={styles.app} {...reachability(top >= 0)}>
          {children}
        </View>
        {drawn.map(([id, { content, isInView }], index) => (
          <View
            key={id}
            ref={index === top ? topView : undefined}
            collapsable={false}
            accessibilityViewIsModal={index === top}
            style={[styles.layer, !isInView && styles.hidden]}
            {...reachability(index !== top)}
          >
            {content}
          </View>
        ))}
        <SecondTapCatcher />
      </LayersContext>
    </FiberProvider>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  layer: { position: 'absolute', inset: 0, overflow: 'hidden' },
  hidden: { display: 'none' },
});
