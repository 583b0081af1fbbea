import type { Segment, SegmentLocale } from '../segment';
import type { MailToInfo, OrganizationContact, SegmentFeatures } from '../segmentFeatures';
import type { SegmentTheme } from '../segmentTheme';
import { optional } from './optional';

type SideBarFlag = 'isShowPersonalDetails' | 'isShowShare' | 'isShowGiftCode' | 'isShowMyRewards' | 'isShowSmartWatch';

/** The user's segment, and what the server sets for its members. */
export const organizationFields = {
  /** Absent for a user without an organisation. */
  segment: optional<Segment>(),
  segmentName: optional<string>(),
  isSelfServiceSegment: false,
  isSegmentAvailable: false,
  theme: optional<SegmentTheme>(),
  mainColor: optional<string>(),
  secondaryColor: optional<string>(),
  tabsColor: optional<string>(),
  /** The switches of users without a segment. */
  pendrixSegmentFeatures: optional<SegmentFeatures>(),
  /** The theme of users without a segment. */
  pendrixSegmentTheme: optional<SegmentTheme>(),
  subSegmentId: optional<number>(),
  subSegmentName: optional<string>(),
  isShowSubSegmentOnly: false,
  segmentLocaleSelfService: optional<SegmentLocale>(),
  /** A pattern such as "DD.MM.YYYY", which is also what holds without one. */
  dateFormat: optional<string>(),
  /** For the coins that the deposit's button promises. What a deposit pays is the server's answer. */
  stepsPerCoin: optional<number>(),
  contactOrganizationModal: optional<OrganizationContact>(),
  mailToInfo: optional<MailToInfo>(),
  isHideMailTo: false,
  drawerFeatures: optional<{ isHideCreditCards?: boolean }>(),
  sideBarNavigationFlags: optional<Partial<Record<SideBarFlag, boolean>>>(),
};
