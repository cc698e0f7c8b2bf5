/** What a request can come to, beside a plain talk. */
export const INTENT_BRANCHES = [
  'music',
  'visual',
  'video',
  'coding',
  'writing',
  'analysis',
] as const;

export type IntentBranch = (typeof INTENT_BRANCHES)[number];
