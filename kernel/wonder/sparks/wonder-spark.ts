/*
 * Defines a ready idea and its kept form, and turns an unknown value back into a kept one. The
 * lists of lanes and routes serve twice: the types are derived from them and the parser checks
 * against them, so the two can't drift apart. A row is taken whole or refused, except that a time
 * can be filled in.
 */
import {
  SPARK_BODY_MAX,
  SPARK_ID_MAX,
  SPARK_TITLE_MAX,
  SPARK_TONES,
  type SparkTone,
} from '@/kernel/bff/sparks/dynamic-spark';
import { oneOf, textOf } from '@/kernel/net/fields';
import { CREATE_CATEGORIES, type CreateCategory } from '@/kernel/surfaces/links/create-category';
import { type AppIconName, isIconName } from '@/kernel/ui/icons/icon-names';

/** Where it came from. */
const SPARK_LANES = ['almanac', 'capsule', 'satchel'] as const;
type SparkLane = (typeof SPARK_LANES)[number];

/** Where it leads. */
export const SPARK_ROUTES = ['create', 'discover', 'insights', 'market'] as const;
export type SparkRoute = (typeof SPARK_ROUTES)[number];

/** A ready idea as a card shows it. */
export interface WonderSpark {
  id: string;
  lane: SparkLane;
  kicker: string;
  title: string;
  body: string;
  prompt: string;
  icon: AppIconName;
  tone: SparkTone;
  category: CreateCategory;
  route: SparkRoute;
}

/** One that was put into the satchel. */
export interface KeptSpark extends WonderSpark {
  /** An ISO 8601 time. */
  keptAt: string;
}

export const SPARK_PROMPT_MAX = 320;
const KEPT_AT_MAX = 40;

/** Null for what the satchel doesn't take. */
export function parseRow(value: unknown): KeptSpark | null {
  const id = textOf(value, 'id', { max: SPARK_ID_MAX });
  const lane = oneOf(value, 'lane', SPARK_LANES);
  const kicker = textOf(value, 'kicker', { max: SPARK_TITLE_MAX });
  const title = textOf(value, 'title', { max: SPARK_TITLE_MAX });
  const body = textOf(value, 'body', { max: SPARK_BODY_MAX });
  const prompt = textOf(value, 'prompt', { max: SPARK_PROMPT_MAX });
  const icon = textOf(value, 'icon');
  const tone = oneOf(value, 'tone', SPARK_TONES);
  const category = oneOf(value, 'category', CREATE_CATEGORIES);
  const route = oneOf(value, 'route', SPARK_ROUTES);
  // An empty text is falsy, so it refuses the row just as a missing one does.
  if (!id || !lane || !kicker || !title || !body || !prompt) return null;
  // `isIconName` also narrows the plain text to the `AppIconName` that the result needs.
  if (!isIconName(icon) || !tone || !category || !route) return null;
  // Without a usable time the row takes the present one, so parsing it again later gives another
  // time.
  const keptAt = textOf(value, 'keptAt', { max: KEPT_AT_MAX }) ?? new Date().toISOString();
  return { id, lane, kicker, title, body, prompt, icon, tone, category, route, keptAt };
}
