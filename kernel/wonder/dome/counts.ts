import { wonderLeaders, wonderVoices } from '@/kernel/wonder/lists/community-list';

/** How lively Wonder is. Null for what the server hasn't told: no figure is made up. */
interface WonderCounts {
  ideas: number | null;
  makers: number | null;
  echoes: number | null;
}

export const NO_COUNTS: WonderCounts = { ideas: null, makers: null, echoes: null };

/** Never fails. */
export async function loadWonderCounts(): Promise<WonderCounts> {
  const [leaders, voices] = await Promise.all([wonderLeaders.read(), wonderVoices.read()]);
  return {
    ideas: voices?.length ?? null,
    makers: leaders?.length ?? null,
    echoes: voices?.reduce((sum, { likes }) => sum + likes, 0) ?? null,
  };
}
