/** Slides the sixteen numbers of a board, in reading order: alike ones that meet become one. */
export const SLIDE_SCRIPT = `
/** Where each line begins and how it goes on, seen from the edge that the tiles move to. */
const LINES = { left: [0, 4, 1], right: [3, 4, -1], up: [0, 1, 4], down: [12, 1, -4] };

/** Null when nothing can move that way. */
function slide(board, direction) {
  const [start, nextLine, nextCell] = LINES[direction];
  const next = board.slice();
  const merged = [];
  let gained = 0;
  for (let line = 0; line < 4; line += 1) {
    const places = [0, 1, 2, 3].map((cell) => start + line * nextLine + cell * nextCell);
    const tiles = places.map((place) => board[place]).filter(Boolean);
    for (const place of places) {
      const tile = tiles.shift() || 0;
      const meetsAlike = tile > 0 && tiles[0] === tile;
      if (meetsAlike) {
        gained += tile + tiles.shift();
        merged.push(place);
      }
      next[place] = meetsAlike ? tile * 2 : tile;
    }
  }
  return next.some((tile, place) => tile !== board[place]) ? { board: next, gained, merged } : null;
}
`;

/** Of the game with number tiles; it works on the page's markup and score. */
export const NUMBER_GRID_SCRIPT = `
${SLIDE_SCRIPT}
const board = find('#board');
const KEYS = { ArrowLeft: 'left', ArrowRight: 'right', ArrowUp: 'up', ArrowDown: 'down' };
const pick = (list) => list[Math.floor(Math.random() * list.length)];

function draw(spawned = [], merged = []) {
  board.innerHTML = game.board.map((tile, place) => {
    const marks = [tile > 999 && 'long', spawned.includes(place) && 'new', merged.includes(place) && 'merged'];
    return '<div class="tile ' + marks.filter(Boolean).join(' ') + '"' +
      (tile ? ' data-value="' + tile + '">' + tile : '>') + '</div>';
  }).join('');
  drawScore();
}

function spawn() {
  const place = pick(game.board.flatMap((tile, at) => (tile ? [] : [at])));
  if (place !== undefined) game.board[place] = Math.random() < 0.8 ? 2 : 4;
  return place;
}

function restart() {
  game.board = Array(16).fill(0);
  game.score = 0;
  const spawned = [spawn(), spawn()];
  addLog(texts.restartedLog);
  draw(spawned);
}

function move(direction) {
  const moved = slide(game.board, direction);
  if (!moved) return;
  game.board = moved.board;
  game.score += moved.gained;
  const spawned = [spawn()];
  addLog(texts.mergedLog);
  if (waysOn().length === 0) addLog(texts.noMovesLog);
  draw(spawned, moved.merged);
}

const waysOn = () => Object.keys(LINES).filter((direction) => slide(game.board, direction));

let from = null;
board.addEventListener('pointerdown', ({ clientX, clientY }) => {
  from = [clientX, clientY];
});
window.addEventListener('pointerup', ({ clientX, clientY }) => {
  if (!from) return;
  const [x, y] = [clientX - from[0], clientY - from[1]];
  from = null;
  if (Math.max(Math.abs(x), Math.abs(y)) < 24) return;
  move(Math.abs(x) > Math.abs(y) ? (x > 0 ? 'right' : 'left') : y > 0 ? 'down' : 'up');
});
window.addEventListener('keydown', (event) => {
  if (!KEYS[event.key]) return;
  event.preventDefault();
  move(KEYS[event.key]);
});
find('#first').addEventListener('click', () => {
  const way = pick(waysOn());
  if (way) return move(way);
  addLog(texts.noMovesLog);
  draw();
});
find('#second').addEventListener('click', restart);

if (resume(16)) draw();
else restart();
`;
