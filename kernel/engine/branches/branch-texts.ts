/*
 * Chooses the words for a kind of work, for its start and for its failure. Labels and start
 * messages come from texts the caller passes in, while failure messages are looked up at the
 * moment of the call, so they can be used outside a component.
 */
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { textsNow } from '@/kernel/i18n/texts';
import type { BranchFailure } from './run-intent-branch';

type HomeText = 'intentStartedMusic' | 'intentStartedVisual' | 'intentStartedVideo';

/**
 * Branches without an entry, such as "writing", get the chat message.
 */
const STARTED: Partial<Record<IntentBranch, HomeText>> = {
  music: 'intentStartedMusic',
  visual: 'intentStartedVisual',
  video: 'intentStartedVideo',
};

export function intentBranchLabel(home: HomeTexts, branch: IntentBranch): string {
  // The table has to name each branch: one added to the type but not here fails the type check.
  return {
    music: home.intentBranchMusic,
    visual: home.intentBranchVisual,
    video: home.intentBranchVideo,
    coding: home.intentBranchCoding,
    writing: home.intentBranchWriting,
    analysis: home.intentBranchAnalysis,
  }[branch];
}

export function intentStartedToast(home: HomeTexts, branch: IntentBranch): string {
  return home[STARTED[branch] ?? 'intentStartedChat'];
}

export function intentFailToast(reason?: BranchFailure): string {
  if (reason === 'credits') return textsNow(CREATION_TEXTS).create.toastNoCredits;
  const { intentRedirect, intentRetry } = textsNow(HOME_TEXTS);
  // No reason at all, "aborted" and "unheard" also lead to the retry text.
  return reason === 'invoke' ? intentRedirect : intentRetry;
}
