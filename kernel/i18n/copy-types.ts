import type { en } from './copy/en/index';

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
  common: Omit<CopyTree['common'], 'audioHiFiTrack'>;
  shell: CopyTree['shell'];
  assistant: CopyTree['assistant'];
  imSurface: CopyTree['imSurface'];
  apps: CopyTree['apps'];
  search: Pick<CopyTree['search'], 'open' | 'history' | 'clearHistory'>;
  settings: Pick<CopyTree['settings'], 'language' | 'languageSystem' | 'currency'>;
  refine: CopyTree['refine'];
  today: Pick<
    CopyTree['today'],
    'previewNeed' | 'previewReply' | 'copyBtn' | 'copySuccess' | 'charCount'
  >;
  checkin: CopyTree['checkin'];
  voice: CopyTree['voice'];
  create: CopyTree['create'];
}

type PtShellInEnglish =
  | 'tabStyleLabel'
  | 'tabStyleLine'
  | 'tabStyleGlass'
  | 'tabStyleDock'
  | 'tabStyleIsland'
  | 'tabStyleArc'
  | 'tabStyleFloat'
  | 'tabWonder'
  | 'tabDiscover'
  | 'tabToday'
  | 'tabFavorites'
  | 'tabAppStore'
  | 'tabMine'
  | 'tabPlayearn'
  | 'identityName'
  | 'identityHint';

export interface PtCopy extends Omit<LocaleCopy, 'shell' | 'settings'> {
  shell: Omit<CopyTree['shell'], PtShellInEnglish>;
  settings: LocaleCopy['settings'] & Pick<CopyTree['settings'], 'title' | 'accountTitle'>;
}

export interface ZhHantCopy extends Omit<LocaleCopy, 'apps'> {
  apps: Omit<CopyTree['apps'], 'holdLabel'>;
}
