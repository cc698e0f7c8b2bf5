import { splitCompoundPrompt } from '@/kernel/creation/split/split-prompt';
import { createKeptLane, type KeptLane } from '@/kernel/nav/kept-lane';
import { listOf, textOf } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { createOnce } from '@/kernel/signals/single-flight';
import { type CreateCategory, keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { waitingBeside } from '@/kernel/workspace/draft-rule';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The most that a job or a draft takes. */
export const LONGEST_PROMPT = 8000;

const QUIET_MS = 400;

/** What stood in the composer last, and what it was to become: neither moves into an account without the other. */
export interface KeptPrompt {
  text: string;
  /** Null until there was a text or a choice. */
  category: CreateCategory | null;
}

interface StoredPrompt extends KeptPrompt {
  /** What has given way to the text in the composer, or to one before it. */
  waiting: readonly KeptPrompt[];
}

const record = createKeptRecord<StoredPrompt>({
  prefix: 'orvanta.create.prompt',
  empty: { text: '', category: null, waiting: [] },
  parse: (stored) => ({ ...readKept(stored), waiting: listOf(stored, 'waiting', readKept) ?? [] }),
  // The guest's stands in the field of whoever has just signed in. A mere choice gives way to a text.
  merge(account, guest) {
    const shown = guest.text || (guest.category && !account.text) ? guest : account;
    return standing(shown, [account, guest, ...account.waiting, ...guest.waiting]);
  },
});

/** Where earlier releases kept the category. */
const formerCategory = createKeptLane('orvanta.create.lane', keepCreateCategoryId);

/** The text in this tab's composer, as it was read or written last. Only that one is replaced: others are wanted. */
let own = '';

/** With what the composer opens: the text from the last visit, or else what is offered or was the last to give way. */
export async function loadKeptPrompt(isOffered = () => false): Promise<KeptPrompt> {
  const kept = await record.load();
  const { text, category } = (!kept.text && !isOffered() && kept.waiting[0]) || kept;
  own = text;
  return { text, category: category ?? (await formerCategory.load()) };
}

export const keptCreateCategory: KeptLane<CreateCategory> = {
  load: async () => (await loadKeptPrompt()).category,
  keep(value) {
    const category = keepCreateCategoryId(value);
    if (category) void record.change((kept) => ({ ...kept, category }), { tellUser: false });
  },
};

/** Saves at once what `keepPromptSoon` still holds back. */
export const flushKeptPrompt = (): void => writeNow?.();
let writeNow: (() => void) | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * `shown` is the category that it was written under, which nobody may have chosen. `aside` gives way to the text, and
 * waits behind it. Both are kept for whoever wrote them, though their sign-in may expire in this very moment.
 */
export function keepPromptNow(
  text: string,
  shown: CreateCategory,
  { aside = '', bucket = workspaceCacheBucket() } = {},
): void {
  writeNow = null;
  const [prompt, before] = [asKept(text), own];
  own = prompt;
  void record.change(
    ({ text: found, category, waiting }) => {
      const kept = { text: prompt, category: category ?? shown };
      const others = [{ text: found, category }, ...waiting].filter((one) => one.text !== before);
      return standing(kept, [{ text: asKept(aside), category: shown }, ...others]);
    },
    { tellUser: prompt !== '', bucket },
  );
}

/** The same after a moment without another change. */
export function keepPromptSoon(text: string, shown: CreateCategory): void {
  follow();
  clearTimeout(timer);
  const bucket = workspaceCacheBucket();
  writeNow = () => {
    writeNow = null;
    const isOurs = stillCurrentWorkspace(bucket) || sessionEndingFromExpiry();
    if (isOurs) keepPromptNow(text, shown, { bucket });
  };
  timer = setTimeout(flushKeptPrompt, QUIET_MS);
}

/** Who is writing when they leave the app, or when the sign-in expires, finds all of it again. */
const follow = createOnce(() => {
  subscribeForegroundLeave(flushKeptPrompt);
  subscribeAccountChange(flushKeptPrompt);
});

/** What a text still asks for once one of its works has been taken on: each of the others on lines of its own. */
export function withoutWork(text: string, words: string): string {
  const parts = splitCompoundPrompt(text);
  if (parts.includes(words)) return parts.filter((part) => part !== words).join('\n');
  // Without the first of them, what is left may read as fewer works.
  return `\n${text}\n`.split(`\n${words}\n`).join('\n').trim();
}

/** One of the works that a text asks for has been taken on. What is left of the text is all that still waits. */
export async function leaveOutOfPrompt(words: string, bucket: WorkspaceBucket): Promise<void> {
  own = withoutWork(own, words);
  const leave = (kept: KeptPrompt) => ({ ...kept, text: withoutWork(kept.text, words) });
  const update = (kept: StoredPrompt) => standing(leave(kept), kept.waiting.map(leave));
  await record.change(update, { tellUser: false, bucket });
}

/** One stands in the field. The others wait, and the last to give way comes first. */
function standing({ text, category }: KeptPrompt, others: readonly KeptPrompt[]): StoredPrompt {
  const prompts = others.map((one) => ({ text: one.text, category: one.category }));
  const waiting = waitingBeside([{ text, category }], prompts, (one) => one.text);
  return { text, category, waiting };
}

/** The text may stand there alone. */
function readKept(stored: unknown): KeptPrompt {
  const text = asKept(isRecord(stored) ? stored.text : stored);
  return { text, category: keepCreateCategoryId(textOf(stored, 'category')) };
}

function asKept(text: unknown): string {
  return asText(text, { max: LONGEST_PROMPT, cut: true }) ?? '';
}
