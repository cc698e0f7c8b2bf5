import { stillSameHand, type WorkspaceBucket } from './bucket';

/** What one web page leaves for the next. The app is one page for life: nothing is kept, nothing found. */
export interface TabNote {
  value: unknown;
  by: WorkspaceBucket;
}

type ReadNote = (key: string, maxAgeMs: number) => TabNote | null;

export const writeTabNote: (key: string, value: unknown) => void = () => undefined;
export const readTabNote: ReadNote = () => null;
/** For hosts of several pages. @public */
export const takeTabNote: ReadNote = () => null;
export const dropTabNote: (key: string) => void = () => undefined;

/** For hosts of several pages. @public */
export const readTabKv: (key: string) => string | null = () => null;
/** For hosts of several pages. @public */
export const writeTabKv: (key: string, text: string) => void = () => undefined;
/** For hosts of several pages. @public */
export const dropTabKv: (key: string) => void = () => undefined;

/** Whether the note's writer is this workspace, or the guest it was before. */
export const tabNoteIsMine: (by: WorkspaceBucket) => boolean = stillSameHand;
