import type { LocalizedAppCopy } from '@/kernel/apps/titles/fallback-copy';
import { getLocalizedAppCopy } from '@/kernel/apps/titles/localized-copy';
import { generateLuzhanqiSandboxHtml } from '@/kernel/builtin-apps/military-chess/chess-page';
import { appSummary } from '@/kernel/builtin-apps/page-frame/app-summary';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { buildPageDocument, readPageSetting } from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { type PageKind, pageKindOf } from '@/kernel/builtin-apps/page-keywords';
import { generateChemCalcHtml } from './chemistry-page';
import { generateCurrencyConverterHtml } from './currency-page';
import { generateExpenseSplitHtml } from './expense-split-page';
import { generateFocusTimerHtml } from './focus-timer-page';
import { generateGameSandboxHtml } from './game-page';
import { generateBoardGameSandboxHtml } from './gomoku-page';
import { generateHealthSandboxHtml } from './health-page';
import { generateCalcSandboxHtml } from './loan-calculator-page';
import { generateAppPosterStudioHtml } from './poster-studio-page';
import { generateSmartMemoHtml } from './smart-memo-page';
import { generateStudyHelperHtml } from './study-helper-page';
import { generateTasksBoardHtml } from './tasks-board-page';
import { generateWaterTrackerHtml } from './water-tracker-page';

const PAGES: Readonly<Record<PageKind, PageGenerator>> = {
  chemistry: generateChemCalcHtml,
  currency: generateCurrencyConverterHtml,
  militaryChess: generateLuzhanqiSandboxHtml,
  boardGame: generateBoardGameSandboxHtml,
  game: generateGameSandboxHtml,
  water: generateWaterTrackerHtml,
  loan: generateCalcSandboxHtml,
  focusTimer: generateFocusTimerHtml,
  tasks: generateTasksBoardHtml,
  memo: generateSmartMemoHtml,
  expenseSplit: generateExpenseSplitHtml,
  poster: generateAppPosterStudioHtml,
  study: generateStudyHelperHtml,
  health: generateHealthSandboxHtml,
};

/** For apps that nothing is known of but their name: the page that the name speaks of, else a small dashboard. */
export const generateGenericLumekitHtml: PageGenerator = (appId, user, options) => {
  const { title, prompt, locale } = options ?? {};
  const copy = getLocalizedAppCopy({ title, prompt, summary: prompt }, locale ?? 'en');
  const kind = pageKindOf([copy.title, copy.summary, appId ?? ''].join(' '));
  const generate = kind && PAGES[kind];
  return generate ? generate(appId, user, options) : buildDashboard(copy, appId, user, options);
};

function buildDashboard(copy: LocalizedAppCopy, ...args: Parameters<PageGenerator>): string {
  const setting = readPageSetting(...args);
  const texts = setting.i18n.texts.generic;
  return buildPageDocument(setting, {
    title: copy.title,
    style: STYLE,
    body: `
<header class="card about">
  <div class="avatar" aria-hidden="true">⚡</div>
  <div class="grow"><h1>${escapeXml(copy.title)}</h1><p class="muted">${escapeXml(appSummary(copy, setting.i18n))}</p></div>
</header>
<section class="card row">
  <div class="grow"><div class="muted small">${escapeXml(texts.metricLabel)}</div><strong data-gt-slot="status">${escapeXml(texts.statusReady)}</strong></div>
  <button id="run" class="button primary" data-gt-slot="main.submit">⚡ ${escapeXml(texts.primaryAction)}</button>
</section>
<h2 class="section-title">${escapeXml(texts.recordsTitle)}</h2>
<section id="log" class="card rows"></section>`,
    data: {
      first: { text: texts.initLogText, time: texts.justNow },
      done: texts.executedCycleText,
    },
    script: SCRIPT,
  });
}

const STYLE = `
.about { display: flex; align-items: center; gap: 14px; }
.about h1 { font-size: 22px; line-height: 1.25; }
.avatar { display: flex; align-items: center; justify-content: center; flex: none; width: 56px; height: 56px; border-radius: 18px; background: var(--accent-soft); color: #fff; font-size: 26px; }
.card + .row { border-top: 1px solid var(--border); padding: 14px 16px; }
`;

const SCRIPT = `
const log = [PAGE.first];

function draw() {
  find('#log').innerHTML = log.map(({ text, time }) =>
    '<div class="row" data-gt-slot="list.item"><span class="grow">' + escapeText(text) +
    '</span><span class="muted small number">' + escapeText(time) + '</span></div>').join('');
}

find('#run').addEventListener('click', () => {
  const time = new Date().toLocaleTimeString(document.documentElement.lang + '-u-nu-latn', { hour: '2-digit', minute: '2-digit' });
  log.unshift({ text: PAGE.done, time });
  draw();
});

draw();
sendReady();
`;
