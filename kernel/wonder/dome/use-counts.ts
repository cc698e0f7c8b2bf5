/*
 * Derives three figures from two shared lists, the leaders and the voices. The hook follows the
 * lists' rows and starts a new read on return, while the loader reads first and then takes what
 * the lists hold.
 */
import type { WonderComment } from '@/kernel/bff/wonderland/comments-page';
import type { WonderLeader } from '@/kernel/bff/wonderland/leaders-page';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { wonderLeaders, wonderVoices } from '@/kernel/wonder/lists/community-list';
import { useCommunityRows } from '@/kernel/wonder/lists/use-community-rows';

/** How lively Wonder is. Null for what the server hasn't told: no figure is made up. */
interface WonderCounts {
  ideas: number | null;
  makers: number | null;
  echoes: number | null;
}

export function useWonderCounts(): WonderCounts {
  // The promise's result is dropped on purpose: the figures reach the component through the rows
  // below.
  useRereadOnReturn(() => void loadWonderCounts());
  return countsOf(useCommunityRows(wonderLeaders), useCommunityRows(wonderVoices));
}

/** Asks the server first. Never fails. @public */
export async function loadWonderCounts(): Promise<WonderCounts> {
  await Promise.all([wonderLeaders.read(), wonderVoices.read()]);
  return countsOf(wonderLeaders.get()?.rows, wonderVoices.get()?.rows);
}

/**
 * Two voices with 3 and 4 likes give `ideas` 2 and `echoes` 7. An empty list gives 0, a missing
 * one null.
 */
function countsOf(
  leaders?: readonly WonderLeader[] | null,
  voices?: readonly WonderComment[] | null,
): WonderCounts {
  return {
    ideas: voices?.length ?? null,
    makers: leaders?.length ?? null,
    echoes: voices?.reduce((sum, { likes }) => sum + likes, 0) ?? null,
  };
}
