import { type Board, FLAG, goalsOf, type Turn } from './rules';

/** With no attack to make, it rather turns a piece over than walks. */
const FLIP_SHARE = 0.6;

/** What the phone does as blue; null when it can do nothing. */
export function chooseTurn(board: Board, random: () => number): Turn | null {
  const walks = board.flatMap((piece, from) =>
    piece?.side === 'blue' ? goalsOf(board, from).map((to) => ({ from, to })) : [],
  );
  const attacks = walks.filter(({ to }) => board[to]);
  const flips = board.flatMap((piece, flip) => (piece && !piece.revealed ? [{ flip }] : []));
  const pick = <T>(turns: readonly T[]) => turns[Math.floor(random() * turns.length)] ?? null;

  if (attacks.length > 0) {
    const prizeOf = ({ to }: { to: number }) => {
      const rank = board[to]?.rank ?? 0;
      return rank === FLAG ? Number.POSITIVE_INFINITY : rank;
    };
    return attacks.reduce((best, turn) => (prizeOf(turn) > prizeOf(best) ? turn : best));
  }
  if (flips.length > 0 && (walks.length === 0 || random() < FLIP_SHARE)) return pick(flips);
  return pick(walks);
}
