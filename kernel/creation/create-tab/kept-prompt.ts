import { cutText } from '@/kernel/i18n/cut-text';
import { inThisWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The most that a job or a draft takes. */
export const LONGEST_PROMPT = 8000;

const QUIET_MS = 400;

const record = createKeptRecord<string>({
  prefix: 'orvanta.create.prompt',
  empty: '',
  parse: (stored) => (typeof stored === 'string' ? asKept(stored) : null),
  // The guest's stands in the field of whoever has just signed in.
  merge: (account, guest) => guest || account,
  echo: false,
});

/** Writes what waits to be written. */
let writeNow: (() => void) | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

/** What stood in the composer last. */
export async function loadKeptPrompt(): Promise<string> {
  return record.load();
}

export function keepPromptNow(text: string): void {
  clearTimeout(timer);
  writeNow = null;
  const prompt = asKept(text);
  if (prompt) void record.change(() => prompt);
  else void record.clearIn(workspaceCacheBucket());
}

/** The same after a moment without another change. */
export function keepPromptSoon(text: string): void {
  clearTimeout(timer);
  writeNow = inThisWorkspace(() => keepPromptNow(text));
  timer = setTimeout(flushKeptPrompt, QUIET_MS);
}

/** The app or the screen is left, and the moment may not come. */
export function flushKeptPrompt(): void {
  const write = writeNow;
  writeNow = null;
  write?.();
}

function asKept(text: string): string {
  return cutText(text.trim(), LONGEST_PROMPT);
}
