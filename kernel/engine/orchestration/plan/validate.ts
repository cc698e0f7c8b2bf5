/*
 * Turns step lists, step receipts and cancel requests into verdicts: ok, with the cleaned data
 * where there is some, or a refusal with a reason in words. Refusals are handed back as values, so
 * a caller has to look at `ok` before it reads anything else. The validators share no state and
 * can be called in any order.
 */
import type { OrchStep, StepReceipt } from '@/kernel/bff/orch/orch-model';
import { cutText } from '@/kernel/i18n/cut-text';
import { listOf, numberOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asText, isRecord } from '@/kernel/net/values';

type Verdict<T = object> = ({ ok: true } & T) | { ok: false; reason: string };

const LONGEST_REASON = 256;
const STATUSES: readonly StepReceipt['status'][] = ['success', 'failed', 'skipped'];

/** Whether steps can run one after the other: each has an id of its own and depends on earlier ones alone. */
export function validateLinearSteps(steps: readonly OrchStep[]): Verdict {
  const seen = new Set<string>();
  for (const [at, { id, dependsOn }] of steps.entries()) {
    if (typeof id !== 'string' || id === '') {
      return refuse(`Step at index ${at} has empty or invalid id`);
    }
    if (seen.has(id)) return refuse(`Duplicate step id "${id}" at index ${at}`);
    // `seen` holds the ids of earlier steps alone, because a step's own id is added after this
    // check. A step that depends on itself is therefore refused as well. Of the steps a, b (needs
    // c), c, the second is refused at index 1, though c exists further on.
    const unknown = dependsOn?.find((other) => !seen.has(other));
    if (unknown !== undefined) {
      return refuse(
        `Step "${id}" at index ${at} references future or unknown step "${unknown}". Only strict forward linear dependencies are permitted.`,
      );
    }
    seen.add(id);
  }
  return { ok: true };
}

/** A receipt from outside, with its fields cleaned. */
export function validateStepReceipt(input: unknown): Verdict<{ receipt: StepReceipt }> {
  if (!isRecord(input)) return refuse('Receipt must be a non-null object');
  const stepId = textOf(input, 'stepId');
  if (!stepId) return refuse('Receipt stepId is required');
  const status = STATUSES.find((name) => name === input.status);
  if (!status) {
    return refuse('Receipt status must be one of "success" | "failed" | "skipped"');
  }
  // `output` is copied whenever its key is present, so a null output is kept and differs from
  // none. A duration may be 0, but the bound for the timestamp is the smallest positive number,
  // which leaves 0 out; without a usable timestamp the present time is taken.
  const receipt = {
    stepId,
    status,
    ...withoutNone({ durationMs: numberOf(input, 'durationMs', { min: 0 }) }),
    ...('output' in input && { output: input.output }),
    ...withoutNone({ error: textOf(input, 'error'), telemetry: readTelemetry(input) }),
    timestamp: numberOf(input, 'timestamp', { min: Number.MIN_VALUE }) ?? Date.now(),
  };
  return { ok: true, receipt };
}

/** What a request to cancel a run says for a reason, if anything. */
export function validateCancelRequest(input?: unknown): Verdict<{ reason?: string }> {
  if (input === undefined || input === null) return { ok: true };
  if (!isRecord(input)) return refuse('Cancel request must be an object or empty');
  // A reason of the wrong type is dropped and not refused: it must not keep a run from being
  // cancelled.
  if (typeof input.reason !== 'string') return { ok: true };
  return { ok: true, reason: cutText(input.reason.trim(), LONGEST_REASON) };
}

function readTelemetry(receipt: object): StepReceipt['telemetry'] | null {
  const telemetry = recordOf(receipt, 'telemetry');
  return (
    telemetry &&
    withoutNone({
      executedSteps: numberOf(telemetry, 'executedSteps'),
      skippedSteps: numberOf(telemetry, 'skippedSteps'),
      skipRatio: numberOf(telemetry, 'skipRatio'),
      gestures: listOf(telemetry, 'gestures', (gesture) => asText(gesture)),
    })
  );
}

function refuse(reason: string): { ok: false; reason: string } {
  return { ok: false, reason };
}
