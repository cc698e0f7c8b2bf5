/*
 * Runs the game on the page: it takes up a stored game or deals a new one, then waits for taps. A
 * turn from the player or the phone goes through `take`, which applies the rules, and on to
 * `show`, which replaces the state, stores it, draws it and sets the timer for the phone's reply.
 * The variables below are the whole state, and `draw` reads from them alone, so they must be set
 * before it is called.
 */
import { createBoard } from './board';
import { chooseTurn } from './computer-move';
import type { GameSetting } from './game-setting';
import {
  dealPieces,
  goalsOf,
  isSelectable,
  judgeStuck,
  type Outcome,
  otherSide,
  play,
  type Turn,
} from './rules';
import { type Game, readGame } from './stored-game';

// These are defined by the page around this script.
declare const GAME: GameSetting;
declare function readStored(prefix: string): unknown;
declare function writeStored(prefix: string, value: unknown): void;

const KEPT_AS = 'military_chess_';
const THINKING_MS = 500;

const { texts } = GAME;
const find = (selector: string) => document.querySelector(selector) as HTMLElement;
const newGame = (againstPhone: boolean): Game => ({
  board: dealPieces(Math.random),
  turn: 'red',
  againstPhone,
});

/**
 * Stored data may be absent or broken; `readGame` then gives null and a new game against the phone
 * begins.
 */
let game = readGame(readStored(KEPT_AS)) ?? newGame(true);
let outcome: Outcome | null = null;
let selected: number | null = null;
let last: number[] = [];
let thinking: ReturnType<typeof setTimeout> | undefined;

const drawBoard = createBoard(find('#board'), GAME, tap);

function draw(): void {
  drawBoard({ board: game.board, selected, last });
  const count = (side: string) => game.board.filter((piece) => piece?.side === side).length;
  find('#red').textContent = String(count('red'));
  find('#blue').textContent = String(count('blue'));
  find('#mode').textContent = game.againstPhone ? texts.modeAi : texts.modePvp;
  find('#status').textContent = outcome ? sayOutcome(outcome) : sayTurn();
  find('#status').className = outcome ? 'over' : '';
  // A draw has no winner, so the class is empty and the dot falls back to its neutral colour.
  find('#side').className = (outcome ? outcome.winner : game.turn) ?? '';
}

function sayTurn(): string {
  if (game.turn === 'red') return game.againstPhone ? texts.turnRedYou : texts.turnRed;
  return game.againstPhone ? texts.turnBlueAi : texts.turnBlue;
}

function sayOutcome(end: Outcome): string {
  if (!end.winner) return texts.draw;
  return `${end.winner === 'red' ? texts.redVictory : texts.blueVictory} ${texts[end.reason]}`;
}

/**
 * Shows a new state of the game. A move that the phone was still thinking about is dropped, since it belongs to the old
 * one.
 */
function show(next: Game, end: Outcome | null = null): void {
  clearTimeout(thinking);
  game = next;
  outcome = end;
  selected = null;
  // A finished game is removed from storage, so that the next visit begins a new one.
  writeStored(KEPT_AS, end ? null : game);
  draw();
  // This also covers a stored game that was left on the phone's turn: the phone answers soon after
  // the page opens.
  if (!end && game.againstPhone && game.turn === 'blue') {
    thinking = setTimeout(answer, THINKING_MS);
  }
}

function take(turn: Turn): void {
  const { board, outcome: end } = play(game.board, turn);
  const next = otherSide(game.turn);
  // Must be set before `show`, which draws the highlights.
  last = 'flip' in turn ? [turn.flip] : [turn.from, turn.to];
  // An end found by the turn itself goes first. Otherwise the side now to move is checked, since
  // it may have nothing left to do.
  show({ ...game, board, turn: next }, end ?? judgeStuck(board, next));
}

function answer(): void {
  const turn = chooseTurn(game.board, Math.random);
  if (turn) take(turn);
}

function tap(at: number): void {
  if (outcome || (game.againstPhone && game.turn === 'blue')) return;
  const piece = game.board[at];
  // A covered piece is turned over even while another is selected. Next comes a move to a goal of
  // the selected piece; a tap elsewhere selects, or clears the selection if it hits the same piece
  // or one that can't be chosen.
  if (piece && !piece.revealed) take({ flip: at });
  else if (selected !== null && goalsOf(game.board, selected).includes(at)) {
    take({ from: selected, to: at });
  } else {
    selected = at !== selected && isSelectable(piece, game.turn) ? at : null;
    draw();
  }
}

function restart(againstPhone: boolean): void {
  // The old fields would otherwise stay highlighted on the newly dealt board.
  last = [];
  show(newGame(againstPhone));
}

find('#restart').addEventListener('click', () => restart(game.againstPhone));
find('#mode').addEventListener('click', () => restart(!game.againstPhone));
find('#surrender').addEventListener('click', () => {
  if (outcome) return;
  // Against the phone, only the player can give up, even while it is the phone's turn.
  const loser = game.againstPhone ? 'red' : game.turn;
  // Passing the present game keeps its board in view, and `show` drops a reply the phone was still
  // preparing.
  show(game, { winner: otherSide(loser), reason: 'surrendered' });
});

show(game);
