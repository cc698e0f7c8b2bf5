/** The rules of the game and the phone as a player. Stands before the page's script. */
export const GOMOKU_PLAYER_SCRIPT = `
const DIRECTIONS = [[1, 0], [0, 1], [1, 1], [1, -1]];
/** What a row of five fields is worth that holds so many stones of one colour and none of the other. */
const WORTH = [0, 1, 12, 90, 1200, 1000000];

/** Fields hold 0, 1 for black and 2 for white. Black begins. */
function toStones(moves) {
  const stones = new Array(PAGE.size * PAGE.size).fill(0);
  moves.forEach((at, turn) => {
    stones[at] = (turn % 2) + 1;
  });
  return stones;
}

/** Every row of five fields on the board, and for each field those it lies in. */
const ROWS = [];
const ROWS_OF = Array.from({ length: PAGE.size * PAGE.size }, () => []);
for (let y = 0; y < PAGE.size; y++) {
  for (let x = 0; x < PAGE.size; x++) {
    for (const [right, down] of DIRECTIONS) {
      const [endX, endY] = [x + 4 * right, y + 4 * down];
      if (endX >= PAGE.size || endY < 0 || endY >= PAGE.size) continue;
      const row = [0, 1, 2, 3, 4].map((step) => (y + step * down) * PAGE.size + x + step * right);
      ROWS.push(row);
      for (const at of row) ROWS_OF[at].push(row);
    }
  }
}

/** The fields at most two steps away: a stone far from all others does nothing. */
const NEIGHBOURS = ROWS_OF.map((_, at) => ROWS_OF.map((_, other) => other).filter((other) => {
  const steps = [(at % PAGE.size) - (other % PAGE.size), Math.floor(at / PAGE.size) - Math.floor(other / PAGE.size)];
  return other !== at && steps.every((step) => Math.abs(step) <= 2);
}));

function winningLine(stones) {
  return ROWS.find((row) => stones[row[0]] !== 0 && row.every((at) => stones[at] === stones[row[0]])) || null;
}

/** What a stone of that colour would gain on a free field. */
function gain(stones, at, color) {
  let sum = 0;
  for (const row of ROWS_OF[at]) {
    let own = 1;
    for (const other of row) {
      if (stones[other] === color) own += 1;
      else if (stones[other] !== 0) own = -9;
    }
    if (own > 0) sum += WORTH[own];
  }
  return sum;
}

/** The best fields for a colour, the best first: what it gains there, and what it takes from the other. */
function rankFields(stones, color, count) {
  const ranked = [];
  stones.forEach((stone, at) => {
    if (stone !== 0 || !NEIGHBOURS[at].some((other) => stones[other] !== 0)) return;
    const toMiddle = Math.abs((at % PAGE.size) - 7) + Math.abs(Math.floor(at / PAGE.size) - 7);
    ranked.push({ at, value: gain(stones, at, color) + 0.9 * gain(stones, at, 3 - color) - 0.1 * toMiddle });
  });
  return ranked.sort((one, other) => other.value - one.value).slice(0, count);
}

/** Looks two moves ahead on the best fields; further would keep a slow phone waiting. */
function chooseField(stones, color) {
  let best = { at: -1, value: -Infinity };
  for (const { at } of rankFields(stones, color, 8)) {
    const value = lookAhead(stones, at, color, 2);
    if (value > best.value) best = { at, value };
  }
  return best.at;
}

function lookAhead(stones, at, color, depth) {
  const own = gain(stones, at, color);
  if (own >= WORTH[5]) return WORTH[5] * (depth + 1);
  const value = own + 0.9 * gain(stones, at, 3 - color);
  if (depth === 0) return value;
  stones[at] = color;
  const replies = rankFields(stones, 3 - color, 5).map((reply) => lookAhead(stones, reply.at, 3 - color, depth - 1));
  stones[at] = 0;
  return value - 0.95 * Math.max(0, ...replies);
}
`;
