import { deleteKv } from '@/kernel/storage/kv-store';
import {
  dropTabNote,
  readTabNote,
  tabNoteIsMine,
  writeTabNote,
} from '@/kernel/workspace/tab-notes';
import { type ChromeSheetKind, isChromeSheetKind } from './chrome-kinds';

const NOTE_KEY = 'orvanta.chrome.intent';
const NOTE_KEPT_MS = 900_000;

/** `stale` when it belongs to somebody else, or names nothing that could be opened. */
type StoredIntent = ChromeSheetKind | 'none' | 'stale';

/** The sheet that the user was heading for when the sign-in came between. */
let inHand: ChromeSheetKind | null = null;

export function rememberChromeIntent(kind: ChromeSheetKind): void {
  inHand = kind;
}

export function peekChromeIntentInHand(): ChromeSheetKind | null {
  return inHand;
}

export function takeChromeIntentInHand(): ChromeSheetKind | null {
  const kind = inHand;
  inHand = null;
  return kind;
}

export function forgetChromeIntent(): void {
  inHand = null;
  dropStoredChromeIntent();
}

// In a browser, a sign-in page may take the place of the app's page. The sheet that waits for the sign-in is then noted
// for the page that comes after it.

export function dropStoredChromeIntent(): void {
  dropTabNote(NOTE_KEY);
}

export function parkChromeIntentForPageHop(): void {
  if (inHand) writeTabNote(NOTE_KEY, inHand);
}

export function releaseChromeIntentPageHop(): void {
  dropStoredChromeIntent();
}

export function concludeChromeIntentPageHop(): void {
  const stored = takeStoredChromeIntent();
  if (stored !== 'none' && stored !== 'stale') inHand ??= stored;
}

export function peekStoredChromeIntent(): ChromeSheetKind | null {
  const stored = readStoredIntent();
  return stored === 'none' || stored === 'stale' ? null : stored;
}

export function takeStoredChromeIntent(): StoredIntent {
  const stored = readStoredIntent();
  if (stored !== 'none') dropStoredChromeIntent();
  return stored;
}

function readStoredIntent(): StoredIntent {
  const note = readTabNote(NOTE_KEY, NOTE_KEPT_MS);
  if (!note) return 'none';
  const { value, by } = note;
  return tabNoteIsMine(by) && isChromeSheetKind(value) && value !== 'auth' ? value : 'stale';
}

/** Older versions left it in the device's store, where nothing reads it any more. */
export function deleteOldChromeIntent(): Promise<boolean> {
  return deleteKv(NOTE_KEY);
}
