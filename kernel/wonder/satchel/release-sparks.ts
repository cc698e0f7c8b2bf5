import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  formatSatchelReleaseAllToast,
  formatSatchelReleaseToast,
} from '@/kernel/wonder/play/templates';
import {
  type ReleasedSpark,
  releaseWonderSpark,
  restoreWonderSpark,
} from '@/kernel/wonder/sparks/satchel';
import type { KeptSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { inThisWorkspace } from '@/kernel/workspace/bucket';

/** Takes them out of the satchel and says how many are gone, with the way back to where each of them was. */
export async function releaseSparks(sparks: readonly KeptSpark[]): Promise<void> {
  const putBack = inThisWorkspace((gone: readonly ReleasedSpark[]) => void restoreAll(gone));
  const released: ReleasedSpark[] = [];
  for (const { id } of sparks) {
    const gone = await releaseWonderSpark(id);
    if (gone) released.push(gone);
  }
  const [first, second] = released;
  if (!first) return;
  const texts = textsNow(WONDER_PLAY_TEXTS);
  showToast(
    second
      ? formatSatchelReleaseAllToast(texts, released.length)
      : formatSatchelReleaseToast(texts, first.row.title),
    { action: { label: texts.satchel.undo, onPress: () => putBack(released) } },
  );
}

/** The last one first: each place is counted from what was there when its spark left. */
async function restoreAll(released: readonly ReleasedSpark[]): Promise<void> {
  for (const gone of released.toReversed()) await restoreWonderSpark(gone);
}
