import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { dropTabNote, readTabNote, writeTabNote } from '@/kernel/workspace/tab-notes';
import type { ChromeSheetKind } from './chrome-kinds';

const NOTE_KEY = 'orvanta.chrome.trail';
const NOTE_KEPT_MS = 1_800_000;

interface ParkedTrail {
  kinds: string[];
  by: WorkspaceBucket;
}

/** What the page before this one had open. Read before the first sheet of this page writes over it. */
let held = readParkedTrail();

export function parkChromeTrail(kinds: readonly ChromeSheetKind[]): void {
  if (kinds.length > 0) writeTabNote(NOTE_KEY, kinds);
  else dropTabNote(NOTE_KEY);
}

export function takeParkedChromeTrail(): ParkedTrail | null {
  const parked = held;
  dropParkedChromeTrail();
  return parked;
}

export function dropParkedChromeTrail(): void {
  held = null;
  dropTabNote(NOTE_KEY);
}

function readParkedTrail(): ParkedTrail | null {
  const note = readTabNote(NOTE_KEY, NOTE_KEPT_MS);
  if (!note || !Array.isArray(note.value)) return null;
  const kinds = note.value.filter((kind) => typeof kind === 'string');
  return kinds.length > 0 ? { kinds, by: note.by } : null;
}
