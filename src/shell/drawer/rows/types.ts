import type { ServedPictureName } from '@/editions/served/all';
import type { drawerTexts } from '@/resources/texts/shell/drawer';
import type { IconName } from '@/ui/Icon';
import type { StoreDrawerNavigator } from '../StoreDrawerNavigator';

/** Worked out from the drawer's store, and again whenever what it read changes. */
type FromDrawer<Value> = (drawer: StoreDrawerNavigator) => Value;

export interface RowDetail {
  text: string;
  tone: 'plain' | 'good' | 'warning';
}

export interface RowLink {
  text: string;
  onPress: () => unknown;
}

export interface DrawerRow {
  /** Its test id is "drawer-" and this. */
  id: string;
  /** From the drawer's own table: a text of another one would make the phone run every table before it. */
  title: keyof typeof drawerTexts | FromDrawer<string>;
  icon: IconName;
  /** The operator's picture in place of the icon. */
  served?: ServedPictureName;
  /** Always shown without it. */
  isShown?: FromDrawer<boolean | undefined>;
  onPress?: FromDrawer<unknown>;
  /** The row only informs. */
  isDisabled?: FromDrawer<boolean>;
  /** A press closes the drawer unless this is set. */
  staysOpen?: boolean;
  isBold?: boolean;
  /** A small line under the title. */
  detail?: FromDrawer<RowDetail | undefined>;
  /** A button of its own at the row's end. */
  link?: FromDrawer<RowLink | undefined>;
  hasRedDot?: FromDrawer<boolean>;
  /** A spinner stands in place of the icon. */
  isBusy?: FromDrawer<boolean>;
}

/** Groups of rows, with a line between each two that have something to show. */
export type DrawerSections = DrawerRow[][];
