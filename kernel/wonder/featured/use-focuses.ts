import { useExplorePutBack } from '@/kernel/explore/actions/use-put-back';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { withoutHidden } from '@/kernel/explore/kept/without-hidden';
import { useLiveRows } from '@/kernel/explore/use-live-rows';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useWonderRefresh } from '@/kernel/wonder/screen/reread';
import { topUpFocuses } from './arrange-focuses';
import type { WonderFocus } from './focus';
import { getCachedWonderFocuses, readWonderFocuses } from './read-focuses';

const SOURCE = { atHand: getCachedWonderFocuses, load: readWonderFocuses };

/** What stands in front, and what the user has hidden of it. */
export function useWonderFocuses() {
  const { rows, reread } = useLiveRows(SOURCE);
  useWonderRefresh('featured', reread);
  const hidden = useHiddenDiscoverIds();
  const shown = withoutHidden(rows, hidden);
  const examples = withoutHidden(useExamples(), hidden);
  const putBack = useExplorePutBack({ copy: useTexts(EXPLORE_TEXTS).feed, hidden, pools: [rows] });
  return {
    /** Null until the hidden works are known, so that none of them flashes up. */
    focuses: hidden && topUpFocuses(shown, examples),
    /** Shows the hidden works again. Only given when the user has hidden all works of others. */
    putBack: rows.length > 0 && shown.length === 0 && putBack.ids.length > 0 ? putBack : null,
  };
}

/** Games of the lab that are worth talking about. */
const EXAMPLES = [
  'cat-battle',
  'dream-parser',
  'meteor-shower',
  'cyber-tarot',
  'price-agent',
  'pixel-dungeon',
] as const;

function useExamples(): WonderFocus[] {
  const { items } = useTexts(WONDER_PLAY_TEXTS).lab;
  return EXAMPLES.map((game, at) => {
    const { title, body, seed } = items[game];
    return { id: `showcase-${at}`, title, body, live: false, wish: seed };
  });
}
