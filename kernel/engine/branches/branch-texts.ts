import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { BranchFailure } from './run-intent-branch';

type HomeText = 'intentStartedMusic' | 'intentStartedVisual' | 'intentStartedVideo';

const STARTED: Partial<Record<IntentBranch, HomeText>> = {
  music: 'intentStartedMusic',
  visual: 'intentStartedVisual',
  video: 'intentStartedVideo',
};

export function intentBranchLabel({ home }: CopyTree, branch: IntentBranch): string {
  return {
    music: home.intentBranchMusic,
    visual: home.intentBranchVisual,
    video: home.intentBranchVideo,
    coding: home.intentBranchCoding,
    writing: home.intentBranchWriting,
    analysis: home.intentBranchAnalysis,
  }[branch];
}

export function intentStartedToast({ home }: CopyTree, branch: IntentBranch): string {
  return home[STARTED[branch] ?? 'intentStartedChat'];
}

export function intentFailToast(copy: CopyTree, reason?: BranchFailure): string {
  if (reason === 'invoke') return copy.assistant.pluginRedirect;
  return reason === 'credits' ? copy.create.toastNoCredits : copy.home.intentRetry;
}
