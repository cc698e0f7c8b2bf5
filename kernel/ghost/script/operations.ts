export const CORE_OPS = [
  'tap',
  'type',
  'swipe',
  'wait',
  'expect',
  'double_tap',
  'long_press',
  'drag',
  'flick',
  'pinch',
  'hover',
  'clear',
  'select',
  'toggle',
  'scroll_to',
  'wait_for',
  'assert_text',
  'assert_value',
] as const;

export type CoreOp = (typeof CORE_OPS)[number];

/**
 * The first five operations have been there since the first receiver. A page that doesn't say what it can do has at
 * least these.
 */
export const BASELINE_CAPS: readonly string[] = CORE_OPS.slice(0, 5).map(capOf);

export const ALL_CORE_CAPS: readonly string[] = CORE_OPS.map(capOf);

export function capOf(op: string): string {
  return `op:${op}`;
}

export function isCoreOp(op: string): op is CoreOp {
  return CORE_OPS.some((core) => core === op);
}
