import { asText } from '@/kernel/net/values';
import { CREATION_KINDS, type CreationJobSubmit } from './creation-job';

const LONGEST_PROMPT = 8000;

const OPTIONS = [
  ['idempotency_key', 'idempotencyKey', 128],
  ['model_id', 'modelId', 64],
  ['aspect_ratio', 'aspectRatio', 16],
  ['style_id', 'styleId', 32],
  ['negative_prompt', 'negativePrompt', LONGEST_PROMPT],
] as const;

/** What a start sends. Null for a wish that can't be sent whole: none of it is cut or left out. */
export function toSubmitBody(submit: CreationJobSubmit): Record<string, string> | null {
  const prompt = asText(submit.prompt, { max: LONGEST_PROMPT });
  if (!CREATION_KINDS.includes(submit.kind) || prompt === null) return null;
  const body: Record<string, string> = { prompt };
  for (const [key, option, max] of OPTIONS) {
    const value = submit[option]?.trim();
    if (!value) continue;
    if (value.length > max) return null;
    body[key] = value;
  }
  return body;
}
