import type { OrchStep, Playbook } from '@/kernel/bff/orch/orch-model';
import { cutText } from '@/kernel/i18n/cut-text';
import { fingerprintOf, playbookIdOf } from './fingerprint';
import type { PlaybookMemory } from './playbook-memory';

const LONGEST_TITLE = 80;

/** A playbook for a goal, which the memory keeps from then on. */
export function compilePlaybook(
  kind: string,
  goal: string,
  steps: readonly OrchStep[],
  memory?: PlaybookMemory | null,
): Playbook {
  const fingerprint = fingerprintOf(kind, goal);
  const title = cutText(goal.trim(), LONGEST_TITLE) || kind;
  const playbook = { id: playbookIdOf(fingerprint), title, kind, fingerprint, steps };
  memory?.put(playbook);
  return playbook;
}

/** The one that was compiled for a goal that begins alike. */
export function matchPlaybook(
  memory: PlaybookMemory | null | undefined,
  kind: string,
  goal: string,
): Playbook | null {
  return memory?.getByFingerprint(fingerprintOf(kind, goal)) ?? null;
}

/** A playbook runs as it is. */
export function replayPlaybook(playbook: Playbook): Playbook {
  return playbook;
}
