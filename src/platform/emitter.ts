export type Unsubscribe = () => void;

export function createEmitter<Events>() {
  const listeners: { [Name in keyof Events]?: Set<(payload: Events[Name]) => void> } = {};
  return {
    on<Name extends keyof Events>(name: Name, listener: (payload: Events[Name]) => void): Unsubscribe {
      const set = (listeners[name] ??= new Set());
      set.add(listener);
      return () => void set.delete(listener);
    },
    emit<Name extends keyof Events>(name: Name, payload: Events[Name]): void {
      for (const listener of Array.from(listeners[name] ?? [])) listener(payload);
    },
  };
}
