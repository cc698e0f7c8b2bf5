/*
 * Turns an untyped stored value back into a game, or into null when the board's length, one of its
 * fields or the side to move fails its check.
 */
import { type Board, FIELDS, type Piece, RANKS, type Side } from './rules';

export interface Game {
  readonly board: Board;
  readonly turn: Side;
  readonly againstPhone: boolean;
}

/** What the page's storage holds, or null when that is no game. */
export function readGame(stored: unknown): Game | null {
  const { board, turn, againstPhone } = (stored ?? {}) as Partial<Game>;
  const isSound = Array.isArray(board) && board.length === FIELDS && board.every(isField);
  if (!isSound || !isSide(turn)) return null;
  // Only an explicit false counts, so a stored game without the flag is read as one against the
  // phone.
  return { board, turn, againstPhone: againstPhone !== false };
}

function isField(field: unknown): boolean {
  if (field === null) return true;
  const { rank, side, revealed } = (field ?? {}) as Partial<Piece>;
  return RANKS.includes(rank ?? Number.NaN) && isSide(side) && typeof revealed === 'boolean';
}

function isSide(side: unknown): side is Side {
  return side === 'red' || side === 'blue';
}
