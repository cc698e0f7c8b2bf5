/*
 * Builds the HTML page of a shared-expense list that divides the total evenly among a fixed number
 * of people. The generator supplies the markup, the translated words and the sample expenses; the
 * script keeps the live list in "expenses". Adding, removing and undoing go through change(),
 * which replaces the list, stores it, reports the count and redraws. When the stored list changes
 * elsewhere, the page loads it again and only redraws, without writing it back.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { getInitialExpenses } from '@/kernel/builtin-apps/sample-data';
import { resolveIntlTag } from '@/kernel/i18n/intl-tag';

/**
 * Used for the figure on the page and, as PAGE.members, as the divisor of the share, so it must
 * stay above zero. A total of 100 shows a share of ¥33.33; the rounding is for display only.
 */
const MEMBERS = 3;

export const generateExpenseSplitHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  const texts = all.expenseSplit;
  // The value goes in unescaped, so pass only fixed text or numbers. The script finds the total
  // and the share by these ids and overwrites the ¥0.00 on its first draw.
  const figure = (id: string, value: string, caption: string) =>
    `<div><strong id="${id}" class="number">${value}</strong><span class="muted small">${escapeXml(caption)}</span></div>`;
  // The placeholder doubles as the accessible name, as the field has no label of its own. "more"
  // is written as raw attributes and must be fixed markup.
  const field = (id: string, words: string, more: string) =>
    `<input id="${id}" class="field" autocomplete="off" placeholder="${escapeXml(words)}" aria-label="${escapeXml(words)}" ${more}>`;

  return buildPageDocument(setting, {
    title: texts.mainTitle,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: texts.badge, title: texts.mainTitle, subtitle: texts.subtitle, account: true })}
<section class="card figures">
  ${figure('total', '¥0.00', texts.statTotalCost)}
  ${figure('share', '¥0.00', texts.statPerPerson)}
  ${figure('members', `${MEMBERS}`, texts.statMembers)}
</section>
<form class="card">
  ${field('desc', texts.inputDesc, 'maxlength="80" data-gt="exp-desc" data-gt-slot="main.input"')}
  <div class="pair">
    ${field('amount', texts.inputAmount, 'inputmode="decimal"')}
    ${field('payer', texts.inputPayer, 'maxlength="40"')}
  </div>
  <button class="button primary" data-gt="btn-record" data-gt-slot="main.submit">${escapeXml(texts.btnRecord)}</button>
</form>
<section id="list" class="card rows"></section>
${devFooter(setting)}`,
    data: {
      members: MEMBERS,
      samples: getInitialExpenses(options?.locale).map(({ title, ...expense }) => ({
        ...expense,
        desc: title,
      })),
      paidBy: texts.paidBy,
      paidByMe: texts.paidByMe,
      selfPayer: texts.selfPayer,
      removed: texts.removed,
      numbers: resolveIntlTag(setting.i18n.locale),
      remove: common.deleteText,
      empty: common.empty,
      cross: pageIcon('close', 18),
    },
    script: SCRIPT,
  });
};

/**
 * The first figure, the total, spans both columns and so gets a row to itself; the share and the
 * member count sit side by side below it.
 */
const STYLE = `
.figures { display: grid; grid-template-columns: 1fr auto; gap: 12px; }
.figures div:first-child { grid-column: 1 / -1; }
.figures div { display: flex; flex-direction: column; min-width: 0; }
.figures strong { font-size: 24px; line-height: 1.3; letter-spacing: -0.02em; overflow-wrap: anywhere; }
#total { font-size: 36px; }
#share { color: var(--accent-ink); }
form { display: flex; flex-direction: column; gap: 10px; }
.pair { display: grid; grid-template-columns: 2fr 3fr; gap: 10px; }
.row .icon-button { margin-inline-end: -10px; }
`;

/**
 * Stored data that is no list, or holds no objects, gives way to the samples. Each row carries its
 * index in data-at, which stays right because every change redraws all rows. The undo callback
 * reads "expenses" when it runs, so expenses added since the removal are kept. The payer is put in
 * through a function, because replace() would otherwise treat signs such as $& in a name as a
 * pattern. "!(amount > 0)" also turns away NaN. After adding, the payer field keeps its text for
 * the next entry.
 */
const SCRIPT = `
const STORE = 'orvanta_expense_split_';
let expenses = load();

function load() {
  const stored = readStored(STORE);
  const kept = Array.isArray(stored) ? stored.filter((expense) => expense && typeof expense === 'object') : [];
  return kept.length > 0 ? kept : PAGE.samples;
}

const amountOf = ({ amount }) => Number.parseFloat(amount) || 0;
const paidBy = (payer) =>
  payer === PAGE.selfPayer ? PAGE.paidByMe : PAGE.paidBy.replace('{payer}', () => payer);
const numbers = new Intl.NumberFormat(PAGE.numbers, {
  minimumFractionDigits: 2, maximumFractionDigits: 2, numberingSystem: 'latn',
});
const money = (amount) => '¥' + numbers.format(amount);

function draw() {
  const total = expenses.reduce((sum, expense) => sum + amountOf(expense), 0);
  find('#total').textContent = money(total);
  find('#share').textContent = money(total / PAGE.members);
  find('#list').innerHTML = expenses.map((expense, at) =>
    '<div class="row" data-gt-slot="list.item"><div class="grow"><div>' + escapeText(expense.desc) +
    '</div><div class="muted small">' + escapeText(paidBy(expense.payer)) +
    '</div></div><strong class="number">' + money(amountOf(expense)) +
    '</strong><button class="icon-button" data-at="' + at + '" data-gt-slot="danger" aria-label="' +
    escapeText(PAGE.remove) + '">' + PAGE.cross + '</button></div>').join('') ||
    '<p class="empty">' + escapeText(PAGE.empty) + '</p>';
}

function change(next) {
  expenses = next;
  writeStored(STORE, expenses);
  sendEvent('expense_split_updated', undefined, { count: expenses.length });
  draw();
}

find('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const desc = find('#desc').value.trim();
  const amount = readMoney(find('#amount').value);
  if (!desc || !(amount > 0)) return find(desc ? '#amount' : '#desc').focus();
  const payer = find('#payer').value.trim() || PAGE.selfPayer;
  find('#desc').value = '';
  find('#amount').value = '';
  change([{ id: Date.now().toString(36), desc, amount, payer }, ...expenses]);
});

find('#list').addEventListener('click', ({ target }) => {
  const button = target.closest('[data-at]');
  if (!button) return;
  const place = Number(button.dataset.at);
  const gone = expenses[place];
  change(expenses.filter((_, at) => at !== place));
  offerUndo(PAGE.removed, () => change(putBack(expenses, place, gone)));
});

draw();
whenStoredElsewhere(() => {
  expenses = load();
  draw();
});
sendReady();
window.addEventListener('load', () => sendReady());
`;
