/** Of the roasting game; it works on the page's markup and score. The board holds each slot's heat. */
export const ROASTING_OVEN_SCRIPT = `
const stateOf = (heat) => (heat >= 100 ? 'burnt' : heat >= 85 ? 'ready' : heat > 20 ? 'roasting' : 'raw');
const BADGES = { raw: texts.badgeRaw, roasting: texts.badgeRoasting, ready: texts.badgeReady, burnt: texts.badgeBurnt };
const PICTURES = { raw: '🍠', roasting: '🍠', ready: '🍠✨', burnt: '🌑' };

const board = find('#board');

function draw() {
  if (!board.innerHTML) board.innerHTML = '<button class="slot"></button>'.repeat(game.board.length);
  findAll('.slot').forEach((slot, place) => {
    const heat = game.board[place];
    const state = stateOf(heat);
    slot.className = 'slot ' + state;
    slot.innerHTML = '<span class="picture">' + PICTURES[state] + '</span><span class="heat"><i style="width:' +
      Math.min(100, heat) + '%"></i></span><span class="state">' + escapeText(BADGES[state]) + '</span>';
  });
  drawScore();
}

function harvest(place) {
  game.score += 25;
  game.board[place] = 10;
}

function tapSlot(place) {
  const state = stateOf(game.board[place]);
  if (state === 'ready') {
    harvest(place);
    addLog(texts.perfectHarvestLog);
  } else if (state === 'burnt') {
    game.board[place] = 0;
    addLog(texts.burntCleanedLog);
  } else {
    game.board[place] += 15;
    addLog(texts.turnOverLog);
  }
  draw();
}

board.addEventListener('click', ({ target }) => {
  const slot = target.closest('.slot');
  if (slot) tapSlot(findAll('.slot').indexOf(slot));
});
find('#first').addEventListener('click', () => {
  game.board = game.board.map((heat) => heat + 18);
  addLog(texts.stokedLog);
  draw();
});
find('#second').addEventListener('click', () => {
  const ready = game.board.flatMap((heat, place) => (stateOf(heat) === 'ready' ? [place] : []));
  ready.forEach(harvest);
  addLog(ready.length > 0 ? texts.batchHarvestMsg.replace('{count}', ready.length) : texts.noneReadyLog);
  draw();
});

if (!resume(6)) {
  game.board = [35, 75, 95, 15, 80, 0];
  addLog(texts.gameInitReadyLog);
}
draw();
`;
