/** The text keys of the kinds of steps that have a word of their own. */
const STEP_BADGES = {
  'rag.search': 'ragSearch',
  'webhook.dispatch': 'webhookDispatch',
  'loop.eval': 'loopEval',
  'crew.delegate': 'crewDelegate',
  'guardrail.redact': 'guardrailRedact',
  'router.tier': 'routerTier',
  'checkpoint.resume': 'checkpointResume',
  checkpoint: 'checkpointResume',
  'evals.gate': 'evalsGate',
  evals: 'evalsGate',
  'memory.recall': 'memoryRecall',
  memory: 'memoryRecall',
} as const;

type BadgedKind = keyof typeof STEP_BADGES;

export function stepBadge(kind: string): (typeof STEP_BADGES)[BadgedKind] | null {
  return Object.hasOwn(STEP_BADGES, kind) ? STEP_BADGES[kind as BadgedKind] : null;
}
