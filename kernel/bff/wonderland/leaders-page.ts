/*
 * Turns an answer of the leaderboard call into a checked page, or into null. `readPage` judges the
 * page as a whole and passes its rows on; `readLeader` then judges a single row, so a bad row
 * costs that row and not the page, as long as one good row is left.
 */
import { rejectText } from '@/kernel/i18n/display-copy';
import { firstOf, numberOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { readPage, shownTextOf } from './page-rules';

/** A creator on the leaderboard. */
export interface WonderLeader {
  id: string;
  /** From 1 to 20; no two have the same. */
  rank: number;
  handle: string;
  initial: string;
  avatarColors: [string, string];
  earnings: number;
}

export interface WonderBoardPage {
  /** In the server's order, never none. */
  leaders: WonderLeader[];
  /**
   * How many rows were kept, not what the server counted: with eight rows sent and five dropped it
   * is 3.
   */
  count: number;
  fetchedAt: string | null;
}

export function readBoardPage(body: unknown): WonderBoardPage | null {
  const page = readPage(body, {
    lists: ['leaders'],
    refused: ['rank'],
    read: readLeader,
    unique: 'rank',
  });
  return page && { leaders: page.rows, count: page.rows.length, fetchedAt: page.fetchedAt };
}

function readLeader(row: JsonRecord): WonderLeader | null {
  const id = shownTextOf(row, 'id', 128);
  const rank = numberOf(row, 'rank', { min: 1, max: 20, whole: true, fromText: true });
  const handle = shownTextOf(row, ['handle', 'username'], 64);
  const initial = shownTextOf(row, 'initial', 4);
  const earnings = numberOf(row, 'earnings', { min: 0, fromText: true });
  const avatarColors = readColors(firstOf(row, ['avatar_colors', 'avatarColors']));
  // Ranks begin at 1, so a falsy rank can only be a missing one. Earnings may be 0, which is why
  // they are compared with null.
  if (!id || !rank || !handle || !initial || earnings === null || !avatarColors) return null;
  return { id, rank, handle, initial, avatarColors, earnings };
}

/**
 * Keeps the order of the pair. One blank colour, as in `['#fff', ' ']`, gives null and so drops
 * the leader.
 */
function readColors(value: unknown): [string, string] | null {
  if (!Array.isArray(value) || value.length !== 2) return null;
  const [from, to] = value.map((color) => rejectText(color, 32));
  return from && to ? [from, to] : null;
}
