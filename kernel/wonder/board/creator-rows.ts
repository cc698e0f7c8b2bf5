import type { WonderLeader } from '@/kernel/bff/wonderland/leaders-page';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { groupCount } from '@/kernel/i18n/group-amount';
import { wonderHeroes } from '@/kernel/wonder/showcase-people';

export interface BoardCreatorRow {
  id: string;
  rank: number;
  handle: string;
  /** One letter. */
  letter: string;
  /** What they have earned, as "12,840". */
  compute?: string;
}

function rowFromLeader({ id, rank, handle, initial, earnings }: WonderLeader): BoardCreatorRow {
  const [first = ''] = initial;
  return { id, rank, handle, letter: first.toUpperCase(), compute: groupCount(earnings) };
}

/** Those of the server, in its order, or people to show what the board is for. */
export function wonderBoardRows(
  texts: TextsOf<typeof WONDER_PLAY_TEXTS>,
  leaders: readonly WonderLeader[] | null,
): BoardCreatorRow[] {
  if (leaders) return leaders.map(rowFromLeader);
  return wonderHeroes(texts).map(({ initial, ...hero }) => ({ ...hero, letter: initial }));
}
