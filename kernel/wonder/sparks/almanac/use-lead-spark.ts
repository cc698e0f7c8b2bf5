/*
 * Finds the lead idea of the day and fills up a set of three behind it. The pool's current item
 * leads, or the first of the app's own ideas while there is none. The hook also offers its pool to
 * the day's shuffle, which can then turn the lead from elsewhere.
 */
import { useEffect, useEffectEvent } from 'react';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { dateOfDayStamp, useDayStamp } from '@/kernel/ui/time/day-signal';
import { useDynamicSparkPool } from '@/kernel/wonder/sparks/pools/use-spark-pool';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { almanacDayIndex, almanacSeeds, wonderAlmanacDeck } from './almanac-deck';
import { leadSpark } from './card-spark';
import { offerLeadRoller, WONDER_DOME, wonderDayOffset } from './day-roll';

/** The idea of the day, and those that come next. */
function useLead(): { lead: WonderSpark | null; next: WonderSpark[] } {
  const locale = useLocale();
  const lines = useTexts(SPARKS_TEXTS).almanac;
  const day = dateOfDayStamp(useDayStamp());
  const fallbackItems = almanacSeeds(lines, day, [0, 1, 2, 3]);
  const pool = useDynamicSparkPool({ scenario: WONDER_DOME, fallbackItems });
  const roll = useEffectEvent(() => pool.rollNext());
  // Registers once for the life of the view. The effect event still reaches the pool of the latest
  // render, and the returned function takes the registration back.
  useEffect(() => offerLeadRoller(() => roll()), []);
  const item = pool.currentItem ?? fallbackItems[0];
  return {
    lead: item ? leadSpark(item, locale) : null,
    next: pool.queue.slice(0, 2).map((queued) => leadSpark(queued, locale)),
  };
}

export function useWonderLeadSpark(): WonderSpark | null {
  return useLead().lead;
}

/** Three ideas for today: the lead, what waits behind it, and the app's own where that falls short. @public */
export function useWonderDay(): WonderSpark[] {
  const { lead, next } = useLead();
  const lines = useTexts(SPARKS_TEXTS).almanac;
  const dayIndex = almanacDayIndex(dateOfDayStamp(useDayStamp()));
  const own = wonderAlmanacDeck(lines, dayIndex, useValue(wonderDayOffset));
  const day = lead ? [lead, ...next] : [];
  // The app's own ideas keep their places: behind a lead and one queued idea only the third is
  // used, and without a lead all three are.
  return [...day, ...own.slice(day.length)];
}
