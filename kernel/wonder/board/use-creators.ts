import { useSessionIdentityKey } from '@/kernel/hooks';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { wonderLeaders } from '@/kernel/wonder/lists/community-list';
import { useCommunityRows } from '@/kernel/wonder/lists/use-community-rows';
import { useWonderRail } from '@/kernel/wonder/lists/use-wonder-rail';
import { useWonderTaps, WONDER_FOLLOWS } from '@/kernel/wonder/taps/use-taps';
import { wonderBoardRows } from './creator-rows';

const STEP = 10;

/** The creators on the board, and which of them the user follows. */
export function useBoardCreators() {
  const account = useSessionIdentityKey();
  const rows = wonderBoardRows(useTexts(WONDER_PLAY_TEXTS), useCommunityRows(wonderLeaders));
  const { ids, tap } = useWonderTaps(WONDER_FOLLOWS);
  const isFollowed = (id: string) => Object.hasOwn(ids, id);
  const followed = rows.filter(({ id }) => isFollowed(id));
  const rail = useWonderRail('board', account);
  // If the user follows nobody, all are shown. The choice itself is kept for later.
  const onlyMine = rail.only && followed.length > 0;
  const shown = useShownRows(onlyMine ? followed : rows, STEP, `${account}|${onlyMine}`);
  return { shown, isFollowed, follow: tap, followed: followed.length, onlyMine, move: rail.move };
}
