// The fixed colours. For a screen that should follow the edition, prefer `theme`.

// Whites and page backgrounds
export const BACKGROUND_WHITE = '#FFFFFF';
export const BACKGROUND_WHITE_2 = '#FEFEFF';
export const BACKGROUND_GRAY_1 = '#F3F5F8';
export const BACKGROUND_LIGHT_GRAY = '#F6F7FA';
export const HEADER_COLOR = '#FFFFFF';
export const SEARCH_GRAY = '#EFF2F6';
export const TEXT_WHITE = '#FFFFFF';
export const TEXT_WHITE_2 = '#F8FAFC';
export const WHITE_TEXT = '#FFFFFF';

// Blacks
export const BLACK = '#0F141C';
export const BLACK_HEX = '#000000';
export const BLACK_TEXT = '#141A24';
export const LIGHT_BLACK = '#2A3342';
export const TEXT_BLACK = '#111722';
export const TEXT_LIGHT_BLACK = '#232B39';

// Greys dark enough for text on white
export const BOTTOM_NAV_INACTIVE = '#667085';
export const GRAY = '#6B7484';
export const GRAY8 = '#6C7585';
export const GRAY10 = '#5F6878';
export const GRAY11 = '#555E6E';
export const GRAY_LIGHT_9 = '#687182';
export const LIGHT_GRAY_9 = '#6B7485';
export const SHOW_ALL_GRAY = '#646D7E';
export const TEXT_GRAY = '#667082';
export const TEXT_GRAY_DARK = '#535D6E';
export const TEXT_GRAY_DARKER = '#434C5C';
export const TEXT_GRAY_MEDIUM = '#5E6879';
export const WARM_GRAY = '#716D69';

// Greys for lines and fills, too light for text
export const BORDER_GRAY = '#CDD3DD';
export const BORDER_GRAY_2 = '#DADFE7';
export const GRAY6 = '#EEF0F4';
export const GRAY7 = '#D9DDE5';
export const GRAY_OR_LINES = '#C2C9D4';
export const LIGHT_GRAY = '#D5DAE3';
export const LIGHT_GRAY_3 = '#E8EBF1';
export const LIGHT_GRAY_5 = '#D8DDE5';
export const LIGHT_GRAY_6 = '#E0E4EB';
export const LIGHT_GRAY_11 = '#F2F4F7';
export const LIGHT_GRAY_12 = '#EBEEF3';

// Greens
export const COLOR_MAIN_1 = '#087F5B';
export const DARK_GREEN = '#07775A';
export const GRADIENT_GREEN_DARK = '#0A5563';
export const GRADIENT_GREEN_END = '#0B5C69';
export const GRADIENT_GREEN_LIGHT = '#088262';
export const GRADIENT_GREEN_START = '#098160';
export const GREEN = '#12805A';
export const LIGHT_GREEN = '#E4F5D4';
export const LIGHT_GREEN_3 = '#2DBE84';
export const LIGHT_GREEN_6 = '#E3F7EE';
export const LIGHT_GREEN_7 = '#1FB57C';
export const LIGHT_GREEN_10 = '#15855A';
export const MAIN_GREEN_1 = '#087F5B';
export const VERY_DARK_GREEN = '#1C4A21';

// Reds
export const ALRET_RED = '#D0263A';
export const ALT_RED = '#D43440';
export const LIGHT_RED = '#D63A45';
export const RED = '#D12B38';
export const RED_3 = '#D2303F';
export const RED_4 = '#C92A55';
export const RED_ERROR = '#C62533';
export const RED_LIGHT_2 = '#CE3D43';

// Yellows and oranges: fills that take dark text
export const GRADIENT_YELLOW_DARK = '#FFB020';
export const GRADIENT_YELLOW_LIGHT = '#FFD95A';
export const ORANGE_1 = '#FF9F43';
export const ORANGE_2 = '#E8914A';
export const YELLOW = '#FFC933';
export const YELLOW_1 = '#FFD54D';
export const YELLOW_2 = '#FFC524';
export const YELLOW_3 = '#FFCE31';
export const YELLOW_SAND = '#FBF0D2';

// Amber that reads as text on white
export const YELLOW_SUN = '#A36200';

// Blues and purples
export const BLOCK_SEGMENT_BUTTON_BACKGROUND_COLOR = '#12305A';
export const FACEBOOK_BLUE = '#1769D8';
export const PURPLE_1 = '#7A4FD6';

// Pendrix, Kestrane and Sorvik
export const PENDRIX_DARK_BLUE = '#12305A';
export const KESTRANE_BLUE = '#1D47C0';
export const SORVIK_GREEN = '#35751F';

