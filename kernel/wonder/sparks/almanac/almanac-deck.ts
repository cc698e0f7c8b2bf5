import type { DynamicSpark, SparkTone } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import type { SparkRoute, WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

type AlmanacLines = TextsOf<typeof SPARKS_TEXTS>['almanac'];
type AlmanacEntry = readonly [
  id: keyof AlmanacLines,
  icon: AppIconName,
  tone: SparkTone,
  category: CreateCategory,
  route: SparkRoute,
];

/** The app's own ideas. Each day picks by the place in this list. */
const ALMANAC_DECK: readonly AlmanacEntry[] = [
  ['timer', 'code', 'violet', 'coding', 'create'],
  ['prototype', 'palette', 'cyan', 'visual', 'create'],
  ['split', 'wrench', 'teal', 'coding', 'create'],
  ['overture', 'mic', 'violet', 'music', 'create'],
  ['street', 'photo', 'cyan', 'manga', 'create'],
  ['frequency', 'bolt', 'sky', 'music', 'create'],
  ['manual', 'note', 'teal', 'notes', 'create'],
  ['silent', 'play', 'sky', 'video', 'create'],
  ['parallel', 'shuffle', 'violet', 'notes', 'create'],
  ['echo', 'news', 'sky', 'notes', 'insights'],
  ['stranger', 'people', 'teal', 'notes', 'create'],
  ['fold', 'clock', 'sky', 'video', 'create'],
  ['roam', 'store', 'sky', 'notes', 'market'],
  ['galaxy', 'explore', 'violet', 'notes', 'discover'],
];

const ALMANAC_STEPS = [1, 5, 7, 11];
const PICKS = [0, 1, 2];
const DAY_MS = 86_400_000;

/** Counts the days of the calendar: two phones with the same date have the same ideas. */
export function almanacDayIndex(day: Date): number {
  return Math.floor(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / DAY_MS);
}

/** Three ideas for a day; each offset gives others. One of them may come twice. */
export function wonderAlmanacDeck(
  lines: AlmanacLines,
  dayIndex: number,
  offset = 0,
): WonderSpark[] {
  const seed = Math.abs(dayIndex * 31 + offset * 7);
  const step = ALMANAC_STEPS[seed % ALMANAC_STEPS.length] ?? 1;
  return PICKS.flatMap((pick) => {
    const entry = ALMANAC_DECK[(seed + pick * step) % ALMANAC_DECK.length];
    return entry ? [sparkOf(entry, lines)] : [];
  });
}

/** The ideas of several offsets, to keep the place until the platform's own have come. */
export function almanacSeeds(
  lines: AlmanacLines,
  day: Date,
  offsets: readonly number[],
): DynamicSpark[] {
  const dayIndex = almanacDayIndex(day);
  return offsets
    .flatMap((offset) => wonderAlmanacDeck(lines, dayIndex, offset))
    .map(({ lane, route, ...spark }) => ({ ...spark, source: 'seed' }));
}

function sparkOf(
  [id, icon, tone, category, route]: AlmanacEntry,
  lines: AlmanacLines,
): WonderSpark {
  return { id: `almanac.${id}`, lane: 'almanac', ...lines[id], icon, tone, category, route };
}
