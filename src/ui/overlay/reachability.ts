/** Props that keep screen readers and the browser's Tab key out of a view while something covers it. */
export const reachability = (isCovered: boolean) => ({ 'aria-hidden': isCovered, inert: isCovered });
