import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';

export const generateHabitsHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const texts = setting.i18n.texts.habits;
  const habits = [texts.sample1, texts.sample2, texts.sample3, texts.sample4];
  const title = `Habit Tracker · ${texts.titleSuffix}`;
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge: 'NATIVE APP', title, subtitle: texts.subtitle, account: true })}
<section class="card stats">
  <div><strong id="done" class="number" dir="ltr" data-gt-slot="status">0 / ${habits.length}</strong><span class="muted small">${escapeXml(texts.statTodayDone)}</span></div>
  <div><strong id="rate" class="number" dir="ltr">0%</strong><span class="muted small">${escapeXml(texts.statCompletionRate)}</span></div>
  <div class="bar" aria-hidden="true"><i></i></div>
</section>
<section id="habits" data-gt-slot="main.result"></section>
${devFooter(setting)}`,
    data: {
      habits: habits.map((text, place) => ({ id: `habit-${place + 1}`, text })),
      texts,
      language: setting.i18n.langCode,
      check: pageIcon('check', 18),
    },
    script: SCRIPT,
  });
};

const STYLE = `
.stats { display: grid; grid-template-columns: 1fr 1fr; gap: 14px 12px; }
.stats > div { display: flex; flex-direction: column; align-items: flex-start; min-width: 0; }
.stats strong { font-size: 30px; line-height: 1.2; font-weight: 800; letter-spacing: -0.02em; }
.stats .bar { grid-column: 1 / -1; height: 8px; border-radius: 4px; background: var(--surface-muted); overflow: hidden; }
.bar i { display: block; width: 0; height: 100%; border-radius: 4px; background: var(--success); transition: width 0.35s; }
#habits { display: flex; flex-direction: column; gap: 10px; }
.habit { display: flex; align-items: center; gap: 12px; width: 100%; min-height: 68px; padding: 12px 14px; color: var(--text); text-align: start; cursor: pointer; }
.habit .box { display: flex; align-items: center; justify-content: center; flex: none; width: 30px; height: 30px; border: 2px solid var(--text-muted); border-radius: 50%; color: transparent; }
.habit .streak { flex: none; padding: 4px 10px; border-radius: 999px; background: var(--surface-muted); font-size: 13px; font-weight: 650; white-space: nowrap; }
.habit.done { border-color: rgb(16 185 129 / 0.4); background: linear-gradient(rgb(16 185 129 / 0.12), rgb(16 185 129 / 0.12)), var(--surface); }
.habit.done .grow { color: var(--text-muted); text-decoration: line-through; }
.habit.done .box { border-color: #059669; background: #059669; color: #fff; }
.habit.busy .box { border-color: var(--accent); animation: wait 0.8s ease-in-out infinite alternate; }
@keyframes wait { to { opacity: 0.3; } }
`;

const SCRIPT = `
const { texts } = PAGE;
const keptAs = 'habits_';
const days = new Intl.NumberFormat(PAGE.language + '-u-nu-latn', { style: 'unit', unit: 'day', unitDisplay: 'long' });
/** By habit: the day of its last check-in, and how many days in a row it had then. */
let checkIns = readStored(keptAs) || {};
let waitingFor = null;

/** Counted in the user's own days, not in those of Greenwich. */
function today() {
  const now = new Date();
  return Math.round(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / 86400000);
}

/**
 * "streak" are the days before today. A check-in of tomorrow counts as today's: who flies west over midnight has the same
 * day twice.
 */
function stateOf({ id }) {
  const { day, streak } = checkIns[id] || {};
  const ago = today() - day;
  const done = ago === 0 || ago === -1;
  return { done, streak: done ? streak - 1 : ago === 1 ? streak : 0 };
}

function draw() {
  const states = PAGE.habits.map(stateOf);
  find('#habits').innerHTML = PAGE.habits.map(({ id, text }, place) => {
    const { done, streak } = states[place];
    const look = (done ? ' done' : '') + (waitingFor === id ? ' busy' : '');
    return '<button class="card habit' + look + '" role="checkbox" aria-checked="' + done + '" data-gt="item:' + escapeText(id) +
      '" data-gt-slot="list.item" data-gt-nth="' + place + '"><span class="box" data-gt-slot="item.toggle" data-gt-nth="' +
      place + '">' + PAGE.check + '</span><span class="grow">' + escapeText(text) + '</span><span class="streak number">🔥 ' +
      escapeText(days.format(streak + (done ? 1 : 0))) + '</span></button>';
  }).join('');
  const count = states.filter(({ done }) => done).length;
  const rate = Math.round((count / states.length) * 100) + '%';
  find('#done').textContent = count + ' / ' + states.length;
  find('#rate').textContent = rate;
  find('.bar i').style.width = rate;
}

const say = (payload) => sendEvent('toast', payload);

async function checkIn(habit) {
  const { done, streak } = stateOf(habit);
  if (done) return say(texts.toastAlreadyDone);
  if (!SIGNED_IN) return say(texts.toastSignIn);
  if (waitingFor) return;
  const { id, text } = habit;
  waitingFor = id;
  draw();
  const { ok, reason } = await callCapability('habit.checkin', { habitId: id, text, appId: APP_ID });
  waitingFor = null;
  if (ok) {
    checkIns[id] = { day: today(), streak: streak + 1 };
    writeStored(keptAs, checkIns);
    sendEvent('habit_toggled', undefined, { user: USER_NAME, habitId: id, done: true });
  } else say(reason || texts.toastOffline);
  draw();
}

find('#habits').addEventListener('click', ({ target }) => {
  const place = findAll('.habit').indexOf(target.closest('.habit'));
  if (place >= 0) checkIn(PAGE.habits[place]);
});
// The day may have changed while the phone slept.
document.addEventListener('visibilitychange', draw);
whenStoredElsewhere(() => {
  checkIns = readStored(keptAs) || {};
  draw();
});

window.__ORVANTA_USER__ = { username: USER_NAME, signedIn: SIGNED_IN };
draw();
sendReady({ user: USER_NAME, signedIn: SIGNED_IN, requestId: 'built-in-habits' });
`;
