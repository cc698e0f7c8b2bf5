import { INTENT_BRANCHES, type IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { type IntentRoute, isAutoIntent } from '@/kernel/bff/intent/route-intent';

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

/**
 * The choice that is marked when a link brings a request. Links always ask, even where the same text would start at
 * once if the user sent it.
 */
export function intentSheetPreferred(
  route: IntentRoute | null,
  guess: IntentBranch | null,
): IntentBranch | null {
  if (guess === 'coding') return guess;
  return branchToStart(route, guess) ?? route?.branch ?? guess;
}

/** The kinds of work to choose from. If only one fits, all are offered: one would be no choice. */
export function intentSheetChoices(
  candidates: IntentRoute['candidates'],
  ...likely: readonly (IntentBranch | null)[]
): IntentBranch[] {
  const ids = [...likely, ...candidates.map(({ id }) => id)];
  const named = new Set(ids.filter((id) => id !== null));
  return [...(named.size < 2 ? new Set([...named, ...INTENT_BRANCHES]) : named)];
}
