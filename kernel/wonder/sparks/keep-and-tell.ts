import { SPARK_BODY_MAX, SPARK_TITLE_MAX } from '@/kernel/bff/sparks/dynamic-spark';
import { shortenText } from '@/kernel/i18n/cut-text';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { textsNow } from '@/kernel/i18n/texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import {
  keepWonderSpark,
  type ReleasedSpark,
  releaseWonderSpark,
  restoreWonderSpark,
  wonderSatchel,
} from './satchel';
import { parseRow, type WonderSpark } from './wonder-spark';

/**
 * Shortens long texts so that the satchel accepts the idea. The prompt is never cut, since half of it would be another
 * prompt. Null when it is still too long.
 */
export function fitSpark(spark: WonderSpark): WonderSpark | null {
  return parseRow({
    ...spark,
    kicker: shortenText(spark.kicker, SPARK_TITLE_MAX),
    title: shortenText(spark.title, SPARK_TITLE_MAX),
    body: shortenText(spark.body, SPARK_BODY_MAX),
  });
}

/** Keeps the spark and says so, in the words of `told` if there are any. Whether the device has it. */
export async function keepAndTell(spark: WonderSpark, told?: string): Promise<boolean> {
  const fitting = fitSpark(spark);
  if (!fitting) {
    showToast(textsNow(SPARKS_TEXTS).pools.tooLong, { type: 'warning' });
    return false;
  }
  const isKept = await keepWonderSpark(fitting);
  // A device that couldn't read or write it has said so itself.
  if (isKept) tellKept(fitting.id, told);
  return isKept;
}

export async function releaseAndTell(id: string): Promise<void> {
  const putBack = inThisWorkspace((released: ReleasedSpark) => {
    void restoreWonderSpark(released).then((isKept) => isKept && tellKept(id));
  });
  const released = await releaseWonderSpark(id);
  if (!released) return;
  const { toastReleased, undo } = textsNow(SPARKS_TEXTS).pools;
  const action = { label: undo, onPress: () => putBack(released) };
  showToast(toastReleased, { type: 'success', action, isSo: () => !isInSatchel(id) });
}

function tellKept(id: string, told = textsNow(SPARKS_TEXTS).pools.toastKept): void {
  showToast(told, { type: 'success', isSo: () => isInSatchel(id) });
}

function isInSatchel(id: string): boolean {
  return wonderSatchel.get()?.some((row) => row.id === id) ?? false;
}
