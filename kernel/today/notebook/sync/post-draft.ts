import { createRequestId } from '@/kernel/net/request-ids';
import type { Failure } from '@/kernel/net/result';
import { landRow } from './land-row';
import { isFinal, type Outcome, outcomeOf, type Turn } from './row-turn';
import type { ServerListRow, SyncedListOptions } from './synced-options';
import { type SyncedRow, wordsOf } from './synced-row';

/**
 * Hands a draft to the workspace, and resolves to its id there as well. Without an answer the same words go out again
 * under the same id of the request: the workspace may know it, and give its first answer.
 */
export async function postDraft<Row extends SyncedRow, ServerRow extends ServerListRow>(
  { id, isMine, change, changeAll }: Turn<Row>,
  list: SyncedListOptions<Row, ServerRow>,
): Promise<{ outcome: Outcome; landedId?: string }> {
  const fresh = createRequestId();
  let out = null as Row | null;
  let isAgain = false;
  await change((draft) => {
    isAgain = draft.sent !== undefined;
    // A to-do is open there at first, whatever it is here.
    const words = { ...wordsOf(draft), done: draft.done && false };
    const sent = [{ ...words, request: fresh }];
    out = { ...draft, ...(!isAgain && { sent }), sentAt: Date.now() };
    return [out];
  });
  if (!out?.sent?.[0] || !isMine()) return { outcome: 'waiting' };
  const { request, ...words } = out.sent[0];
  const sent = { ...out, ...words, sent: undefined };
  const answer = await list.post(sent, request);
  if (!answer.ok) {
    // Who is turned away for now hears nothing of the first time.
    const isTold = !isUnheard(answer.failure) && (!isAgain || isFinal(answer.failure));
    if (isTold) {
      await change((row) => (row.gone ? [] : [{ ...row, sent: undefined, heard: request }]));
    } else if (!isCutOff(answer.failure)) {
      // Under the same id the workspace might only say the same again.
      const again = createRequestId();
      await change((row) => [
        { ...row, sent: row.sent?.map((words) => ({ ...words, request: again })) },
      ]);
    }
    return { outcome: outcomeOf(answer) };
  }
  const made = list.rowOf(answer.value, sent);
  await changeAll((rows) => {
    const draft = rows.find((row) => row.id === id);
    const taken = { ...wordsOf(made), request };
    return draft ? landRow(rows, { ...list, draft, made, taken, isUnsure: isAgain }) : null;
  });
  return { outcome: 'taken', landedId: made.id };
}

/** The workspace may have acted all the same. */
function isUnheard(failure: Failure): boolean {
  return isCutOff(failure) || failure.status >= 500;
}

/** The workspace may have answered, and nobody has heard it. */
function isCutOff({ status, reason }: Failure): boolean {
  return reason === 'unreadable' || [0, 408, 502, 504].includes(status);
}
