// One page per line, exported under the name that follows `?gallery=`.
export { TopBarsPage as topBars } from './TopBarsPage';
export { EffectsPage as effects } from './EffectsPage';
export { LookPage as look } from './LookPage';
export { PicturesPage as pictures } from './PicturesPage';
export { ChartsPage as charts } from './ChartsPage';
export { PagersPage as pagers } from './PagersPage';
export { ListsPage as lists } from './ListsPage';
export { StatesPage as states } from './StatesPage';
export { TextsPage as texts } from './TextsPage';
export { ButtonsPage as buttons } from './ButtonsPage';
export { FieldsPage as fields } from './FieldsPage';
export { ChoicesPage as choices } from './ChoicesPage';
export { PickersPage as pickers } from './PickersPage';
export { TimersPage as timers } from './TimersPage';
export { HeadersPage as headers } from './HeadersPage';
export { ModalsPage as modals } from './ModalsPage';
export { ImagesPage as images } from './ImagesPage';
