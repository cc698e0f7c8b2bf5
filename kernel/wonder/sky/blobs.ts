import type { WonderMood } from '@/kernel/wonder/sparks/look/mood';

/** A large soft light that wanders a little around its place. */
export interface Blob {
  /** In parts of the sky; a negative one begins beyond the edge. */
  left: `${number}%`;
  top: `${number}%`;
  /** Its width, in parts of the window's. */
  span: number;
  /** The opacity where it is brightest. */
  strength: number;
  driftX: number;
  driftY: number;
  periodMs: number;
}

type Row = readonly [
  left: number,
  top: number,
  span: number,
  strength: number,
  driftX: number,
  driftY: number,
  seconds: number,
];

const ROWS: Readonly<Record<Exclude<WonderMood, 'auto'>, readonly Row[]>> = {
  aurora: [
    [-22, -18, 1.05, 0.36, 18, 12, 18],
    [56, -8, 0.88, 0.3, -16, 10, 22],
    [20, 54, 1, 0.26, 12, -14, 26],
  ],
  nebula: [
    [38, -14, 1.15, 0.4, 16, 10, 19],
    [-24, 34, 0.95, 0.34, -14, -12, 23],
    [68, 52, 0.8, 0.24, 12, 14, 27],
  ],
  prism: [
    [58, -20, 0.92, 0.36, -18, 8, 17],
    [-18, 18, 0.86, 0.34, 14, -10, 21],
    [52, 58, 0.9, 0.28, 10, 16, 25],
  ],
};

export function blobsOf(mood: WonderMood): Blob[] {
  return ROWS[mood === 'auto' ? 'aurora' : mood].map(
    ([left, top, span, strength, driftX, driftY, seconds]) => ({
      left: `${left}%`,
      top: `${top}%`,
      span,
      strength,
      driftX,
      driftY,
      periodMs: seconds * 1000,
    }),
  );
}
