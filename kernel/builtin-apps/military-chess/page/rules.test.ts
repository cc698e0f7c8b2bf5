/*
 * Checks the rules, the phone's choice of a turn and the reading of stored games, without a page.
 * Most boards are set up by hand with a few pieces on numbered fields, counted row by row with
 * four to a row, so the neighbours of field 5 are 1, 4, 6 and 9. Chance is replaced by a fixed
 * number where the phone chooses, which makes its turns predictable.
 */
import { chooseTurn } from './computer-move';
import {
  BOMB,
  type Board,
  dealPieces,
  FIELDS,
  FLAG,
  goalsOf,
  judgeStuck,
  MINE,
  type Piece,
  play,
} from './rules';
import { readGame } from './stored-game';

const piece = (side: Piece['side'], rank: number, revealed = true): Piece => ({
  side,
  rank,
  revealed,
});
const red = (rank: number) => piece('red', rank);
const blue = (rank: number) => piece('blue', rank);
/**
 * Put on a board to keep the game open, since a side isn't judged beaten while a piece is still
 * covered.
 */
const covered = piece('blue', 3, false);

/**
 * Fields that aren't named are empty, so a test lists just the pieces that matter.
 */
function boardOf(pieces: Record<number, Piece>): Board {
  return Array.from({ length: FIELDS }, (_, at) => pieces[at] ?? null);
}

test('a new game has two whole sides, face down', () => {
  const board = dealPieces(Math.random);
  expect(board).toHaveLength(FIELDS);
  // Each pair of side and rank occurs once, so a piece dealt twice would make the set smaller.
  expect(new Set(board.map((dealt) => `${dealt?.side} ${dealt?.rank}`)).size).toBe(FIELDS);
  expect(board.some((dealt) => dealt?.revealed)).toBe(false);
});

// The last column is what remains on the attacked field. The attacker's own field is empty
// afterwards in each case.
test.each([
  ['a stronger piece takes the field', red(5), blue(4), red(5)],
  ['a weaker one is lost', red(4), blue(5), blue(5)],
  ['equals are both lost', red(4), blue(4), null],
  ['a bomb takes both away', red(BOMB), blue(9), null],
  ['so does being attacked', red(9), blue(BOMB), null],
  ['a bomb clears a mine and itself', red(BOMB), blue(MINE), null],
  ['an engineer clears a mine', red(1), blue(MINE), red(1)],
  ['a commander falls on a mine', red(9), blue(MINE), blue(MINE)],
  ['a bomb takes the flag', red(BOMB), blue(FLAG), red(BOMB)],
])('%s', (_, attacker, target, left) => {
  const { board, outcome } = play(boardOf({ 5: attacker, 6: target, 20: covered }), {
    from: 5,
    to: 6,
  });
  expect([board[5], board[6]]).toEqual([null, left]);
  expect(outcome).toEqual(target.rank === FLAG ? { winner: 'red', reason: 'flagCaptured' } : null);
});

test('a piece goes one field, not round the edge, not onto its own and not onto covered ones', () => {
  // Field 7 ends the second row. Field 8 is next in number but begins the third row, so it is no
  // neighbour; 6 holds an own piece and 11 a covered one, which leaves 3.
  expect(goalsOf(boardOf({ 7: red(9), 6: red(8), 11: covered, 3: blue(2) }), 7)).toEqual([3]);
  expect(goalsOf(boardOf({ 7: red(MINE) }), 7)).toEqual([]);
});

test.each([
  ['nobody can fight', { 0: red(MINE), 1: blue(FLAG) }, { winner: null }],
  ['red alone can fight', { 0: red(2), 9: blue(FLAG) }, { winner: 'red', reason: 'redClear' }],
  ['blue alone can fight', { 0: red(FLAG), 9: blue(2) }, { winner: 'blue', reason: 'blueClear' }],
  ['both can', { 0: red(2), 9: blue(2) }, null],
  ['a piece is still covered', { 0: red(MINE), 9: covered }, null],
])('when the last turn leaves %s', (_, pieces, outcome) => {
  // Turning over this last covered piece lets the game be judged. Being a mine, it can't fight and
  // so doesn't tip the result.
  const last = piece('red', MINE, false);
  expect(play(boardOf({ ...pieces, 23: last }), { flip: 23 }).outcome).toEqual(outcome);
});

test('a side that is shut in loses', () => {
  // Red's 2 sits in the corner between its own mine and flag, neither of which can move.
  const board = boardOf({ 0: red(2), 1: red(MINE), 4: red(FLAG), 23: blue(5) });
  expect(judgeStuck(board, 'red')).toEqual({ winner: 'blue', reason: 'redNoMoves' });
  expect(judgeStuck(board, 'blue')).toBeNull();
});

test('the phone goes for the flag, then for the highest rank, then turns pieces over', () => {
  const prey = { 5: blue(1), 1: red(7), 4: red(MINE), 22: covered };
  expect(chooseTurn(boardOf({ ...prey, 9: red(FLAG) }), () => 0)).toEqual({ from: 5, to: 9 });
  expect(chooseTurn(boardOf(prey), () => 0)).toEqual({ from: 5, to: 4 });
  expect(chooseTurn(boardOf({ 5: blue(1), 22: covered }), () => 0.59)).toEqual({ flip: 22 });
  // 0.6 is no longer below the share for turning over, so the phone walks. The same number then
  // picks among four walks: 0.6 times 4, rounded down, is 2, the third goal. The expected field 4
  // thus depends on the order in which `goalsOf` lists the neighbours.
  expect(chooseTurn(boardOf({ 5: blue(1), 22: covered }), () => 0.6)).toEqual({ from: 5, to: 4 });
  expect(chooseTurn(boardOf({ 5: blue(MINE) }), () => 0)).toBeNull();
});

test('only a whole game is taken up again', () => {
  const game = { board: dealPieces(Math.random), turn: 'blue', againstPhone: false };
  // The round trip through JSON stands for storing and reading back.
  expect(readGame(JSON.parse(JSON.stringify(game)))).toEqual(game);
  for (const broken of [null, {}, { ...game, turn: 'x' }, { ...game, board: [{ rank: 77 }] }]) {
    expect(readGame(broken)).toBeNull();
  }
});
