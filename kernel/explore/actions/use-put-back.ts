import { withdrawnContents } from '@/kernel/creation/publish/withdrawn-contents';
import type { ExploreFeedCopy } from '@/kernel/explore/explore-copy';
import { restoreDiscoverItems } from '@/kernel/explore/kept/hidden-items';
import type { HiddenIds } from '@/kernel/explore/kept/without-hidden';
import { interpolate } from '@/kernel/i18n/translate';
import { useValue } from '@/kernel/signals/use-value';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface PutBackInput {
  copy: ExploreFeedCopy;
  hidden: HiddenIds;
  /** What the screen would show if nothing were hidden. */
  pools: readonly (readonly { id: string }[])[];
}

/** The pieces of a list that the user has hidden, and the way to have them back. Blocked creators stay blocked. */
export function useExplorePutBack({ copy, hidden, pools }: PutBackInput): {
  ids: readonly string[];
  putBack: () => Promise<void>;
} {
  const gone = useValue(withdrawnContents);
  const met = pools.flat().map(({ id }) => id);
  const ids = [...new Set(met.filter((id) => hidden?.has(id) && !gone.has(id)))];
  return {
    ids,
    async putBack() {
      if (ids.length === 0) return;
      const count = await restoreHiddenBatch(ids);
      if (count > 0) showToast(interpolate(copy.hiddenBack, { count }), { type: 'success' });
      else showToast(copy.hiddenBackFailed, { type: 'error' });
    },
  };
}

/** How many are shown again. */
export function restoreHiddenBatch(ids: readonly string[]): Promise<number> {
  return restoreDiscoverItems(ids);
}
