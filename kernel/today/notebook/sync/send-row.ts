import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { createRequestId } from '@/kernel/net/request-ids';
import { inOneTab } from '@/kernel/platform/one-tab';
import { msSince } from '@/kernel/signals/elapsed';
import { createKeyedSingleFlight } from '@/kernel/signals/single-flight';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';
import { joinRow } from './join-row';
import { postDraft } from './post-draft';
import { createTurn, isFinal, type Outcome, outcomeOf, type Turn } from './row-turn';
import type { ServerListRow, SyncedListOptions } from './synced-options';
import {
  asNewRow,
  asTold,
  idsOf,
  type SyncedRow,
  type Way,
  waysToSend,
  wordsOf,
} from './synced-row';

interface SendingOptions<Row extends SyncedRow, ServerRow extends ServerListRow> {
  list: SyncedListOptions<Row, ServerRow>;
  /** Reads the workspace afresh, and updates the device. Null when that failed. */
  read(): Promise<WorkspacePage<ServerRow> | null>;
  /** Does so unless a read has succeeded that began at that time or later. */
  isReadSince(time: number): Promise<boolean>;
  /** Something waits to be sent again. */
  onWaiting(): void;
}

/** A request may still reach the workspace so long after it was sent, and would undo what follows it. */
const LATE_MS = 5000;

/**
 * Tells the workspace of one row. What goes out is noted in the row before, and what came of it afterwards, even if the
 * sign-in has expired meanwhile.
 */
export function createSending<Row extends SyncedRow, ServerRow extends ServerListRow>({
  list,
  read,
  isReadSince,
  onWaiting,
}: SendingOptions<Row, ServerRow>) {
  const ways: Record<Way, (turn: Turn<Row>) => Promise<Outcome>> = { post, reword, tick, remove };

  /** All tabs have the same rows. Each row has its turn in one of them. */
  const send = createKeyedSingleFlight((id: string) =>
    inOneTab(`today.${id}`, async () => {
      const turn = createTurn(id, list.rows);
      await pause(LATE_MS - msSince((await find(id))?.sentAt ?? 0));
      const row = await find(id);
      let outcome: Outcome = 'taken';
      for (const way of row ? waysToSend(row) : []) {
        const told = turn.isMine() ? await ways[way](turn) : 'waiting';
        if (told === 'waiting') return told;
        if (told === 'refused') outcome = told;
      }
      return outcome;
    }),
  );

  async function find(id: string): Promise<Row | undefined> {
    return (await list.rows.load()).find((row) => row.id === id);
  }

  async function post(turn: Turn<Row>): Promise<Outcome> {
    const { sent, sentAt = 0 } = (await find(turn.id)) ?? {};
    if (sent) {
      // It may have arrived without an answer. Then a read knows it by now, and it is changed or deleted there.
      if (!(await isReadSince(sentAt + LATE_MS))) return 'waiting';
      const draft = await find(turn.id);
      if (draft?.gone) await turn.change(() => []);
      if (!draft || draft.gone) {
        onWaiting();
        return 'taken';
      }
    }
    const { outcome, landedId } = await postDraft(turn, list);
    if (landedId === undefined) return outcome;
    list.onLanded?.(turn.id, landedId);
    // It may have been changed or deleted while it was on its way.
    void sendNow(landedId);
    await followApart(turn.id);
    return outcome;
  }

  /** Title, text and kind go out together. Another device may have changed one of them, so they are read first. */
  async function reword(turn: Turn<Row>): Promise<Outcome> {
    const { id, isMine, change } = turn;
    const page = await read();
    if (!page || !isMine()) return 'waiting';
    const there = page.rows.find((one) => one.id === id);
    const isUnlisted = page.complete && !page.onPage.has(id);
    const [request, newId] = [createRequestId(), list.newDraftId()];
    let out = null as { row: Row; text: string | null } | null;
    await change((held) => {
      out = null;
      if (held.gone) return [held];
      const theirs = there && list.rowOf(there, { ...held, ...held.told });
      const [row = held, ...apart] = theirs ? joinRow(held, theirs, { ...list, newId }) : [held];
      // The workspace would take the beginning of a long text for all of it.
      const ownText = row.isCut && !isUnlisted ? null : row.body;
      const text = theirs?.body === row.body ? (there?.text ?? ownText) : ownText;
      out = waysToSend(row).includes('reword') ? { row, text } : null;
      const isSent = out && text !== null;
      const sent = isSent ? [...(row.sent ?? []), { ...wordsOf(row), request }] : row.sent;
      return [{ ...row, sent, ...(isSent && { sentAt: Date.now() }) }, ...apart];
    });
    await followApart(newId);
    if (!out) return 'taken';
    const { row, text } = out;
    if (!isMine()) return 'waiting';
    const answer = text === null ? null : await list.reword(row, text);
    if (answer?.ok) {
      const { title, body, kind } = row;
      await change((now) => [asTold(now, { ...(now.told ?? now), title, body, kind }, request)]);
      return 'taken';
    }
    if (answer && !isFinal(answer.failure)) return 'waiting';
    return answer?.failure.status === 404 && !there ? revive(turn, newId) : keepRefused(turn);
  }

  /** A text that has become a row of its own goes out later. */
  async function followApart(id: string): Promise<void> {
    if (await find(id)) onWaiting();
  }

  /** Deleted on another device, and written on here: it goes out as a new one. */
  async function revive({ id, change }: Turn<Row>, newId: string): Promise<Outcome> {
    await change((row) => (row.gone ? [] : [{ ...asNewRow(row, newId), formerIds: idsOf(row) }]));
    list.onLanded?.(id, newId);
    onWaiting();
    return 'waiting';
  }

  /** The words stay here as they were typed. The user hears of it once. */
  async function keepRefused({ change }: Turn<Row>): Promise<Outcome> {
    let isKnown = false;
    await change((row) => {
      isKnown = row.isRefused === true;
      return [{ ...row, sent: undefined, sentAt: undefined, isRefused: true }];
    });
    if (!isKnown) showToast(textsNow(TODAY_TEXTS).today.toastWroteDevice, { type: 'warning' });
    return 'refused';
  }

  async function tick({ change, isMine }: Turn<Row>): Promise<Outcome> {
    const request = createRequestId();
    let out = null as Row | null;
    await change((row) => {
      out = row;
      // Until the answer comes, nobody knows what stands there.
      const told = { ...wordsOf(row.told ?? row), done: undefined };
      return [{ ...row, told, sentAt: Date.now() }];
    });
    if (!out || !list.tick || !isMine()) return 'waiting';
    const { done } = out;
    const outcome = outcomeOf(await list.tick(out));
    if (outcome === 'waiting') return outcome;
    await change((now) => [asTold(now, { ...(now.told ?? now), done }, request)]);
    return outcome;
  }

  async function remove({ id, change }: Turn<Row>): Promise<Outcome> {
    const outcome = outcomeOf(await list.remove(id));
    if (outcome !== 'waiting') await change((row) => [{ ...row, gone: 'everywhere' }]);
    return outcome;
  }

  /** What was not taken follows later. A draft may be there already, and waits until the workspace has been read. */
  async function sendNow(id: string): Promise<Outcome> {
    const outcome = isLocalWorkspaceDraftId(id) ? 'waiting' : await send(id, true);
    if (outcome === 'waiting') onWaiting();
    return outcome;
  }

  return { send, sendNow };
}

async function pause(ms: number): Promise<void> {
  if (ms > 0) await new Promise((resolve) => setTimeout(resolve, ms));
}
