/*
 * Builds the loan page: markup with translated labels, its style, and a script that does all the
 * reckoning in the browser. No figure is filled in on the server; the script finds the empty
 * elements by id and writes into them. Each input or click on a way of paying goes through change,
 * which merges the part into the wish, stores it and draws again. Drawing turns the typed text
 * into numbers and runs repay twice, with and without the extra payment, to get the savings as the
 * difference. Ids and data-way values therefore have to agree between markup and script.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';

/** What a loan costs each month and in the end, and what paying more would save. */
export const generateCalcSandboxHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  // These texts go two ways: most are escaped straight into the markup, while the two captions
  // travel as data, because which one shows depends on the chosen way.
  const texts = setting.i18n.texts.loan;
  // The id has to be one of the script's INPUTS, which fills the field from the wish and listens
  // to it. It is a text field with a decimal keypad, so the script gets the text as typed. The
  // slot is put in unescaped and needs its leading space.
  const field = (id: string, words: string, slot = '') =>
    `<label><span class="label">${escapeXml(words)}</span><input id="${id}" class="field number" inputmode="decimal" maxlength="16" autocomplete="off"${slot}></label>`;
  // The strong element starts empty and is filled by draw under this id, so a renamed id has to
  // change in the script too.
  const figure = (id: string, words: string) =>
    `<div><span class="muted small">${escapeXml(words)}</span><strong id="${id}" class="number"></strong></div>`;

  // The hint and the figures with the schedule take turns: draw hides one or the other, depending
  // on whether amount and years are above zero. The order of the table's headings has to match the
  // cells that draw writes: year, principal, interest, balance. The script finds the table by the
  // bare selector tbody, so a second table placed before it would take its rows.
  return buildPageDocument(setting, {
    title: texts.title,
    style: STYLE,
    body: `
${pageHeader(setting, texts)}
<section class="card result" data-gt-slot="main.result">
  <p id="hint" class="muted">${escapeXml(texts.hint)}</p>
  <div id="figures">
    <span id="caption" class="muted"></span>
    <strong id="payment" class="number"></strong>
    <div class="bar"><i></i></div>
    <div class="pair">${figure('interest', texts.interest)}${figure('total', texts.total)}</div>
    <div id="savings" class="pair">${figure('saved', texts.interestSaved)}${figure('months', texts.monthsSaved)}</div>
  </div>
</section>
<section class="card form">
  ${field('amount', texts.amount, ' data-gt-slot="main.input"')}
  <div class="pair">${field('rate', texts.rate)}${field('years', texts.years)}</div>
  ${field('extra', texts.extra)}
  <div class="segments">
    <button data-way="equal" data-gt-slot="option" data-gt-nth="0">${escapeXml(texts.equalPayments)}</button>
    <button data-way="falling" data-gt-slot="option" data-gt-nth="1">${escapeXml(texts.equalPrincipal)}</button>
  </div>
</section>
<section id="schedule">
  <h2 class="section-title">${escapeXml(texts.perYear)}</h2>
  <div class="card"><table class="number">
    <thead><tr>${[texts.year, texts.principal, texts.yearInterest, texts.balance].map((words) => `<th>${escapeXml(words)}</th>`).join('')}</tr></thead>
    <tbody></tbody>
  </table></div>
</section>
${devFooter(setting)}`,
    data: {
      monthly: texts.monthly,
      firstMonth: texts.firstMonth,
    },
    script: SCRIPT,
  });
};

/**
 * The bar's own colour stands for interest and the inner element for the amount borrowed, its
 * width set by draw. For 300000 at 4 % over 30 years the interest is about 215609, so the inner
 * part takes about 58 %.
 */
const STYLE = `
.result strong { display: block; overflow-wrap: anywhere; }
#payment { font-size: 40px; line-height: 1.2; letter-spacing: -0.03em; color: var(--accent-ink); }
.bar { height: 8px; margin: 12px 0; border-radius: 4px; overflow: hidden; background: var(--warning); }
.bar i { display: block; height: 100%; background: var(--accent); }
.pair { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; align-items: end; }
#savings { margin-top: 12px; padding-top: 12px; border-top: 1px solid var(--border); }
#savings strong { color: var(--success); }
.form { display: flex; flex-direction: column; gap: 14px; }
#schedule .section-title { margin-bottom: 10px; }
table { width: 100%; border-collapse: collapse; font-size: 13px; }
th, td { padding: 9px 0; text-align: end; overflow-wrap: anywhere; }
th { color: var(--text-muted); font-weight: 500; vertical-align: bottom; padding-inline-start: 6px; }
th:first-child, td:first-child { text-align: start; padding-inline-start: 0; }
td { border-top: 1px solid var(--border); }
`;

