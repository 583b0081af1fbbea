import { t, type TextKey } from '@/core/i18n/t';
import type { ServedPictureName } from '@/editions/served/all';
import type { IconName } from '@/ui/Icon';

export interface PickerOption {
  label: string;
  value: string;
}

/** A store whose user chooses a colour and a size: the coupon page's, or the delivery form's. */
export interface ColorAndSizeStore {
  readonly colorPickerOptions: PickerOption[];
  readonly sizePickerOptions: PickerOption[];
  selectedColor: string | undefined;
  selectedSize: string | undefined;
  isModalSelectColorVisible: boolean;
  isModalSelectSizeVisible: boolean;
}

interface Choice {
  kind: string;
  options: keyof ColorAndSizeStore;
  selected: keyof ColorAndSizeStore;
  isVisible: keyof ColorAndSizeStore;
  label: TextKey;
  title: TextKey;
  missing: TextKey;
  iconName: IconName;
  /** The operator's, in Corvena. */
  picture: ServedPictureName;
}

/** The two choices, by the fields of the store that hold each. */
export const choices = [
  {
    kind: 'color',
    options: 'colorPickerOptions',
    selected: 'selectedColor',
    isVisible: 'isModalSelectColorVisible',
    label: 'couponInfoScreen:SelfService.colorAndSize.colorLabel',
    title: 'couponInfoScreen:SelfService.colorAndSize.titleColor',
    missing: 'couponInfoScreen:SelfService.colorAndSize.missingColor',
    iconName: 'color-palette-outline',
    picture: 'colorChoice',
  },
  {
    kind: 'size',
    options: 'sizePickerOptions',
    selected: 'selectedSize',
    isVisible: 'isModalSelectSizeVisible',
    label: 'couponInfoScreen:SelfService.colorAndSize.sizeLabel',
    title: 'couponInfoScreen:SelfService.colorAndSize.titleSize',
    missing: 'couponInfoScreen:SelfService.colorAndSize.missingSize',
    iconName: 'shirt-outline',
    picture: 'sizeChoice',
  },
] as const satisfies Choice[];

export const toPickerOptions = (values?: string[] | null): PickerOption[] =>
  (values ?? []).map((value) => ({ label: value, value }));

/** The choices that have something to choose from. */
export const getOfferedChoices = (store: ColorAndSizeStore) =>
  choices.filter(({ options }) => store[options].length > 0);

/** What to tell a user who has not chosen all that is offered. */
export function getColorSizeError(store: ColorAndSizeStore): string | null {
  const [first, second] = getOfferedChoices(store).filter(({ selected }) => !store[selected]);
  if (!first) return null;
  return t(second ? 'couponInfoScreen:SelfService.colorAndSize.missingColorAndSize' : first.missing);
}
