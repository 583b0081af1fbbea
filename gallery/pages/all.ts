// One page per line, exported under the name that follows `?gallery=`.
export { TopBarsPage as topBars } from './TopBarsPage';
