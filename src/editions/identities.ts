import type { Edition } from '../platform/settings/types';

/** Each edition as the stores and the phone know it: its name, its application id and the scheme of its links. */
export const identities: Record<Edition, { name: string; id: string; scheme: string }> = {
  PENDRIX: { name: 'Pendrix', id: 'com.pendrix.app', scheme: 'pendrixapp' },
  KESTRANE: { name: 'Kestrane', id: 'com.pendrix.kestrane', scheme: 'kestraneapp' },
  HALVREN: { name: 'Halvren', id: 'com.pendrix.halvren', scheme: 'halvrenapp' },
  MEROVA: { name: 'Merova', id: 'com.pendrix.merova', scheme: 'merovaapp' },
  TUSLAN: { name: 'Tuslan', id: 'com.pendrix.tuslan', scheme: 'pendrixapp' },
  CORVENA_ORG: { name: 'Corvena', id: 'com.pendrix.corvenaorg', scheme: 'corvenaorgapp' },
  SORVIK_LIFE: { name: 'Sorvik Life', id: 'com.pendrix.sorviklife', scheme: 'pendrixapp' },
};
