import { INTENT_BRANCHES, type IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { type IntentRoute, isAutoIntent } from '@/kernel/bff/intent/route-intent';
import { suggestIntentBranch } from '@/kernel/today/notebook/kinds/note-kind';

/** What to begin without a question; null when the user has to choose. */
export function branchToStart(
  route: IntentRoute | null,
  guess: IntentBranch | null,
): IntentBranch | null {
  const routed = route?.branch ?? null;
  // A picture is easily taken for a program or a text that describes it.
  if (guess === 'visual') {
    return routed === null || routed === 'coding' || routed === 'writing' ? 'visual' : routed;
  }
  return routed === 'coding' || (route && isAutoIntent(route)) ? routed : null;
}

export function intentSheetPreferred(
  routed: IntentBranch | null | undefined,
  prompt: string,
): IntentBranch | null {
  return routed ?? suggestIntentBranch(prompt);
}

/** One choice is none: then all are offered. */
export function intentSheetChoices(
  candidates: IntentRoute['candidates'],
  preferred: IntentBranch | null,
): IntentBranch[] {
  const named = new Set([...(preferred ? [preferred] : []), ...candidates.map(({ id }) => id)]);
  return [...(named.size < 2 ? new Set([...named, ...INTENT_BRANCHES]) : named)];
}
