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
  // After a sign-in the field still shows the guest's text, so that one is kept.
  merge: (account, guest) => guest || account,
  echo: false,
});

/** Saves the latest text. Null when everything is saved. */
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

/** Saves the text once the user has stopped typing for a moment. */
export function keepPromptSoon(text: string): void {
  clearTimeout(timer);
  writeNow = inThisWorkspace(() => keepPromptNow(text));
  timer = setTimeout(flushKeptPrompt, QUIET_MS);
}

/** Saves at once what `keepPromptSoon` still holds back: the user is leaving the app or the screen. */
export function flushKeptPrompt(): void {
  const write = writeNow;
  writeNow = null;
  write?.();
}

function asKept(text: string): string {
  return cutText(text.trim(), LONGEST_PROMPT);
}
