import type { LocaleCode } from '@/kernel/i18n/locale';
import { ask } from '@/kernel/net/ask';
import { isRecord } from '@/kernel/net/values';
import { keepLists, type ListKind } from './recommendation-cache';

interface Batch {
  sections: Set<string>;
  channels: Set<string>;
  limit: number;
  locale?: LocaleCode;
  /** When its lists have been kept, or could not be had. */
  settled: Promise<void>;
}

export const RECOMMENDATIONS_BATCH_PATH = '/api/v1/mobile/recommendations/batch';

/** A frame: long enough for all parts of a screen to ask. */
const WINDOW_MS = 16;
const TIMEOUT_MS = 8000;

let open: Batch | null = null;

/** Asks for the list together with all that are asked for at the same moment. Never fails. */
export function joinBatch(
  kind: ListKind,
  id: string,
  { limit, locale }: { limit: number; locale?: LocaleCode },
): Promise<void> {
  open ??= openBatch();
  open[kind].add(id);
  open.limit = Math.max(open.limit, limit);
  open.locale ??= locale;
  return open.settled;
}

function openBatch(): Batch {
  const batch: Batch = {
    sections: new Set(),
    channels: new Set(),
    limit: 0,
    settled: new Promise((resolve) => {
      setTimeout(() => {
        open = null;
        resolve(send(batch));
      }, WINDOW_MS);
    }),
  };
  return batch;
}

async function send({ sections, channels, limit, locale }: Batch): Promise<void> {
  const body = {
    ...(sections.size > 0 && { sections: [...sections] }),
    ...(channels.size > 0 && { channels: [...channels] }),
    limit,
    ...(locale && { locale }),
  };
  const call = { path: RECOMMENDATIONS_BATCH_PATH, body, timeoutMs: TIMEOUT_MS };
  // Whatever a flag beside the data says.
  const found = await ask(call, (answer) =>
    isRecord(answer) && isRecord(answer.data) ? answer.data : null,
  );
  if (!found.ok) return;
  keepLists('sections', found.value.sections);
  keepLists('channels', found.value.channels);
}
