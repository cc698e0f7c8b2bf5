/*
 * Builds, reads and joins the steps of a trail. New steps and stored ones pass through the same
 * readStep, so both obey the same limits, and joinTrails settles order, repeats and length.
 */
import { listOf, numberOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';

export const WONDER_STEP_KINDS = ['make', 'roam', 'play', 'echo', 'spark'] as const;
export type WonderStepKind = (typeof WONDER_STEP_KINDS)[number];

/** Something that the user did today. */
export interface WonderStep {
  id: string;
  kind: WonderStepKind;
  label: string;
  at: number;
  /** What was opened. */
  contentId?: string;
}

/** The newest first; of two steps with the same kind and label the newer stays. */
export type Trail = readonly WonderStep[];

const MOST_STEPS = 8;
const LABEL = { max: 48, cut: true };

export function parseTrail(stored: unknown): Trail {
  return listOf(stored, [], readStep, { max: MOST_STEPS }) ?? [];
}

export function makeStep(
  kind: WonderStepKind,
  label: string,
  at: number,
  contentId?: string,
): WonderStep | null {
  return readStep({ id: `${kind}-${at}`, kind, label, at, contentId });
}

export function joinTrails(one: Trail, other: Trail): Trail {
  const steps = [...one, ...other].sort((a, b) => b.at - a.at);
  // Sorted by time, the first match is the newest: of two spark steps "a" at 5 and 2, the second
  // finds index 0 instead of its own and goes. Cutting comes afterwards, so repeats take no place
  // among the eight.
  const isFirst = ({ kind, label }: WonderStep, at: number) =>
    steps.findIndex((step) => step.kind === kind && step.label === label) === at;
  return steps.filter(isFirst).slice(0, MOST_STEPS);
}

function readStep(row: unknown): WonderStep | null {
  const id = textOf(row, 'id');
  const kind = oneOf(row, 'kind', WONDER_STEP_KINDS);
  const label = textOf(row, 'label', LABEL);
  if (!id || !kind || !label) return null;
  // A step without a time counts as the oldest.
  const at = numberOf(row, 'at') ?? 0;
  return withoutNone({ id, kind, label, at, contentId: textOf(row, 'contentId') });
}
