/*
 * Builds the HTML page of a small game, choosing between a number grid and an oven by the app's
 * localized title and summary. Both share one frame: score, best score, board, two buttons and a
 * log. The page script is put together from a common part, the chosen game and a final ready
 * message.
 */
import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { GAME_SANDBOX_CSS } from './game-style';
import { NUMBER_GRID_SCRIPT } from './number-grid-script';
import { ROASTING_OVEN_SCRIPT } from './roasting-oven-script';

/**
 * Decides the subtitle only; which game is played depends on "2048" alone.
 */
const ROAST = /地瓜|蕃薯|番薯|红薯|紅薯|potato|烤/;

export const generateGameSandboxHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { locale, texts: pages } = setting.i18n;
  const texts = pages.game;
  const { title, prompt } = options ?? {};
  const copy = getLocalizedAppCopy({ title, prompt, summary: prompt }, locale);
  const named = `${copy.title} ${copy.summary}`.toLowerCase();
  // Anything without "2048" in its title or summary gets the oven, even if it has nothing to do
  // with roasting.
  const isGrid = named.includes('2048');
  const pill = (id: string, label: string) =>
    `<div class="pill"><span class="muted small">${escapeXml(label)}</span><strong id="${id}" class="number">0</strong></div>`;
  const [first, second] = isGrid
    ? [`🎮 ${texts.randomMove}`, `🔄 ${texts.restart}`]
    : [`🔥 ${texts.addCoal}`, `🍠 ${texts.harvestReady}`];
  // The order of the scripts matters: the common part declares "texts" and "game", which code run
  // after it can rely on. Both games are stored under one key, so resume() takes a kept board only
  // if its length fits. drawScore() raises the best score before storing the game, and the log
  // keeps the newest five entries.
  return buildPageDocument(setting, {
    title: copy.title,
    style: GAME_SANDBOX_CSS,
    body: `
${pageHeader(setting, {
  title: copy.title,
  subtitle: ROAST.test(named) ? texts.potatoSubtitle : texts.gameSubtitle,
})}
<div class="pills">${pill('score', texts.score)}${pill('best', texts.best)}</div>
<section class="card game">
  <div id="board" class="${isGrid ? 'grid' : 'oven'}" dir="ltr"></div>
  <div class="actions">
    <button id="first" class="button primary">${escapeXml(first)}</button>
    <button id="second" class="button">${escapeXml(second)}</button>
  </div>
</section>
<h2 class="section-title">${escapeXml(texts.liveAchievements)}</h2>
<section id="log" class="card rows" role="log"></section>`,
    data: { texts },
    script: SCORE_SCRIPT + (isGrid ? NUMBER_GRID_SCRIPT : ROASTING_OVEN_SCRIPT) + READY_SCRIPT,
  });
};

/** What both games have: a board of numbers, the score, the best one and the last things that happened. */
const SCORE_SCRIPT = `
const { texts } = PAGE;
const keptAs = 'game_';
let game = { board: [], score: 0, best: 0, log: [] };

/** The game as it was left, when it is one of this kind. */
function resume(size) {
  const kept = readStored(keptAs);
  if (!kept || !Array.isArray(kept.board) || kept.board.length !== size || !Array.isArray(kept.log)) return false;
  game = kept;
  return true;
}

function addLog(text) {
  const time = new Date().toLocaleTimeString(document.documentElement.lang + '-u-nu-latn', { hour: '2-digit', minute: '2-digit', second: '2-digit' });
  game.log = [{ text, time }, ...game.log].slice(0, 5);
}

function drawScore() {
  game.best = Math.max(game.best, game.score);
  find('#score').textContent = game.score;
  find('#best').textContent = game.best;
  find('#log').innerHTML = game.log.map(({ text, time }) =>
    '<div class="row"><span class="grow">' + escapeText(text) + '</span><span class="muted small number">' +
    escapeText(time) + '</span></div>').join('');
  writeStored(keptAs, game);
}
`;

/**
 * Comes last so that the ready message goes out after the game's own script has run.
 */
const READY_SCRIPT = `
sendReady({ payload: {} });
`;
