import type { en } from './english/shared/index';

/** Every text of the app, by section. English is complete and gives the shape. */
export type CopyTree = typeof en;

/** What a locale lays over English: any part of the tree. */
export type CopyOverlay = {
  [Section in keyof CopyTree]?: Partial<CopyTree[Section]>;
};

/**
 * What a translated dictionary holds, no key less and none more; the rest of the tree shows in English.
 * A section that becomes translated is added here, and the compiler names the dictionaries that lack it.
 */
export interface LocaleCopy {
  common: CopyTree['common'];
  shell: CopyTree['shell'];
  assistant: CopyTree['assistant'];
  imSurface: CopyTree['imSurface'];
  apps: CopyTree['apps'];
  search: CopyTree['search'];
  settings: CopyTree['settings'];
  refine: CopyTree['refine'];
  today: CopyTree['today'];
  checkin: CopyTree['checkin'];
  voice: CopyTree['voice'];
  create: CopyTree['create'];
  surface: CopyTree['surface'];
  pay: CopyTree['pay'];
}