/**
 * Worked through with the defaults: 4 / 1200 is the monthly rate, 360 the months. Equal payments
 * come to 1432.25, of which 1000.00 is interest in the first month and 432.25 principal. The
 * falling way repays 833.33 each month, so the first payment is 1833.33. A rate of zero needs its
 * own branch, as the formula would divide zero by zero. The last principal is capped at the
 * balance, so extra payments end the loop early. Years are capped at 100, which bounds it to 1200
 * rounds. Stored wishes are spread after the defaults and win over them.
 */
const SCRIPT = `
const STORE = 'orvanta_loan_';
const INPUTS = ['amount', 'rate', 'years', 'extra'];
let wish = { amount: '300000', rate: '4', years: '30', extra: '', way: 'equal', ...readStored(STORE) };

// In the digits that the rest of the app writes, in Arabic too.
const writeNumbers = (decimals) => new Intl.NumberFormat(LANGUAGE, {
  minimumFractionDigits: decimals, maximumFractionDigits: decimals, numberingSystem: 'latn',
});
const exact = writeNumbers(2);
const round = writeNumbers(0);

function repay({ amount, monthlyRate, months, extra, way }) {
  const equal = monthlyRate === 0 ? amount / months : (amount * monthlyRate) / (1 - (1 + monthlyRate) ** -months);
  const years = [];
  let balance = amount;
  let interest = 0;
  let month = 0;
  // What is left after the last payment is the dust of rounding.
  for (; month < months && balance > 0.005; month++) {
    const cost = balance * monthlyRate;
    const principal = Math.min(balance, (way === 'equal' ? equal - cost : amount / months) + extra);
    if (month % 12 === 0) years.push({ principal: 0, interest: 0 });
    const year = years[years.length - 1];
    balance -= principal;
    interest += cost;
    year.principal += principal;
    year.interest += cost;
    year.balance = balance;
  }
  return { payment: (way === 'equal' ? equal : amount / months + amount * monthlyRate) + extra, interest, months: month, years };
}

function draw() {
  const loan = {
    amount: readMoney(wish.amount) || 0,
    monthlyRate: Math.max(0, readNumber(wish.rate) || 0) / 1200,
    months: Math.round(12 * Math.min(100, readNumber(wish.years) || 0)),
    extra: Math.max(0, readMoney(wish.extra) || 0),
    way: wish.way,
  };
  const isKnown = loan.amount > 0 && loan.months > 0;
  find('#hint').hidden = isKnown;
  find('#figures').hidden = find('#schedule').hidden = !isKnown;
  findAll('[data-way]').forEach((tab) => tab.setAttribute('aria-pressed', String(tab.dataset.way === wish.way)));
  if (!isKnown) return;

  const { payment, interest, months, years } = repay(loan);
  const plain = repay({ ...loan, extra: 0 });
  find('#caption').textContent = wish.way === 'equal' ? PAGE.monthly : PAGE.firstMonth;
  find('#payment').textContent = exact.format(payment);
  find('#interest').textContent = exact.format(interest);
  find('#total').textContent = exact.format(loan.amount + interest);
  find('.bar i').style.width = (100 * loan.amount) / (loan.amount + interest) + '%';
  find('#savings').hidden = loan.extra === 0;
  find('#saved').textContent = exact.format(plain.interest - interest);
  find('#months').textContent = round.format(plain.months - months);
  find('tbody').innerHTML = years.map((year, at) =>
    '<tr><td>' + (at + 1) + '</td>' + [year.principal, year.interest, Math.max(0, year.balance)]
      .map((value) => '<td>' + round.format(value) + '</td>').join('') + '</tr>').join('');
}

function change(part) {
  wish = { ...wish, ...part };
  writeStored(STORE, wish);
  draw();
}

for (const id of INPUTS) {
  const input = find('#' + id);
  input.value = wish[id];
  input.addEventListener('input', () => change({ [id]: input.value }));
}
findAll('[data-way]').forEach((tab) => tab.addEventListener('click', () => change({ way: tab.dataset.way })));

draw();
sendReady({ requestId: 'loan-ready' });
`;
