import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import {
  ANALYSIS_WORDS,
  APP_BUILD_WORDS,
  CODING_WORDS,
  COMIC_WORDS,
  MUSIC_WORDS,
  READS_WORDS,
  TASKS_WORDS,
  VIDEO_WORDS,
  VISUAL_WORDS,
  VOICE_WORDS,
  WRITING_WORDS,
} from './kind-words';

const BRANCHES = ['music', 'visual', 'video', 'writing', 'analysis', 'coding'] as const;

/** What the home engine can be asked to make. */
type EngineBranch = (typeof BRANCHES)[number];

/** The first that matches decides. */
const RULES: readonly (readonly [NoteKind, RegExp])[] = [
  ['coding', CODING_WORDS],
  ['writing', WRITING_WORDS],
  ['visual', VISUAL_WORDS],
  ['analysis', ANALYSIS_WORDS],
  ['voice', VOICE_WORDS],
  ['tasks', TASKS_WORDS],
];
const EARLIER_RULES: typeof RULES = [
  ['music', MUSIC_WORDS],
  ['comic', COMIC_WORDS],
  ['video', VIDEO_WORDS],
  ['reads', READS_WORDS],
];

/** What a text is about, by its words. */
export function classifyTaskIntent(body?: string | null, title?: string | null): NoteKind {
  const text = `${title ?? ''}\n${body ?? ''}`.trim();
  const matches = ([, words]: (typeof RULES)[number]) => words.test(text);
  const early = EARLIER_RULES.find(matches)?.[0];
  if (early) return early;
  // Whoever builds a game may well ask for its logo too.
  if (VISUAL_WORDS.test(text) && !APP_BUILD_WORDS.test(text)) return 'visual';
  return RULES.find(matches)?.[0] ?? 'ideas';
}

/**
 * What programmers work with, and other people talk of: "vue" is French for a view, "rust" Dutch for rest, and many ask
 * what HTML is. By itself it doesn't say that an app is wanted, and paid for.
 */
const TECHNIQUES =
  /\b(?:react|rust|python|flutter|vue|2048|html|css|sql|javascript|typescript|golang|next\.?js)(?:e?s)?\b(?!\s*(?:app|game|quiz|program|script|code|tool|bot|web|site|page|project|[写寫做开開小]))/gi;

/** What to offer for a prompt; null when it names nothing that can be made. */
export function suggestIntentBranch(prompt: string): EngineBranch | null {
  return mapNoteKindToBranch(classifyTaskIntent(prompt.replace(TECHNIQUES, ' ')));
}

export function mapNoteKindToBranch(kind: NoteKind): EngineBranch | null {
  return kind === 'comic' ? 'visual' : (BRANCHES.find((branch) => branch === kind) ?? null);
}

export function mapBranchToNoteKind(branch?: string | null, text = ''): NoteKind {
  const name = branch?.trim().toLowerCase();
  if (name === 'comic') return name;
  const known = BRANCHES.find((other) => other === name);
  if (!known) return classifyTaskIntent(text);
  const canBeComic = known === 'video' || known === 'visual';
  return canBeComic && COMIC_WORDS.test(text) ? 'comic' : known;
}

const CATEGORY_KINDS = new Map<string, NoteKind>([
  ['music', 'music'],
  ['manga', 'comic'],
  ['video', 'video'],
  ['coding', 'coding'],
  ['code', 'coding'],
  ['text', 'writing'],
  ['analysis', 'analysis'],
  ['visual', 'visual'],
]);

/** Takes a category of the studio, or the kind of a job. */
export function mapCreateCategoryToNoteKind(category: string, text = ''): NoteKind {
  const kind = CATEGORY_KINDS.get(category);
  if (kind === 'video' && COMIC_WORDS.test(text)) return 'comic';
  if (kind) return kind;
  return category === 'assistant' && !text.trim() ? 'tasks' : classifyTaskIntent(text);
}
