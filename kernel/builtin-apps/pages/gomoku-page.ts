import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { GOMOKU_PLAYER_SCRIPT } from './gomoku-player-script';

const SIZE = 15;
const STARS = [3, 7, 11];

/** Five in a row, against the phone or for two. Each of the two games is kept. */
export const generateBoardGameSandboxHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  const { title, badge, subtitle, ...texts } = all.gomoku;

  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge, title, subtitle })}
<div class="segments">
  <button data-mode="device" data-gt-slot="nav.tab" data-gt-nth="0">${escapeXml(texts.againstDevice)}</button>
  <button data-mode="two" data-gt-slot="nav.tab" data-gt-nth="1">${escapeXml(texts.twoPlayers)}</button>
</div>
<p id="status" role="status" data-gt-slot="status"></p>
<section id="board" aria-label="${escapeXml(texts.boardLabel)}" dir="ltr">${drawLines()}</section>
<div class="actions">
  <button id="back" class="button">${pageIcon('undo')} ${escapeXml(texts.takeBack)}</button>
  <button id="restart" class="button primary">${pageIcon('refresh')} ${escapeXml(common.restart)}</button>
</div>
${devFooter(setting)}`,
    data: { ...texts, restart: common.restart, size: SIZE },
    script: `${GOMOKU_PLAYER_SCRIPT}${SCRIPT}`,
  });
};

/** From the middle of the first field to the middle of the last. */
function drawLines(): string {
  const ends = `0.5 ${SIZE - 0.5}`.split(' ');
  const lines = Array.from({ length: SIZE }, (_, at) => {
    const middle = at + 0.5;
    return `M${ends[0]} ${middle}H${ends[1]}M${middle} ${ends[0]}V${ends[1]}`;
  });
  const stars = STARS.flatMap((x) =>
    STARS.map((y) => `<circle cx="${x + 0.5}" cy="${y + 0.5}" r="0.11"/>`),
  );
  return `<svg aria-hidden="true" viewBox="0 0 ${SIZE} ${SIZE}"><path d="${lines.join('')}"/>${stars.join('')}</svg>`;
}

const STYLE = `
#status { min-height: 24px; text-align: center; font-weight: 700; }
#status.over { color: var(--accent-ink); font-size: 20px; }
#board { position: relative; display: grid; grid-template-columns: repeat(${SIZE}, 1fr); aspect-ratio: 1; margin: 0 -8px; padding: 4px; border-radius: 16px; background: #E3BC83; touch-action: manipulation; }
:root[data-look='dark'] #board { background: #C79C62; }
@media (prefers-color-scheme: dark) { :root:not([data-look]) #board { background: #C79C62; } }
#board svg { position: absolute; inset: 4px; width: calc(100% - 8px); height: calc(100% - 8px); fill: #4A3315; }
#board path { fill: none; stroke: #4A3315; stroke-width: 0.035; opacity: 0.75; }
#board button { position: relative; aspect-ratio: 1; min-width: 0; padding: 0; border: 0; background: none; opacity: 1; }
#board button::before { content: ''; position: absolute; inset: 5%; border-radius: 50%; }
#board .black::before { background: radial-gradient(circle at 34% 28%, #6B7080, #14161C 62%); box-shadow: 0 1px 3px rgb(0 0 0 / 0.5); }
#board .white::before { background: radial-gradient(circle at 34% 28%, #FFFFFF, #D5D8E0 75%); box-shadow: 0 1px 3px rgb(0 0 0 / 0.5); }
#board .last::after { content: ''; position: absolute; inset: 38%; border-radius: 50%; background: #E5484D; }
#board .won::before { outline: 3px solid #E5484D; outline-offset: -1px; }
`;

const SCRIPT = `
const STORE = 'orvanta_gomoku_';
const FIELDS = PAGE.size * PAGE.size;
const stored = readStored(STORE) || {};
const readMoves = (moves) =>
  Array.isArray(moves) && new Set(moves).size === moves.length &&
  moves.every((at) => Number.isInteger(at) && at >= 0 && at < FIELDS) ? moves : [];
const games = { device: readMoves(stored.device), two: readMoves(stored.two) };
let mode = stored.mode === 'two' ? 'two' : 'device';
let thinking = 0;

const board = find('#board');
const fields = Array.from({ length: FIELDS }, (_, at) => {
  const field = document.createElement('button');
  field.dataset.at = at;
  field.dataset.gtSlot = 'option';
  field.dataset.gtNth = at;
  board.append(field);
  return field;
});

const isOver = () => games[mode].length === FIELDS || winningLine(toStones(games[mode])) !== null;
const isDevicesTurn = () => mode === 'device' && games.device.length % 2 === 1 && !isOver();

function draw() {
  const moves = games[mode];
  const stones = toStones(moves);
  const line = winningLine(stones) || [];
  fields.forEach((field, at) => {
    const color = ['', 'black', 'white'][stones[at]];
    field.className = color + (at === moves[moves.length - 1] ? ' last' : '') + (line.includes(at) ? ' won' : '');
    const place = String.fromCharCode(65 + (at % PAGE.size)) + (PAGE.size - Math.floor(at / PAGE.size));
    field.setAttribute('aria-label', place + (color && (color === 'black' ? ' ●' : ' ○')));
  });
  findAll('[data-mode]').forEach((tab) => tab.setAttribute('aria-pressed', String(tab.dataset.mode === mode)));
  find('#status').textContent = sayState(moves, line);
  find('#status').className = isOver() ? 'over' : '';
  find('#back').disabled = find('#restart').disabled = moves.length === 0;
}

function sayState(moves, line) {
  const blackPlayed = moves.length % 2 === 1;
  if (line.length > 0) {
    return mode === 'device' ? (blackPlayed ? PAGE.youWon : PAGE.deviceWon) : blackPlayed ? PAGE.blackWon : PAGE.whiteWon;
  }
  if (moves.length === FIELDS) return PAGE.draw;
  return mode === 'device' ? (blackPlayed ? PAGE.deviceTurn : PAGE.yourTurn) : blackPlayed ? PAGE.whiteTurn : PAGE.blackTurn;
}

function change(moves) {
  games[mode] = moves;
  clearTimeout(thinking);
  writeStored(STORE, { ...games, mode });
  draw();
  // The stone that was just set has to be seen first.
  if (isDevicesTurn()) thinking = setTimeout(() => play(chooseField(toStones(games.device), 2)), 350);
}

function play(at) {
  change([...games[mode], at]);
  haptic(isOver() ? 'success' : 'light');
  if (isOver()) sendEvent('gomoku_finished', undefined, { moves: games[mode].length });
}

board.addEventListener('click', ({ target }) => {
  const { at } = target.dataset;
  if (at !== undefined && !games[mode].includes(Number(at)) && !isOver() && !isDevicesTurn()) play(Number(at));
});

findAll('[data-mode]').forEach((tab) => tab.addEventListener('click', () => {
  mode = tab.dataset.mode;
  change(games[mode]);
}));

// Against the phone, back to where it is the person's turn again.
find('#back').addEventListener('click', () => {
  const moves = games[mode];
  change(moves.slice(0, mode === 'device' && moves.length % 2 === 0 ? -2 : -1));
});

find('#restart').addEventListener('click', async () => {
  if (isOver() || (await askFirst(PAGE.askRestart, PAGE.restart))) change([]);
});

change(games[mode]);
sendReady({ requestId: 'gomoku-ready' });
`;
