import { useEffect, useState } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

/** A place in the window. `x` runs from the left in every language. */
export interface ZoneBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

const MEASURE_EVERY_MS = 150;

const zones = new Map<string, ViewInstance>();

/** A view that a guided tour can point at by its name, from anywhere in the app. */
export function TourZone({ name, ...viewProps }: ViewProps & { name: string }) {
  function register(view: ViewInstance | null) {
    if (view) zones.set(name, view);
    else zones.delete(name);
  }
  return <View {...viewProps} ref={register} collapsable={false} />;
}

/** Where a zone is, following it as it moves; nothing while it is not drawn. */
export function useZoneBox(name: string): ZoneBox | undefined {
  const [found, setFound] = useState<{ name: string; box: ZoneBox }>();

  useEffect(() => {
    let lastPlace = '';
    const measure = () =>
      zones.get(name)?.measureInWindow((x, y, width, height) => {
        const place = [x, y, width, height].join();
        if (place !== lastPlace) setFound({ name, box: { x, y, width, height } });
        lastPlace = place;
      });
    measure();
    // No event tells a view that a scroll or a sibling has moved it.
    const timer = setInterval(measure, MEASURE_EVERY_MS);
    return () => clearInterval(timer);
  }, [name]);

  return found?.name === name ? found.box : undefined;
}
