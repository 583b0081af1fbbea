import type { Segment, SegmentLocale } from '../segment';
import type { MailToInfo, OrganizationContact, SegmentFeatures } from '../segmentFeatures';
import type { SegmentTheme } from '../segmentTheme';
import { optional } from './optional';

type SideBarFlag = 'isShowPersonalDetails' | 'isShowShare' | 'isShowGiftCode' | 'isShowMyRewards' | 'isShowSmartWatch';

/** The user's segment, and what the server sets for its members. */
export const organizationFields = {
  /**
   * Absent for a user without an organisation. Every home sends it whole: a switch that its `segmentFeatures` lack is off, and
   * without the segment the user has left the organisation, save in the editions that have one of their own.
   */
  segment: optional<Segment>(),
  /** Absent for a user without an organisation. */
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
  /**
   * For the coins that the deposit's button promises. What a deposit pays is the server's answer. Corvena's home shows the
   * converted steps divided by this, with two decimals, and not `coinsDelta`: pay just that there.
   */
  stepsPerCoin: optional<number>(),
  /** Merova's and Tuslan's "Contact us" opens this, and without it a mail to support. */
  contactOrganizationModal: optional<OrganizationContact>(),
  mailToInfo: optional<MailToInfo>(),
  isHideMailTo: false,
  drawerFeatures: optional<{ isHideCreditCards?: boolean }>(),
  /** Corvena's drawer has only those of these rows that are true. `isShowMyRewards` leads to the bought coupons. */
  sideBarNavigationFlags: optional<Partial<Record<SideBarFlag, boolean>>>(),
};
