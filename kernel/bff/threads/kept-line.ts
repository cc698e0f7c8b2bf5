/*
 * Rebuilds a line from what was stored, trusting none of its fields. A bad id, role or kind costs
 * the whole line, whereas a bad optional field is just left out. Lines with an id in
 * `EPHEMERAL_IDS` are turned down too, so one that was stored by mistake doesn't come back as part
 * of the conversation.
 */
import { asOneOf, isRecord } from '@/kernel/net/values';
import { type AssistantLine, LINE_ENDINGS, LINE_KINDS, LINE_TONES } from './assistant-line';
import { readThreadBlocks } from './line-size';

/** A text that is about to be sent. */
export const SEED_LINE_ID = 'u-seed';

/** Lines that are only shown. */
export const EPHEMERAL_IDS: ReadonlySet<string> = new Set(['pending', SEED_LINE_ID]);

/** Reads a line that was stored; null for what is none. */
export function keepLine(raw: unknown): AssistantLine | null {
  if (!isRecord(raw)) return null;
  const id = wordOf(raw.id).trim();
  const text = wordOf(raw.text);
  const role = asOneOf(raw.role, ['user', 'assistant']);
  const kind = asOneOf(raw.kind, LINE_KINDS);
  // An empty text is no reason to drop the line, unlike in `readThreadRow`.
  if (!id || EPHEMERAL_IDS.has(id) || !role || !kind) return null;
  const tone = asOneOf(raw.tone, LINE_TONES);
  // Blocks of its own come first; without usable ones, a text that is the JSON of blocks supplies
  // them.
  const blocks = readThreadBlocks(raw.blocks) ?? readThreadBlocks(text);
  const at = positive(raw.at);
  const points = positive(raw.points);
  const ending = asOneOf(raw.ending, LINE_ENDINGS);
  return {
    id,
    role,
    kind,
    text,
    stamp: wordOf(raw.stamp).trim(),
    ...(tone && { tone }),
    ...(blocks && { blocks }),
    ...(at && { at }),
    ...(points && { points }),
    ...(ending && { ending }),
  };
}

function wordOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

/**
 * Zero gives null, so a cost of 0 leaves no `points` on the line.
 */
function positive(value: unknown): number | null {
  return typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : null;
}
