import { textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';
import { registerCapability } from './capability-registry';
import type { CapabilityContext, SystemCapability } from './capability-types';

type Outcome = Result<object, { error?: string }>;

interface TextCapability extends Omit<SystemCapability, 'handler'> {
  /** The field of the request that holds the text. If several are named, the first one with a text is used. */
  needs: string | readonly string[];
  /** The reason that the page gets when its request has no text. */
  missing: string;
  /** The reason that the page gets when `answer` fails without giving one. */
  failed?: string;
  answer(text: string, payload: JsonRecord, context: CapabilityContext): Outcome | Promise<Outcome>;
}

export const DONE: Outcome = { ok: true, value: {} };

/**
 * Registers a capability that needs a text from the page. A request without a text is refused before `answer` is
 * called.
 */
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
      // The error "http" only says that the server refused. The capability's own reason tells the page more.
      return { ok: false, reason: error && error !== 'http' ? error : failed };
    },
  });
}

export function refuseWith(error: string): Outcome {
  return { ok: false, failure: { error } };
}
