/*
 * Builds the HTML document of a water counter: the generator joins markup, style and script, and
 * hands the drinks, the goal and the ring's length over as data, which the script reads from PAGE.
 * In the page, a press on a drink adds to the day's total, redraws the ring and stores the total
 * under a key made of the date. openDay comes before each change of the total, so a page left open
 * past midnight goes on from the new day's stored value. When the value was stored elsewhere, day
 * is emptied first, which forces a fresh read.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';

/**
 * In millilitres. The goal is told on the press that crosses it: from 1800 a drink of 350 gives
 * 2150, which reaches 2000, and the next drink gets the plain toast again.
 */
const GOAL = 2000;
/**
 * Circumference of the circle with r 90 in the markup, about 565.5. It is both the dash length and
 * the first offset, so the arc starts empty. At 500 of 2000 the script sets the offset to three
 * quarters of it, about 424.1, and a quarter is drawn. A new r in the markup needs the same change
 * here.
 */
const RING = 2 * Math.PI * 90;

/**
 * STYLE and SCRIPT are declared further down. That works because they are read when the function
 * is called, after the module has run.
 */
export const generateWaterTrackerHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const texts = setting.i18n.texts.water;
  // The script finds the drink of a button by its place among the buttons, so markup and data must
  // both come from this list in the same order.
  const drinks = [
    { icon: '🥛', amount: 200, caption: texts.descCup, label: texts.actionCup },
    { icon: '☕', amount: 350, caption: texts.descMug, label: texts.actionMug },
    { icon: '🍶', amount: 500, caption: texts.descBottle, label: texts.actionBottle },
  ];
  const buttons = drinks.map(
    ({ icon, amount, caption }, place) =>
      `<button class="card drink" data-gt="btn:water_${amount}" data-gt-slot="option" data-gt-nth="${place}"><span class="icon">${icon}</span><strong class="number" dir="ltr">+${amount}ml</strong><span class="muted small">${escapeXml(caption)}</span></button>`,
  );
  // The markup shows 0 and an empty arc until showToday puts in the stored total. The names in
  // data are those the script reads from PAGE, so a rename has to be made in both.
  return buildPageDocument(setting, {
    title: texts.title,
    style: STYLE,
    body: `
${pageHeader(setting, texts)}
<section class="card ring">
  <svg viewBox="0 0 200 200" fill="none" stroke-width="14" stroke-linecap="round" aria-hidden="true">
    <circle cx="100" cy="100" r="90" stroke="var(--surface-muted)"/>
    <circle id="arc" cx="100" cy="100" r="90" stroke="var(--water)" stroke-dasharray="${RING}" stroke-dashoffset="${RING}" transform="rotate(-90 100 100)"/>
  </svg>
  <div class="middle" role="status" dir="ltr">
    <span class="drop">💧</span>
    <p class="number"><strong id="total" data-gt-slot="status">0</strong> ml</p>
    <p class="muted number">/ ${GOAL} ml</p>
  </div>
</section>
<div class="drinks" data-gt-slot="main.submit">${buttons.join('')}</div>
<button id="reset" class="button reset">${escapeXml(texts.btnReset)}</button>`,
    data: { drinks, goal: GOAL, ring: RING, goalToast: texts.goalAchievedToast },
    script: SCRIPT,
  });
};

/**
 * The transition on #arc makes the ring glide for half a second when draw sets a new offset. The
 * middle is laid over the svg and is placed against .ring, which is why that one is relative.
 */
const STYLE = `
:root { --water: #0EA5E9; }
.ring { position: relative; display: flex; justify-content: center; padding: 24px; }
.ring svg { width: 100%; max-width: 264px; padding: 0; overflow: visible; }
#arc { transition: stroke-dashoffset 0.5s; }
.middle { position: absolute; inset: 0; display: flex; flex-direction: column; align-items: center; justify-content: center; }
.drop { font-size: 32px; line-height: 1.2; }
#total { font-size: 48px; line-height: 1.15; font-weight: 800; letter-spacing: -0.03em; }
.drinks { display: grid; grid-template-columns: repeat(3, 1fr); gap: 10px; }
.drink { display: flex; flex-direction: column; align-items: center; gap: 2px; padding: 14px 6px; color: var(--text); cursor: pointer; overflow-wrap: anywhere; }
.drink .icon { font-size: 28px; line-height: 1.3; }
.reset { background: transparent; color: var(--text-muted); font-weight: 600; }
`;

/**
 * Page code held as text, so the type checker does not see into it. It calls helpers such as find,
 * readOwn and toast, which the document has to define before it runs. A stored value that is no
 * number counts as 0 and one below zero is raised to 0. Past the goal the total goes on growing
 * while the ring stays full.
 */
const SCRIPT = `
/** The days are the user's, whatever page of this kind they were counted on. */
const dayKey = () => 'water_' + new Date().toDateString();
let total = 0;
let day = '';

/** A page may stay open overnight: what was drunk yesterday is none of today's. */
function openDay() {
  if (day === dayKey()) return;
  day = dayKey();
  total = Math.max(0, Number.parseInt(readOwn(day), 10) || 0);
}

function draw() {
  find('#total').textContent = total;
  find('#arc').style.strokeDashoffset = PAGE.ring * (1 - Math.min(1, total / PAGE.goal));
  // A round cap shows a dot for nothing.
  find('#arc').style.visibility = total > 0 ? 'visible' : 'hidden';
}

function drink({ amount, label }) {
  openDay();
  const before = total;
  total += amount;
  draw();
  haptic('light');
  if (before < PAGE.goal && total >= PAGE.goal) {
    haptic('success');
    toast(PAGE.goalToast);
    cloudAction('water.goal_reached', { amount: total, credits: 3 });
  } else toast('+ ' + amount + ' ml (' + label + ')');
  writeOwn(day, total);
}

findAll('.drink').forEach((button, place) => button.addEventListener('click', () => drink(PAGE.drinks[place])));
find('#reset').addEventListener('click', () => {
  openDay();
  total = 0;
  draw();
  try {
    localStorage.removeItem(ownName(day));
  } catch {}
  haptic('light');
});

function showToday() {
  openDay();
  draw();
}

showToday();
document.addEventListener('visibilitychange', showToday);
whenStoredElsewhere(() => {
  day = '';
  showToday();
});
sendReady({ user: USER_NAME, signedIn: SIGNED_IN, requestId: 'water-ready' });
`;
