/*
 * Brings recipes from two sources into one shape and turns a recipe with its chosen modifiers into
 * a spark. The built-in ones join the table here with their translated words; others are made from
 * a platform idea by `formulaOf`. Either kind can go through `alchemySpark`, which the card calls
 * anew for each choice.
 */
import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { normalizeSparkCategory } from '@/kernel/surfaces/links/create-category';
import { cyan, mint, sky, teal, violet } from '@/kernel/ui/theme/palette';
import { gameSparkId } from '@/kernel/wonder/play/game-sparks';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { MODIFIER_CHIPS, type ModifierId, synthesizeAlchemyPrompt } from './modifier-chips';

type AlchemyTexts = TextsOf<typeof WONDER_PLAY_TEXTS>['recipes'];

/** A ready prompt that takes a touch or two. */
export interface AlchemyFormula {
  id: string;
  tag: string;
  title: string;
  desc: string;
  prompt: string;
  category: CreateCategory;
  accent: string;
}

/**
 * The order here is the order of the list. Each key must exist in the texts, or the types fail.
 */
const FORMULAS: readonly (readonly [keyof AlchemyTexts, CreateCategory, accent: string])[] = [
  ['window', 'visual', violet],
  ['desk', 'visual', mint],
  ['rain', 'video', sky],
  ['roof', 'manga', cyan],
  ['teapot', 'visual', teal],
];

export function alchemyFormulas(texts: AlchemyTexts): AlchemyFormula[] {
  return FORMULAS.map(([id, category, accent]) => ({ id, ...texts[id], category, accent }));
}

/** Makes a recipe from an idea of the platform. `tag` is used when the idea has none. */
export function formulaOf(spark: DynamicSpark, tag: string): AlchemyFormula {
  const { id, kicker, title, body, prompt, category, tone } = spark;
  // An idea without a category becomes 'visual'; one that has it is normalized with its prompt and
  // title at hand.
  return {
    id,
    tag: kicker ?? tag,
    title,
    desc: body,
    prompt,
    category: category ? normalizeSparkCategory(category, prompt, title) : 'visual',
    accent: sparkToneColor(tone),
  };
}

export function alchemySpark(
  { id, tag, title, desc, prompt, category }: AlchemyFormula,
  chosen: readonly ModifierId[],
): WonderSpark {
  // The places go into the id in the order chosen: the third chip and then the first give "20",
  // the other way round "02". So each choice has an id apart from the plain recipe's.
  const places = chosen.map((chip) => MODIFIER_CHIPS.findIndex((other) => other.id === chip));
  return {
    id: gameSparkId('alchemy', places.join(''), id),
    lane: 'capsule',
    kicker: tag,
    title: chosen.length > 0 ? `${title} ✨` : title,
    body: desc,
    prompt: synthesizeAlchemyPrompt(prompt, chosen),
    icon: 'wand',
    tone: 'cyan',
    category,
    route: 'create',
  };
}
