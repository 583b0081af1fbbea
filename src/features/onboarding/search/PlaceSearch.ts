import { makeAutoObservable, observableRef } from 'mobx';
import { useEffect, useState } from 'react';
import { Load } from '@/core/state/Load';

type Find<Place> = (text: string) => Promise<Place[]>;

/** Places found as the user types. Only the latest answer counts, and a failed search can be repeated. */
export class PlaceSearch<Place> {
  /** Nothing until a search has been answered. */
  places: Place[] | undefined = undefined;
  readonly load: Load<Place[], [text: string]>;

  constructor(tag: string, find: Find<Place>) {
    this.load = new Load(tag, find, (places) => {
      this.places = places;
    });
    makeAutoObservable(this, { load: false, places: observableRef }, { autoBind: true });
  }

  /** A blank text changes nothing. */
  async search(text: string): Promise<void> {
    if (text.trim()) await this.load.run(text);
  }

  clear(): void {
    this.load.reset();
    this.places = undefined;
  }
}

/** A search that lasts for one visit of a screen; its failures are logged under `tag`. */
export function usePlaceSearch<Place>(tag: string, find: Find<Place>): PlaceSearch<Place> {
  const [search] = useState(() => new PlaceSearch(tag, find));
  useEffect(() => () => search.load.cancel(), [search]);
  return search;
}
