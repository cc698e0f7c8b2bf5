import { textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { registerCapability } from './capability-registry';
import type { CapabilityContext, SystemCapability } from './capability-types';

type Outcome = Result<object, { error?: string }>;

interface TextCapability extends Omit<SystemCapability, 'handler'> {
  /** The field of the text without which there is nothing to do; of several the first that holds one. */
  needs: string | readonly string[];
  /** What a request without it is told. */
  missing: string;
  /** What a page is told of a failure that gives no reason itself. */
  failed?: string;
  answer(text: string, payload: JsonRecord, context: CapabilityContext): Outcome | Promise<Outcome>;
}

export const DONE: Outcome = { ok: true, value: {} };

/** A capability that works on a text of the page. */
export function registerTextCapability(capability: TextCapability): void {
  const { needs, missing, failed, answer, ...rest } = capability;
  registerCapability({
    ...rest,
    handler: async (payload, context) => {
      const text = textOf(payload, needs);
      if (!text) return { ok: false, reason: missing };
      const outcome = await answer(text, payload, context);
      if (outcome.ok) return { ok: true, ...outcome.value };
      const { error } = outcome.failure;
      // "http" stands for a refusal without a word.
      return { ok: false, reason: error && error !== 'http' ? error : failed };
    },
  });
}

export function refuseWith(error: string): Outcome {
  return { ok: false, failure: { error } };
}
