import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';

/** The most rows that a history holds. */
export const ASSISTANT_HISTORY_MAX = 400;

/** Ids that were made on the device name their time. */
const TIMED_ID = /^[ua]-(\d+)$/;

/** In milliseconds; null for a line of unknown time. */
export function lineRecency({ at, id }: Pick<AssistantLine, 'at' | 'id'>): number | null {
  return asPast(at) ?? asPast(Number(TIMED_ID.exec(id)?.[1]));
}

/** The newest first; rows of unknown time are spread evenly among the others. A cap of 0 keeps all. */
export function orderHistoryRows<Row extends { line: Pick<AssistantLine, 'at' | 'id'> }>(
  rows: readonly Row[],
  cap: number,
): Row[] {
  const known = rows.flatMap((row) => {
    const time = lineRecency(row.line);
    return time === null ? [] : [{ row, time }];
  });
  const timed = known.sort((a, b) => b.time - a.time).map(({ row }) => row);
  const untimed = rows.filter(({ line }) => lineRecency(line) === null).reverse();
  const ordered = spread(timed, untimed);
  return cap > 0 ? ordered.slice(0, Math.floor(cap)) : ordered;
}

/** Each list keeps its order. */
function spread<Row>(timed: readonly Row[], untimed: readonly Row[]): Row[] {
  const merged: Row[] = [];
  let next = 0;
  for (const [at, row] of untimed.entries()) {
    // The place of each row within its own list, as a part of the whole, decides.
    while (next < timed.length && (2 * next + 1) * untimed.length <= (2 * at + 1) * timed.length) {
      merged.push(timed[next] as Row);
      next += 1;
    }
    merged.push(row);
  }
  return [...merged, ...timed.slice(next)];
}

function asPast(time: number | undefined): number | null {
  return time !== undefined && Number.isFinite(time) && time > 0 ? time : null;
}
