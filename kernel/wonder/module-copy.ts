/** For hosts that bring views of their own to Wonder. @public */

import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { textsIn } from '@/kernel/i18n/texts';
import { wonderSatchelPicks } from './satchel-picks';

/** The words of Wonder in one language, in one piece. */
export function getWonderModuleCopy(locale: string) {
  const { seeds, moods, shapes } = textsIn(locale, WONDER_TEXTS).capsules;
  return {
    spark: textsIn(locale, SPARKS_TEXTS).pools,
    satchelPicks: wonderSatchelPicks(textsIn(locale, WONDER_TEXTS).picks),
    capsules: { seeds, moods, shapes },
    almanacLines: textsIn(locale, SPARKS_TEXTS).almanac,
    moods: textsIn(locale, WONDER_TEXTS).moods,
    labPrompts: textsIn(locale, WONDER_PLAY_TEXTS).lab.items,
  };
}
