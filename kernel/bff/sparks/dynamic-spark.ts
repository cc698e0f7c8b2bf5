import { shortenText } from '@/kernel/i18n/cut-text';
import { idOf, oneOf, textOf, withoutNone } from '@/kernel/net/fields';

export const SPARK_TONES = ['violet', 'sky', 'cyan', 'teal'] as const;
export type SparkTone = (typeof SPARK_TONES)[number];

export const SPARK_ID_MAX = 96;
export const SPARK_TITLE_MAX = 48;
export const SPARK_BODY_MAX = 96;

/** A ready idea: from the platform, or one of the app's own in its shape. */
export interface DynamicSpark {
  id: string;
  kicker?: string;
  title: string;
  body: string;
  /** What the studio begins with. */
  prompt: string;
  /** Unchecked: whoever draws it knows the names. */
  icon?: string;
  tone: SparkTone;
  category: string;
  /** A "seed" only keeps the place until the platform's own have come. */
  source?: 'seed';
}

const LONGEST_PROMPT = 2000;
const LONGEST_WORD = 40;

/** For what the server sends and for what the device has kept. */
export function readDynamicSpark(row: unknown): DynamicSpark | null {
  const id = idOf(row, 'id', { pattern: SPARK_ID, fromNumber: true });
  const title = textOf(row, 'title');
  const prompt = textOf(row, 'prompt', { max: LONGEST_PROMPT });
  if (!id || !title || !prompt) return null;
  const kicker = textOf(row, 'kicker');
  return withoutNone({
    id,
    kicker: kicker && shortenText(kicker, SPARK_TITLE_MAX),
    title: shortenText(title, SPARK_TITLE_MAX),
    body: shortenText(textOf(row, 'body') ?? prompt, SPARK_BODY_MAX),
    prompt,
    icon: textOf(row, 'icon', { max: LONGEST_WORD }),
    tone: oneOf(row, 'tone', SPARK_TONES) ?? 'violet',
    category: textOf(row, 'category', { max: LONGEST_WORD }) ?? '',
    source: oneOf(row, 'source', ['seed']),
  });
}

const SPARK_ID = new RegExp(`^.{1,${SPARK_ID_MAX}}$`, 's');
