import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { dropTabNote, readTabNote, writeTabNote } from '@/kernel/workspace/tab-notes';
import type { ChromeSheetKind } from './chrome-kinds';

const NOTE_KEY = 'orvanta.chrome.trail';
const NOTE_KEPT_MS = 1_800_000;

interface ParkedTrail {
  kinds: string[];
  by: WorkspaceBucket;
}

/** What the page before this one had open; undefined until it has been read. */
let held: ParkedTrail | null | undefined;

export function parkChromeTrail(kinds: readonly ChromeSheetKind[]): void {
  // Reads the note of the last page first, since this overwrites it.
  hold();
  if (kinds.length > 0) writeTabNote(NOTE_KEY, kinds);
  else dropTabNote(NOTE_KEY);
}

export function takeParkedChromeTrail(): ParkedTrail | null {
  const parked = hold();
  dropParkedChromeTrail();
  return parked;
}

export function dropParkedChromeTrail(): void {
  held = null;
  dropTabNote(NOTE_KEY);
}

function hold(): ParkedTrail | null {
  if (held === undefined) held = readParkedTrail();
  return held;
}

function readParkedTrail(): ParkedTrail | null {
  const note = readTabNote(NOTE_KEY, NOTE_KEPT_MS);
  if (!note || !Array.isArray(note.value)) return null;
  const kinds = note.value.filter((kind) => typeof kind === 'string');
  return kinds.length > 0 ? { kinds, by: note.by } : null;
}
