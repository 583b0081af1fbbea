export interface MyGroup {
  group_id: number;
  name: string;
  /** The join password, sent along with invitations. */
  password?: string;
  /** Set for a group inside the user's segment, empty for a private group. */
  segment_id?: number | null;
  /** The addresses of the group's round picture, at rest and selected. */
  image?: string | null;
  imageSelected?: string | null;
  members?: { user_id: number }[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    myGroups: { params: void; answer: { myGroups?: MyGroup[] } };
  }
}
