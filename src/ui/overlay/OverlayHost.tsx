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

interface Layers {
  /** Adds a layer on top, or redraws it in its place. */
  draw: (id: string, content: ReactElement) => void;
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
  const [contents, setContents] = useState<ReadonlyMap<string, ReactElement>>(new Map());
  const layers = useMemo<Layers>(() => {
    const open = new Set<string>();
    return {
      draw(id, content) {
        if (open.size === 0) readerFocus.leave();
        open.add(id);
        setContents((current) => new Map(current).set(id, content));
      },
      remove(id) {
        open.delete(id);
        setContents((current) => new Map([...current].filter(([other]) => other !== id)));
      },
    };
  }, []);

  const topLayer = useRef<HostInstance>(null);
  const newest = [...contents.keys()].at(-1);
  useEffect(() => {
    if (newest !== undefined && topLayer.current) readerFocus.moveInto(topLayer.current);
  }, [newest]);
  const isCovered = contents.size > 0;
  useEffect(() => (isCovered ? () => readerFocus.restore() : undefined), [isCovered]);

  return (
    <FiberProvider>
      <LayersContext value={layers}>
        <View collapsable={false} style={styles.app} {...reachability(isCovered)}>
          {children}
        </View>
        {[...contents].map(([id, content], index) => (
          <View
            key={id}
            ref={id === newest ? topLayer : undefined}
            collapsable={false}
            accessibilityViewIsModal={id === newest}
            style={styles.layer}
            {...reachability(index < contents.size - 1)}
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
});
