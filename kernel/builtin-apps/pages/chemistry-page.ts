/*
 * Makes the page of a molar mass calculator. The generator lays out the entry form, the example
 * chips and the history, and the script in the page does the calculating. A submitted form and a
 * tapped chip take the same path: the text is read as a formula, the result is shown, and a
 * readable formula goes to the top of the kept history.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { KEPT_STATE_SCRIPT } from './kept-state-script';
import { MOLAR_MASS_SCRIPT } from './molar-mass';

/**
 * Written with subscripts for the eye; the script turns them into plain digits when a chip is
 * tapped. They go into the markup unescaped, so an entry must not contain characters that mean
 * something in HTML.
 */
const PRESETS = ['H₂O', 'H₂SO₄', 'C₆H₁₂O₆', 'CuSO₄·5H₂O', 'Ca(OH)₂'];

export const generateChemCalcHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { appTitle, badge, subtitle, ...texts } = setting.i18n.texts.chemistry;
  // A title that is missing or empty after sanitizing gives way to the page's own, hence || and
  // not ??.
  const title = sanitizeUserFacingText(options?.title) || appTitle;
  const chips = PRESETS.map(
    (formula, place) =>
      `<button class="chip" data-gt-slot="option" data-gt-nth="${place}">${formula}</button>`,
  );
  // The order of the joined scripts matters: the last one calls keepState and readFormula while it
  // is still loading, to set up the history and the first result.
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: `⚛️ ${badge}`, title, subtitle })}
<section class="card">
  <label class="label" for="formula">${escapeXml(texts.inputLabel)}</label>
  <form class="entry">
    <input id="formula" class="field" dir="ltr" value="H2SO4" maxlength="200" autocomplete="off" autocapitalize="characters" autocorrect="off" spellcheck="false" enterkeyhint="done" placeholder="${escapeXml(texts.placeholder)}">
    <button class="button primary">${escapeXml(texts.btnCalculate)}</button>
  </form>
  <div class="chips" dir="ltr">${chips.join('')}</div>
  <div class="result" role="status">
    <p class="muted small">${escapeXml(texts.resultMolarMass)}</p>
    <p class="number mass" dir="ltr"><strong id="mass"></strong> g/mol</p>
    <p id="shares" class="muted small number"></p>
  </div>
</section>
<h2 class="section-title">🕒 ${escapeXml(texts.recentCalculations)}</h2>
<section id="history" class="card rows"></section>`,
    data: { noFormula: texts.noFormula },
    script: KEPT_STATE_SCRIPT + MOLAR_MASS_SCRIPT + SCRIPT,
  });
};

const STYLE = `
.entry { display: flex; gap: 8px; }
.entry .field { flex: 1; min-width: 0; font-size: 18px; font-weight: 650; }
.entry .field::placeholder { font-weight: 400; }
.chips { margin-top: 12px; }
.result { margin-top: 16px; padding: 16px; border-radius: 16px; background: var(--surface-muted); text-align: center; }
.mass { color: var(--accent-ink); font-weight: 650; }
.mass strong { font-size: 40px; line-height: 1.25; font-weight: 800; letter-spacing: -0.02em; }
#history .row { min-height: 48px; }
`;

/**
 * Masses are kept as strings with three decimals and a point, and isRow drops stored rows of
 * another shape. A tapped chip turns 'H₂SO₄' into 'H2SO4': the code of ₂ is 0x2082, and less
 * 0x2080 that leaves 2. The backslashes in that pattern are doubled because this template literal
 * would otherwise resolve the escapes itself. An empty field leaves the last result standing,
 * while an unreadable formula shows the notice and adds no row. The last line shows the result for
 * the prefilled formula without adding it to the history.
 */
const SCRIPT = `
const field = find('#formula');
const isRow = (row) => row && typeof row.formula === 'string' && typeof row.mass === 'string';
const massOf = (text) => readFormula(text).mass.toFixed(3);
/** "74.092" would be thousands where people write a comma. It is kept with a point. */
const shown = (number, decimals) => new Intl.NumberFormat(LANGUAGE, {
  minimumFractionDigits: decimals, maximumFractionDigits: decimals, numberingSystem: 'latn', useGrouping: false,
}).format(number);

const history = keepState({
  key: 'chem_calc_' + APP_ID,
  start: ['H₂SO₄', 'H₂O', 'C₆H₁₂O₆'].map((formula) => ({ formula, mass: massOf(formula) })),
  read: (stored) => (Array.isArray(stored) ? stored.filter(isRow) : null),
  draw(rows) {
    find('#history').innerHTML = rows.map(({ formula, mass }) =>
      '<div class="row" dir="ltr"><strong class="grow">' + escapeText(formula) + '</strong><span class="muted number">' +
      escapeText(shown(mass, 3)) + ' g/mol</span></div>').join('');
  },
});

function show(formula) {
  find('.mass').hidden = !formula;
  find('#shares').dir = formula ? 'ltr' : '';
  find('#mass').textContent = formula ? shown(formula.mass, 3) : '';
  find('#shares').textContent = formula
    ? formula.shares.map(([symbol, share]) => symbol + ': ' + shown(share, 2) + '%').join(' | ')
    : PAGE.noFormula;
}

function calculate() {
  const text = field.value.trim();
  if (!text) return;
  const formula = readFormula(text);
  show(formula);
  // Enough for years of homework, and still quick to read at the next opening.
  if (formula) history.change((rows) => [{ formula: text, mass: formula.mass.toFixed(3) }, ...rows].slice(0, 200));
}

find('.entry').addEventListener('submit', (event) => {
  event.preventDefault();
  calculate();
});
findAll('.chip').forEach((chip) => chip.addEventListener('click', () => {
  field.value = chip.textContent.replace(/[\\u2080-\\u2089]/g, (digit) => String(digit.charCodeAt(0) - 0x2080));
  calculate();
}));

show(readFormula(field.value));
`;
