// Just enough of the Lottie format to animate flat shapes.

type Value = number | number[];
type Point = [x: number, y: number];

const EASINGS = {
  smooth: { o: { x: 0.4, y: 0 }, i: { x: 0.4, y: 1 } },
  out: { o: { x: 0.1, y: 0.6 }, i: { x: 0.4, y: 1 } },
  in: { o: { x: 0.5, y: 0 }, i: { x: 0.9, y: 0.7 } },
  linear: { o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
};

const still = (value: unknown) => ({ a: 0, k: value });

/** A property that moves through `[frame, value, easing towards the next]` stops. */
export const keyframes = (...stops: [number, Value, (keyof typeof EASINGS)?][]) => ({
  a: 1,
  k: stops.map(([frame, value, easing = 'smooth']) => ({
    t: Math.round(frame),
    s: [value].flat().map(Math.round),
    ...EASINGS[easing],
  })),
});

type Property = Value | ReturnType<typeof keyframes>;
const property = (value: Property) => (typeof value === 'number' || Array.isArray(value) ? still(value) : value);
const rgba = (hex: string) => [1, 3, 5].map((at) => +(parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)).concat(1);

export const circle = (size: number, centre: Point = [0, 0]) => ({
  ty: 'el',
  s: still([size, size]),
  p: still(centre),
});
export const box = (size: Point, radius: number, centre: Point = [0, 0]) => ({
  ty: 'rc',
  s: still(size),
  r: still(radius),
  p: still(centre),
});

/** An open line through points; `bends` gives each point's outgoing tangent, mirrored for the incoming one. */
export const line = (points: Point[], bends: Point[] = points.map(() => [0, 0])) => ({
  ty: 'sh',
  ks: still({ c: false, v: points, o: bends, i: bends.map(([x, y]) => [-x, -y]) }),
});

export const fill = (color: string) => ({ ty: 'fl', c: still(rgba(color)), o: still(100) });
export const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: still(rgba(color)),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

type Motion = Partial<Record<'position' | 'scale' | 'rotation' | 'opacity', Property>>;

const transform = ({ position = [0, 0], scale = [100, 100], rotation = 0, opacity = 100 }: Motion) => ({
  a: still([0, 0]),
  p: property(position),
  s: property(scale),
  r: property(rotation),
  o: property(opacity),
});

/** Shapes and their paint, moving together. Earlier items draw on top. */
export const group = (items: object[], motion: Motion = {}) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...transform(motion) }],
});

/** A whole file at 30 frames a second, with the origin at its centre. */
export function animation([width, height]: Point, frames: number, shapes: object[]) {
  const timing = { ip: 0, op: frames };
  const layer = {
    ty: 4,
    ind: 1,
    st: 0,
    sr: 1,
    ...timing,
    ks: transform({ position: [width / 2, height / 2] }),
    shapes,
  };
  return { v: '5.7.0', fr: 30, ...timing, w: width, h: height, assets: [], layers: [layer] };
}

/** A file with captions carries this as its `fonts`. */
export const CAPTION_FONTS = { list: [{ fName: 'caption', fFamily: 'sans-serif', fStyle: 'Regular', ascent: 72 }] };

/** A layer of centred white text, shown between two frames. */
export function caption(text: string, position: Point, [ip, op]: [number, number]) {
  const document = { t: text, f: 'caption', s: 22, lh: 28, j: 2, tr: 0, fc: [1, 1, 1] };
  const t = { d: { k: [{ s: document, t: 0 }] }, p: {}, m: { g: 1, a: still([0, 0]) }, a: [] };
  return { ty: 5, nm: text, st: 0, sr: 1, ip, op, ks: transform({ position }), t };
}
