/*
 * Finds the words for a plugin: its title in the user's language, and the prompt that stands in
 * when the user wrote none. Both start from the plugin's id, by its branch for the title and by
 * the part after the dot for the prompt.
 */
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import type { AssistantPlugin } from '@/kernel/bff/plugins/parse-plugins';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { type LocaleCode, toBaseLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { branchOfPlugin } from './known-plugins';

type BranchNames = Record<IntentBranch, keyof HomeTexts>;

/**
 * The satisfies check demands a name for each branch, and as const keeps the keys literal.
 */
const NAMES = {
  music: 'intentBranchMusic',
  visual: 'intentBranchVisual',
  video: 'intentBranchVideo',
  coding: 'intentBranchCoding',
  writing: 'intentBranchWriting',
  analysis: 'intentBranchAnalysis',
} as const satisfies BranchNames;

/** The app's own name for it, else the server's. */
export function pluginTitle({ id, titleZh, titleEn }: AssistantPlugin, locale: LocaleCode): string {
  const branch = branchOfPlugin(id);
  if (branch) return textsIn(locale, HOME_TEXTS)[NAMES[branch]];
  // An empty title falls through to the other language, and then to the id.
  const [first, second] = toBaseLocale(locale) === 'zh' ? [titleZh, titleEn] : [titleEn, titleZh];
  return first || second || id;
}

type Prompts = TextsOf<typeof ASSISTANT_TEXTS>['plugins']['prompts'];

/** What a plugin is asked when nothing was written; empty for one that asks nothing. */
export function defaultPrompt(id: string, prompts: Prompts): string {
  // 'creation.music' gives 'music'. Without a dot indexOf is -1, so the slice starts at 0 and
  // keeps the whole id.
  const name = id.slice(id.indexOf('.') + 1);
  return Object.entries(prompts).find(([key]) => key === name)?.[1] ?? '';
}