// Halvren
export const HALVREN_COLOR = '#5433B8';
export const HALVREN_DARK_BLUE_2 = '#211858';
export const HALVREN_DARK_BLUE_3 = '#2B2070';
export const HALVREN_DARK_BLUE_4 = '#35278A';
export const HALVREN_DARK_BLUE_5 = '#191244';
export const HALVREN_DARK_YELLOW = '#FFB81F';
export const HALVREN_GRADIENT_COLOR_FROM = '#3A2699';
export const HALVREN_GRADIENT_COLOR_TO = '#7A3FD0';
export const HALVREN_LIGHT_MAUVE = '#EAE2FB';
export const HALVREN_LIGHT_YELLOW = '#FFE070';
export const HALVREN_RUNNING_GROUP_DARK_PURPLE = '#42208F';
export const HALVREN_RUNNING_GROUP_LIGHT_PURPLE = '#7B4BD8';
export const HALVREN_THIRD_COLOR = '#FF8FB1';
export const HALVREN_WHITE_TEXT = '#FDFCFF';
export const HALVREN_YELLOW = '#FFD23F';

// Merova: its light blues are fills that take dark text, apart from MEROVA_LIGHT_BLUE_3
export const GREEN_MEROVA_SHARE_IMAGE = '#5FD0B0';
export const MEROVA_BLUE = '#0A6AA6';
export const MEROVA_BLUE_1 = '#1F74D0';
export const MEROVA_BLUE_2 = '#155FA8';
export const MEROVA_CYAN_2 = '#1CB5C9';
export const MEROVA_DARK_BLUE_2 = '#0A2E52';
export const MEROVA_GOLD_4 = '#946800';
export const MEROVA_GOLD_5 = '#F4BE3A';
export const MEROVA_GREEN_2 = '#22B07D';
export const MEROVA_GREEN_3 = '#35BD8B';
export const MEROVA_GREEN_4 = '#12825C';
export const MEROVA_GREEN_5 = '#0F7B57';
export const MEROVA_GREEN_6 = '#4AC79A';
export const MEROVA_GREY_1 = '#5A6B7C';
export const MEROVA_GREY_3 = '#C5D2DD';
export const MEROVA_GREY_BLUE = '#4C6783';
export const MEROVA_INPUT_GREY = '#5C6C7C';
export const MEROVA_INPUT_GREY_2 = '#667686';
export const MEROVA_LIGHT_BLUE = '#B4E3FA';
export const MEROVA_LIGHT_BLUE_2 = '#EDF8FE';
export const MEROVA_LIGHT_BLUE_3 = '#0C76B8';
export const MEROVA_LIGHT_BLUE_4 = '#D6EFFC';
export const MEROVA_LIGHT_BLUE_6 = '#7FD1F7';
export const MEROVA_LIGHT_BLUE_9 = '#47B2F0';
export const MEROVA_LIGHT_GREEN = '#9BD45F';
export const MEROVA_LIGHT_GREY_1 = '#D9E3EB';
export const MEROVA_LIGHT_GREY_2 = '#EAF0F5';
export const MEROVA_LIGHT_GREY_3 = '#D0DBE5';
export const MEROVA_PURPLE_2 = '#8570E6';
export const MEROVA_PURPLE_3 = '#8E7AEA';
export const MEROVA_PURPLE_4 = '#9885EE';
export const MEROVA_RED = '#D2374A';
export const MEROVA_RED_2 = '#C62B40';
export const MEROVA_RED_4 = '#CE3448';
export const MEROVA_SHADOW_GREY_2 = '#8CA3B7';
export const MEROVA_TEXT_BLACK = '#13222F';
export const MEROVA_TEXT_DARK_BLUE = '#0C2F52';
export const MEROVA_TEXT_DARK_BLUE_1 = '#10406B';
export const MEROVA_TEXT_DARK_BLUE_2 = '#123659';
export const MEROVA_TEXT_DARK_BLUE_3 = '#2B5C94';
export const MEROVA_WARNING_RED = '#BF2438';
export const MEROVA_YELLOW = '#FFD260';

// Tuslan
export const TUSLAN_BLUE = '#2F55C7';
export const TUSLAN_BLUE_1 = '#4468DB';
export const TUSLAN_DARK_BLUE = '#1E2352';
export const TUSLAN_DARK_BLUE_1 = '#292F66';
export const TUSLAN_GRADIENT_FROM = '#CC4310';
export const TUSLAN_GRADIENT_TO = '#C22A66';
export const TUSLAN_GRAIDENT_PURPLE_FROM = '#6B3FC0';
export const TUSLAN_GRAIDENT_PURPLE_TO = '#9A43B8';
export const TUSLAN_GREEN = '#16875B';
export const TUSLAN_ORANGE = '#C8420F';
export const TUSLAN_PINK_1 = '#FFE1D8';
export const TUSLAN_PINK_2 = '#FFF4EF';
export const TUSLAN_PURPLE = '#6B3FC0';
export const TUSLAN_PURPLE_2 = '#B9A6E4';
export const TUSLAN_PURPLE_3 = '#56309E';
export const TUSLAN_RED = '#C9253D';
export const TUSLAN_WHITE_1 = '#FFFBF9';

// Corvena
export const CORVENA_BLACK = '#1F1E1B';
export const CORVENA_BROWN = '#A8642A';
export const CORVENA_GREEN = '#15803D';
export const CORVENA_YELLOW = '#F5B800';
export const CORVENA_ORG_BORDER_LIGHT_GREEN = '#45C486';
export const CORVENA_ORG_BORDER_LIGHT_RED = '#D33A45';
export const CORVENA_ORG_GRAY = '#6B6963';
