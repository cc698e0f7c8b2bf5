export type Side = 'red' | 'blue';

export interface Piece {
  /** Each kind of piece has its own. */
  readonly rank: number;
  readonly side: Side;
  readonly revealed: boolean;
}

export type Board = readonly (Piece | null)[];

export type Turn = { readonly flip: number } | { readonly from: number; readonly to: number };

export type EndReason =
  'flagCaptured' | 'redClear' | 'blueClear' | 'redNoMoves' | 'blueNoMoves' | 'surrendered';

/** Without a winner it is a draw. */
export type Outcome =
  { readonly winner: Side; readonly reason: EndReason } | { readonly winner: null };

const COLUMNS = 4;
export const FIELDS = 24;

export const FLAG = -1;
export const BOMB = 0;
const ENGINEER = 1;
export const MINE = 99;
/** One of each on either side. */
export const RANKS: readonly number[] = [9, 8, 7, 6, 5, 4, 3, 2, ENGINEER, BOMB, MINE, FLAG];

export const otherSide = (side: Side): Side => (side === 'red' ? 'blue' : 'red');

const canWalk = ({ rank }: Piece) => rank !== MINE && rank !== FLAG;

/** All pieces, face down and in no order. */
export function dealPieces(random: () => number): Board {
  const pieces = RANKS.flatMap((rank): Piece[] => [
    { rank, side: 'red', revealed: false },
    { rank, side: 'blue', revealed: false },
  ]);
  const dealt: Piece[] = [];
  while (pieces.length > 0) {
    dealt.push(...pieces.splice(Math.floor(random() * pieces.length), 1));
  }
  return dealt;
}

/** Above, below, left and right. */
function neighboursOf(at: number): number[] {
  const column = at % COLUMNS;
  return [
    at - COLUMNS,
    at + COLUMNS,
    ...(column > 0 ? [at - 1] : []),
    ...(column < COLUMNS - 1 ? [at + 1] : []),
  ].filter((field) => field >= 0 && field < FIELDS);
}

/** The fields that the piece may walk to or attack. */
export function goalsOf(board: Board, from: number): number[] {
  const piece = board[from];
  if (!piece?.revealed || !canWalk(piece)) return [];
  return neighboursOf(from).filter((to) => {
    const target = board[to];
    return !target || (target.revealed && target.side !== piece.side);
  });
}

export function isSelectable(piece: Piece | null | undefined, side: Side): boolean {
  return !!piece?.revealed && piece.side === side && canWalk(piece);
}

/** The board after a turn that the rules allow, and the end of the game when the turn has brought it. */
export function play(board: Board, turn: Turn): { board: Board; outcome: Outcome | null } {
  const next = [...board];
  if ('flip' in turn) {
    const piece = board[turn.flip];
    if (piece) next[turn.flip] = { ...piece, revealed: true };
    return { board: next, outcome: judge(next) };
  }
  const { from, to } = turn;
  const attacker = board[from] ?? null;
  const target = board[to] ?? null;
  next[from] = null;
  next[to] = attacker && target ? winnerOf(attacker, target) : attacker;
  const outcome: Outcome | null =
    attacker && target?.rank === FLAG
      ? { winner: attacker.side, reason: 'flagCaptured' }
      : judge(next);
  return { board: next, outcome };
}

/** The piece that is left on the field. */
function winnerOf(attacker: Piece, target: Piece): Piece | null {
  if (target.rank === FLAG) return attacker;
  if (attacker.rank === BOMB || target.rank === BOMB) return null;
  if (target.rank === MINE) return attacker.rank === ENGINEER ? attacker : target;
  if (attacker.rank === target.rank) return null;
  return attacker.rank > target.rank ? attacker : target;
}

/** Who has won, if anyone. While a piece is still face down, nobody can know whose it is. */
function judge(board: Board): Outcome | null {
  if (board.some((piece) => piece && !piece.revealed)) return null;
  const fights = (side: Side) => board.some((piece) => isSelectable(piece, side));
  if (fights('red')) return fights('blue') ? null : { winner: 'red', reason: 'redClear' };
  return fights('blue') ? { winner: 'blue', reason: 'blueClear' } : { winner: null };
}

/** Who is to move and can neither walk nor turn a piece over has lost. */
export function judgeStuck(board: Board, side: Side): Outcome | null {
  const canPlay = board.some(
    (piece, at) => piece && (!piece.revealed || (piece.side === side && goalsOf(board, at).length)),
  );
  if (canPlay) return null;
  return { winner: otherSide(side), reason: side === 'red' ? 'redNoMoves' : 'blueNoMoves' };
}
