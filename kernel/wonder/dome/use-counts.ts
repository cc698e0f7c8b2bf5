import { wonderLeaders, wonderVoices } from '@/kernel/wonder/lists/community-list';
import { useCommunityRows } from '@/kernel/wonder/lists/use-community-rows';

/** How lively Wonder is. Null for what the server hasn't told: no figure is made up. */
export function useWonderCounts() {
  const leaders = useCommunityRows(wonderLeaders);
  const voices = useCommunityRows(wonderVoices);
  return {
    ideas: voices?.length ?? null,
    makers: leaders?.length ?? null,
    echoes: voices?.reduce((sum, { likes }) => sum + likes, 0) ?? null,
  };
}
