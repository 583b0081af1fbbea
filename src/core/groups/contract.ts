export interface MyGroup {
  group_id: number;
  name: string;
  /** Every group needs one: an invitation tells it, or says "the password is ---". */
  password?: string;
  /** Set for a group inside the user's segment, empty for a private group. */
  segment_id?: number | null;
  /** The addresses of the group's round picture, at rest and selected. */
  image?: string | null;
  imageSelected?: string | null;
  /** "My activity" shows only the groups whose members include the user. */
  members?: { user_id: number }[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    /**
     * All groups of the user. When a call about a group fails, this tells the app whether the user still belongs to it: only
     * one that is no longer listed was left.
     */
    myGroups: { params: void; answer: { myGroups?: MyGroup[] } };
  }
}
