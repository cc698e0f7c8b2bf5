/*
 * Builds a page that divides a bill and its tip among several people. The inputs pass their values
 * to keep, and draw computes all amounts afresh from the state, so no result is stored.
 */
import { result, samplePage } from '../sample-page.ts';

/**
 * At the start 48 with a 15% tip makes 55.20, or 27.60 for each of two, with 7.20 of it tip. The
 * bill stays as typed and is not written back while its field has the focus, which would disturb
 * typing. At least one person is counted, so the division never meets zero. The tip buttons are
 * matched to TIPS by position, so both must keep the same order.
 */
export const TIP_SPLITTER = samplePage({
  title: 'Tip Splitter',
  style: `
input { max-width: 132px; text-align: end; font-weight: 650; }
#tips button { flex: 1; padding: 0; }
#people { min-width: 44px; text-align: center; font-weight: 650; }
.stepper { display: flex; align-items: center; }
.stepper button { width: 52px; padding: 0; font-size: 22px; }`,
  body: `${result('Each pays', 'share')}
<form class="card">
<label class="line"><span>Bill</span><input name="bill" type="number" inputmode="decimal" min="0" step="0.01"></label>
<div class="line"><span>People</span><span class="stepper"><button type="button" id="fewer" aria-label="One less">−</button>
<output id="people"></output><button type="button" id="more" aria-label="One more">+</button></span></div>
<span>Tip</span><div id="tips" class="choices" role="group" aria-label="Tip"></div>
</form>`,
  script: `
const TIPS = [0, 10, 15, 20];
state = { bill: 48, tip: 15, people: 2 };
form.bill.oninput = ({ target }) => keep({ bill: target.value });
form.onsubmit = () => false;
at('fewer').onclick = () => keep({ people: Math.max(Number(state.people) - 1, 1) });
at('more').onclick = () => keep({ people: Number(state.people) + 1 });
at('tips').append(...TIPS.map((tip) =>
  make('button', [tip ? tip + '%' : 'None'], { type: 'button', onclick: () => keep({ tip }) })));

const money = (amount) =>
  amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
function draw() {
  const { tip } = state;
  const bill = Math.max(Number(state.bill), 0);
  const people = Math.max(Number(state.people), 1);
  const whole = bill * (1 + tip / 100);
  if (form.bill !== document.activeElement) form.bill.value = state.bill;
  at('people').textContent = people;
  [...at('tips').children].forEach((button, place) => button.setAttribute('aria-pressed', TIPS[place] === Number(tip)));
  at('share').textContent = money(whole / people);
  at('share-note').textContent = money(whole) + ' in all, ' + money(whole - bill) + ' of it tip';
}`,
});
