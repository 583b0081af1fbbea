export interface MyGroup {
  group_id: number;
  name: string;
  /** The join password, sent along with invitations. */
  password?: string;
  /** Set for a group inside the user's segment, empty for a private group. */
  segment_id?: number | null;
  members: { user_id: number }[];
}

declare module '@/core/server/functions' {
  interface ServerFunctions {
    myGroups: { params: void; answer: { myGroups: MyGroup[] } };
  }
}
