/*
 * Builds the HTML page on which the board game runs, in the language of the page's setting. The
 * markup holds the fixed frame with its first texts, the style gives the looks, and the script
 * fills the board and keeps the counters and the status up to date. These parts are tied together
 * by element ids and class names, so renaming one here means renaming it in the scripts under
 * `page` too.
 */
import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { buildPageDocument, readPageSetting } from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { generateLuzhanqiScript } from './chess-script';

export const generateLuzhanqiSandboxHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, locale, texts: all } = setting.i18n;
  const texts = all.militaryChess;
  const { title, prompt } = options ?? {};
  const copy = getLocalizedAppCopy({ title, prompt, summary: prompt }, locale);
  // The localized title counts when the caller gave a title or a prompt. With neither, the game's
  // own name is shown.
  const name = title || prompt ? copy.title : texts.fallbackTitle;
  // Each side starts with 12 pieces, which together fill the 24 cells of the grid. The script
  // overwrites the number at its first draw, finding it by the id. The label is escaped, while the
  // id goes in as it is and must be a plain word.
  const count = (id: string, label: string) =>
    `<span>${escapeXml(label)}: <b id="${id}" class="number">12</b></span>`;

  // Texts are escaped before they enter the markup, since the name may come from what a user
  // wrote. The board is left empty because the script appends its fields. Its direction is fixed
  // to left-to-right, so that field 0 stays at the top left in right-to-left languages as well.
  return buildPageDocument(setting, {
    title: name,
    style: STYLE,
    body: `
<header class="page-header">
  <h1 class="grow">${escapeXml(name)}</h1>
  <button id="mode" class="chip">${escapeXml(texts.modeAi)}</button>
  <p>${escapeXml(texts.subTitle)}</p>
</header>
<section class="card game">
  <div class="state"><i id="side" class="red" aria-hidden="true"></i><span id="status" role="status" data-gt-slot="status">${escapeXml(texts.turnRedYou)}</span><span class="counts small">${count('red', texts.labelRed)}${count('blue', texts.labelBlue)}</span></div>
  <div id="board" role="group" aria-label="${escapeXml(texts.boardLabel)}" dir="ltr"></div>
  <div class="actions">
    <button id="surrender" class="button">${escapeXml(texts.btnSurrender)}</button>
    <button id="restart" class="button primary">🔄 ${escapeXml(common.restart)}</button>
  </div>
</section>`,
    script: generateLuzhanqiScript(setting.i18n),
  });
};

/**
 * The six rows of four columns must agree with the rules, where field 4 lies right below field 0.
 * The board's width follows the height of the screen: at 800 px it may be 344 px wide and so 516
 * px high, while at 500 px the lower bound of 280 px applies. The class names on the fields are
 * set by `board.ts`. The selected rule comes last because its shadow must win over those of
 * covered and last, which are equally specific.
 */
const STYLE = `
:root { --red-side: #DC2626; --blue-side: #2563EB; --glow: #FBBF24; }
.page-header { display: flex; flex-wrap: wrap; align-items: center; gap: 0 12px; padding-bottom: 0; }
.page-header p { flex-basis: 100%; }
.page-header h1 { flex: 1 1 auto; width: min-content; font-size: 24px; overflow-wrap: break-word; }
.page-header .chip { flex: none; max-width: 55%; }
.game { display: flex; flex-direction: column; gap: 12px; padding: 12px; }
.state { display: flex; align-items: center; gap: 10px; min-height: 44px; }
#side { flex: none; width: 12px; height: 12px; border-radius: 50%; background: var(--text-muted); }
#side.red { background: var(--red-side); }
#side.blue { background: var(--blue-side); }
#status { flex: 1; min-width: 0; font-weight: 700; line-height: 1.3; overflow-wrap: anywhere; }
#status.over { color: var(--accent-ink); }
.counts { display: flex; flex-direction: column; flex: none; text-align: end; color: var(--text-muted); line-height: 1.35; }
#red { color: var(--danger); }
#blue { color: #60A5FA; }
:root[data-look='light'] #blue { color: #1D4ED8; }
@media (prefers-color-scheme: light) { :root:not([data-look]) #blue { color: #1D4ED8; } }
#board { display: grid; grid-template: repeat(6, 1fr) / repeat(4, 1fr); gap: 6px; width: 100%; max-width: max(280px, 43vh); aspect-ratio: 4 / 6; margin: 0 auto; touch-action: manipulation; }
#board button { position: relative; display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 2px; min-width: 0; min-height: 0; padding: 2px 1px; border: 0; border-radius: 14px; color: #fff; font-size: 11px; line-height: 1.15; overflow: hidden; cursor: pointer; transition: transform 0.15s, background 0.2s; }
#board strong { max-width: 100%; font-size: 11px; letter-spacing: -0.02em; line-height: 1.15; font-weight: 750; text-align: center; }
:lang(zh) #board strong, :lang(ja) #board strong, :lang(ko) #board strong { font-size: 17px; }
#board .empty { border: 1px dashed var(--border); background: transparent; }
#board .covered { background: var(--surface-muted); box-shadow: inset 0 -3px 0 rgb(0 0 0 / 0.12), inset 0 0 0 1px var(--border); font-size: 24px; color: var(--text-muted); }
#board .red { background: linear-gradient(#DC2626, #B91C1C); }
#board .blue { background: linear-gradient(#2563EB, #1D4ED8); }
#board .last { box-shadow: 0 0 0 2px var(--text-muted); }
#board .goal { outline: 2px dashed var(--glow); outline-offset: -1px; }
#board .selected { z-index: 1; transform: scale(1.08); box-shadow: 0 0 0 3px var(--glow), 0 0 18px var(--glow); }
`;
