/*
 * Decides which fields a core operation must or may carry and reports what breaks that. A table
 * gives each operation but "drag" its target fields and its field rules; `fieldFaults` checks the
 * targets first and then the rules, and the messages keep that order. Drag has a function of its
 * own because its start may stand in either of two fields. One broken rule doesn't stop the next,
 * and fields that no rule names are ignored.
 */
import type { JsonRecord } from '@/kernel/net/values';
import type { CoreOp } from './operations';
import { isGhostText, isNumberIn, isPresent, targetFaults } from './validate-target';

/**
 * Each field in `targets` must hold a target; without `fields` nothing more is checked.
 */
interface OpRules {
  targets: readonly string[];
  fields?: readonly FieldRule[];
}

/**
 * The fault is reported when `holds` returns false.
 */
type FieldRule = readonly [holds: (step: JsonRecord) => boolean, fault: string];

const DIRECTIONS = ['up', 'down', 'left', 'right'];
/**
 * The message of the wait rule writes this number out, so both have to change together.
 */
const LONGEST_WAIT_MS = 30_000;

/**
 * A new `CoreOp` without an entry here is a type error. The table is built while the module loads
 * and already calls `optional` and `positiveTime`, which works because function declarations are
 * hoisted; as `const` functions further down they would throw.
 */
const RULES: Readonly<Record<Exclude<CoreOp, 'drag'>, OpRules>> = {
  tap: {
    targets: ['target'],
    fields: [[optional('label', isGhostText), 'label 必须是多语言文本']],
  },
  type: {
    targets: ['target'],
    fields: [[({ text }) => isGhostText(text), 'type.text 必须是多语言文本']],
  },
  swipe: { targets: ['from'], fields: [[hasDirection, 'swipe.dir 非法']] },
  wait: {
    targets: [],
    fields: [[({ ms }) => isNumberIn(ms, 0, LONGEST_WAIT_MS), 'wait.ms 必须在 0..30000']],
  },
  expect: { targets: ['target'], fields: [positiveTime('expect.timeoutMs')] },
  double_tap: { targets: ['target'], fields: [positiveTime('double_tap.delayMs')] },
  long_press: { targets: ['target'], fields: [positiveTime('long_press.durationMs')] },
  flick: { targets: ['from'], fields: [[hasDirection, 'flick.dir 非法']] },
  pinch: {
    targets: ['target'],
    fields: [[({ scale }) => isPositive(scale), 'pinch.scale 必须为正数']],
  },
  hover: { targets: ['target'] },
  clear: { targets: ['target'] },
  select: {
    targets: ['target'],
    fields: [
      [
        ({ value, index }) => isPresent(value) || isPresent(index),
        'select 必须指定 value 或 index',
      ],
    ],
  },
  toggle: {
    targets: ['target'],
    fields: [
      [optional('state', (state) => typeof state === 'boolean'), 'toggle.state 必须为布尔值'],
    ],
  },
  scroll_to: { targets: ['target'] },
  wait_for: {
    targets: ['target'],
    fields: [
      positiveTime('wait_for.timeoutMs'),
      [
        optional('state', (state) => state === 'visible' || state === 'hidden'),
        'wait_for.state 必须为 visible 或 hidden',
      ],
    ],
  },
  assert_text: {
    targets: ['target'],
    fields: [[({ text }) => isGhostText(text), 'assert_text.text 必须为多语言文本']],
  },
  assert_value: {
    targets: ['target'],
    fields: [[({ value }) => isPresent(value), 'assert_value.value 不能为空']],
  },
};

const DRAG_TIME = positiveTime('drag.durationMs');

/** What is wrong with the fields of a step, one message a fault. */
export function fieldFaults(op: CoreOp, step: JsonRecord, allowRef: boolean): string[] {
  if (op === 'drag') return dragFaults(step, allowRef);
  const { targets, fields = [] } = RULES[op];
  return [
    ...targets.flatMap((field) => targetFaults(field, step[field], allowRef)),
    ...fields.flatMap((rule) => broken(rule, step)),
  ];
}

/**
 * With both starts present `from` wins and `target` isn't looked at. `to` is checked only when it
 * is there.
 */
function dragFaults(step: JsonRecord, allowRef: boolean): string[] {
  const start = ['from', 'target'].find((field) => isPresent(step[field]));
  return [
    ...(start ? targetFaults(start, step[start], allowRef) : ['drag 必须包含 from 或 target']),
    ...(isPresent(step.to) ? targetFaults('to', step.to, allowRef) : []),
    ...broken(DRAG_TIME, step),
  ];
}

function broken([holds, fault]: FieldRule, step: JsonRecord): string[] {
  return holds(step) ? [] : [fault];
}

function hasDirection({ dir }: JsonRecord): boolean {
  return typeof dir === 'string' && DIRECTIONS.includes(dir);
}

/**
 * NaN fails like 0, since no comparison with it holds.
 */
function isPositive(value: unknown): boolean {
  return typeof value === 'number' && value > 0;
}

/**
 * null counts as left out, just like undefined.
 */
function optional(field: string, holds: (value: unknown) => boolean) {
  return (step: JsonRecord) => !isPresent(step[field]) || holds(step[field]);
}

/** By its name as the fault has it: "drag.durationMs". */
function positiveTime(name: string): FieldRule {
  // "drag.durationMs" gives "durationMs", the field to read, while the fault keeps the whole name.
  const field = name.slice(name.indexOf('.') + 1);
  return [optional(field, isPositive), `${name} 必须为正数`];
}
