export const ORCH_KINDS = [
  'app',
  'music',
  'visual',
  'video',
  'research',
  'general',
  'coding',
  'writing',
  'analysis',
] as const;

export type OrchKind = (typeof ORCH_KINDS)[number];
