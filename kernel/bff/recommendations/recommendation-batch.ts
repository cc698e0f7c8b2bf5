import { activeLocale } from '@/kernel/i18n/active-locale';
import { ask } from '@/kernel/net/ask';
import { recordOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import type { JsonRecord } from '@/kernel/net/values';

/** The server has lists for the sections of screens and for the channels of Explore. */
export type ListKind = 'sections' | 'channels';

interface Batch {
  sections: Set<string>;
  channels: Set<string>;
  limit: number;
  answer: Promise<Result<JsonRecord>>;
}

export const RECOMMENDATIONS_BATCH_PATH = '/api/v1/mobile/recommendations/batch';

/** A frame: long enough for all parts of a screen to ask. */
const WINDOW_MS = 16;
const TIMEOUT_MS = 8000;

let open: Batch | null = null;

/** Asks for the list together with all that are asked for at the same moment. The answer is that to all of them. */
export function joinBatch(kind: ListKind, id: string, limit: number): Promise<Result<JsonRecord>> {
  open ??= openBatch();
  open[kind].add(id);
  open.limit = Math.max(open.limit, limit);
  return open.answer;
}

function openBatch(): Batch {
  const batch: Batch = {
    sections: new Set(),
    channels: new Set(),
    limit: 0,
    answer: new Promise((resolve) => {
      setTimeout(() => {
        open = null;
        resolve(send(batch));
      }, WINDOW_MS);
    }),
  };
  return batch;
}

function send({ sections, channels, limit }: Batch): Promise<Result<JsonRecord>> {
  const body = {
    ...(sections.size > 0 && { sections: [...sections] }),
    ...(channels.size > 0 && { channels: [...channels] }),
    limit,
    locale: activeLocale(),
  };
  const call = { path: RECOMMENDATIONS_BATCH_PATH, body, timeoutMs: TIMEOUT_MS };
  // Whatever a flag beside the data says.
  return ask(call, (answer) => recordOf(answer, 'data'));
}
