/*
 * Builds the HTML page of a currency converter: markup with two pickers, plus a script that does
 * the sums in the browser. The generator joins rates, flags and translated names into one list,
 * which serves both the picker options and the script's data. In the browser, each change of a
 * picker or of the amount runs convert(), which rewrites the result, the rate line and the rows of
 * other currencies. The chosen pair is stored on the save button alone and read back before the
 * first convert().
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';

/** What one unit is worth in US dollars. */
const RATES_TO_USD = {
  USD: 1.0,
  CNY: 0.1382,
  EUR: 1.085,
  JPY: 0.00662,
  GBP: 1.298,
  HKD: 0.128,
};

const FLAGS = { USD: '🇺🇸', CNY: '🇨🇳', EUR: '🇪🇺', JPY: '🇯🇵', GBP: '🇬🇧', HKD: '🇭🇰' };

/**
 * The order here is the order of the picker options and of the rows below the converter. A code
 * added here also needs a rate, a flag and a text named "cur" plus the code, such as curUSD; "as
 * const" keeps the codes literal so that those lookups can be type-checked.
 */
const CODES = ['USD', 'CNY', 'EUR', 'JPY', 'GBP', 'HKD'] as const;

export const generateCurrencyConverterHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { currency: texts } = setting.i18n.texts;
  const currencies = CODES.map((code) => ({
    code,
    flag: FLAGS[code],
    name: texts[`cur${code}`],
    rate: RATES_TO_USD[code],
  }));
  // Called once per picker, so the same list comes out with a different option marked: CNY on the
  // "from" side, USD on the "to" side.
  const choices = (chosen: string) =>
    currencies
      .map(({ code, flag, name }) => {
        const mark = code === chosen ? ' selected' : '';
        return `<option value="${code}"${mark}>${escapeXml(`${flag} ${code} ${name}`)}</option>`;
      })
      .join('');

  return buildPageDocument(setting, {
    title: texts.title,
    style: STYLE,
    body: `
${pageHeader(setting, texts)}
<section class="card converter">
  <div class="side">
    <select id="from" class="picker">${choices('CNY')}</select>
    <input id="amount" class="amount number" inputmode="decimal" autocomplete="off" value="100" aria-labelledby="from" data-gt-slot="main.input">
  </div>
  <button id="swap" class="icon-button" aria-label="${escapeXml(texts.swapAria)}" data-gt="btn:swap" data-gt-slot="option">⇅</button>
  <div class="side">
    <select id="to" class="picker">${choices('USD')}</select>
    <input id="result" class="amount number" readonly tabindex="-1" aria-labelledby="to">
  </div>
  <p id="rate" class="muted small number" dir="ltr">1 CNY ≈ 0.1382 USD</p>
</section>
<h2 class="section-title">${escapeXml(texts.majorCurrenciesTitle)}</h2>
<section id="others" class="card rows"></section>
<button id="save" class="button primary">⚡ ${escapeXml(texts.btnSaveSync)}</button>`,
    data: { currencies, toastSaved: texts.toastSaved },
    script: SCRIPT,
  });
};

/**
 * The line between the two sides relies on the swap button standing between them in the markup.
 * The picker leaves 64px free at its end: 48px for the button and a 16px gap.
 */
const STYLE = `
.converter { position: relative; padding: 0; overflow: hidden; }
.side { padding: 14px 18px 12px; }
.side + .icon-button + .side { border-top: 1px solid var(--border); }
.picker { max-width: calc(100% - 64px); min-height: 44px; border: 0; padding: 0; background: transparent; color: var(--text-muted); font-weight: 600; text-overflow: ellipsis; margin-inline-start: -4px; field-sizing: content; }
.picker option { background: var(--surface); color: var(--text); }
.amount { display: block; width: 100%; padding: 0; border: 0; background: transparent; font-size: 36px; line-height: 1.25; font-weight: 750; letter-spacing: -0.02em; }
#amount { caret-color: var(--accent); }
#result { color: var(--accent-ink); }
#swap { position: absolute; inset-inline-end: 18px; top: 50%; margin-top: -42px; width: 48px; height: 48px; border-radius: 50%; background: var(--accent-soft); color: #fff; font-size: 22px; }
#rate { padding: 12px 18px; background: var(--surface-muted); text-align: center; }
`;

/**
 * Amounts go through dollars: 100 CNY to EUR is 100 * 0.1382 / 1.085, shown as 12.74. An amount
 * that can't be read counts as 0. The source is left out of the rows by identity, which works
 * because currencyOf returns the very objects of PAGE.currencies. Setting a picker's value from
 * code fires no change event, so the swap calls convert() itself. A stored pair is used only if
 * both codes are known; otherwise the options marked in the markup stand.
 */
const SCRIPT = `
const from = find('#from');
const to = find('#to');
const amount = find('#amount');
const writeNumbers = (decimals) => new Intl.NumberFormat(LANGUAGE, {
  minimumFractionDigits: decimals, maximumFractionDigits: decimals, numberingSystem: 'latn',
});
const money = writeNumbers(2);
const rates = writeNumbers(4);
const STORE = 'orvanta_currency_';
const currencyOf = (code) => PAGE.currencies.find((currency) => currency.code === code);

function convert() {
  const source = currencyOf(from.value);
  const target = currencyOf(to.value);
  const value = readMoney(amount.value) || 0;
  find('#result').value = money.format((value * source.rate) / target.rate);
  find('#rate').textContent =
    '1 ' + source.code + ' ≈ ' + rates.format(source.rate / target.rate) + ' ' + target.code;
  find('#others').innerHTML = PAGE.currencies
    .filter((currency) => currency !== source)
    .map(({ code, flag, name, rate }) =>
      '<div class="row"><span class="grow">' + flag + ' ' + code + ' <span class="muted">' + escapeText(name) +
      '</span></span><strong class="number">' + money.format((value * source.rate) / rate) + '</strong></div>')
    .join('');
}

from.addEventListener('change', convert);
to.addEventListener('change', convert);
amount.addEventListener('input', convert);
find('#swap').addEventListener('click', () => {
  [from.value, to.value] = [to.value, from.value];
  convert();
  haptic('light');
});
find('#save').addEventListener('click', () => {
  writeStored(STORE, { from: from.value, to: to.value });
  toast(PAGE.toastSaved);
  haptic('success');
  cloudAction('currency.sync', { meta: { from: from.value, to: to.value, amount: amount.value } });
});

const pair = readStored(STORE) || {};
if (currencyOf(pair.from) && currencyOf(pair.to)) {
  from.value = pair.from;
  to.value = pair.to;
}
convert();
sendReady({ user: USER_NAME, signedIn: SIGNED_IN, requestId: 'currency-ready' });
`;
