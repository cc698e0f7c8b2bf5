import type { en } from './english/shared/index';

/** The texts that the features share, by section. English gives the shape, and each language has them all. */
export type CopyTree = typeof en;

/** What may be laid over English: any part of the tree. */
export type CopyOverlay = {
  [Section in keyof CopyTree]?: Partial<CopyTree[Section]>;
};
