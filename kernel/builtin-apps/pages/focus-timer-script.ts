/** Of the focus timer; it works on the page's markup. */
export const FOCUS_TIMER_SCRIPT = `
const { texts } = PAGE;
const toggle = find('#toggle');
const status = find('#status');
const keptAs = 'focus_timer_';
const twoDigits = (number) => String(number).padStart(2, '0');

/**
 * "endsAt" stands while the time runs: it is measured by the clock, since a page's own timers stand still while the
 * phone sleeps. Kept, so that a countdown outlives a closed page.
 */
let countdown = { total: 1500, left: 1500, endsAt: null };

const LOOKS = {
  ready: [texts.btnStart, texts.statusReady],
  focusing: [texts.btnPause, texts.statusFocusing],
  paused: [texts.btnResume, texts.statusPaused],
  completed: [texts.btnCompleted, texts.btnCompleted],
};

function secondsLeft() {
  const { left, endsAt, total } = countdown;
  return endsAt === null ? left : Math.min(total, Math.max(0, Math.ceil((endsAt - Date.now()) / 1000)));
}

function phase() {
  if (countdown.endsAt !== null) return 'focusing';
  if (countdown.left === 0) return 'completed';
  return countdown.left === countdown.total ? 'ready' : 'paused';
}

function drawTimer() {
  const left = secondsLeft();
  const look = phase();
  find('#timer time').textContent = twoDigits(Math.floor(left / 60)) + ':' + twoDigits(left % 60);
  find('#arc').style.strokeDashoffset = PAGE.ring * (1 - left / countdown.total);
  find('#arc').style.visibility = left > 0 ? 'visible' : 'hidden';
  [toggle.textContent, status.textContent] = LOOKS[look];
  toggle.classList.toggle('focusing', look === 'focusing');
  status.className = look;
  findAll('#modes button').forEach((button) =>
    button.setAttribute('aria-pressed', String(button.dataset.minutes * 60 === countdown.total)));
}

function drawClock() {
  const now = new Date();
  find('#clock time').textContent = [now.getHours(), now.getMinutes(), now.getSeconds()].map(twoDigits).join(':');
  find('#date').textContent =
    now.toLocaleDateString(LANGUAGE, { year: 'numeric', month: 'numeric', day: 'numeric' }) + ' · ' + PAGE.days[now.getDay()];
}

function setCountdown(change) {
  countdown = { ...countdown, ...change };
  writeStored(keptAs, countdown);
  drawTimer();
}

function tick() {
  drawClock();
  if (countdown.endsAt === null) return;
  if (secondsLeft() > 0) return drawTimer();
  setCountdown({ left: 0, endsAt: null });
  sendEvent('timer_completed', undefined, { user: USER_NAME });
  if (window.vokt && window.vokt.call) {
    callCapability('focus.complete', { durationMinutes: Math.round(countdown.total / 60) });
  }
}

function showView(view) {
  findAll('[data-view]').forEach((tab) => tab.setAttribute('aria-pressed', String(tab.dataset.view === view)));
  find('#clock').hidden = view !== 'clock';
  for (const part of ['#timer', '#modes', '#controls']) find(part).hidden = view === 'clock';
  sendEvent('mode_changed', undefined, { mode: view });
}

function reset(total) {
  setCountdown({ total, left: total, endsAt: null });
  sendEvent('timer_reset', undefined, { user: USER_NAME });
}

toggle.addEventListener('click', () => {
  const isRunning = countdown.endsAt !== null;
  tick();
  // The last second had just passed: the press was meant for a running countdown.
  if (isRunning && countdown.endsAt === null) return;
  const remaining = secondsLeft() || countdown.total;
  setCountdown(isRunning ? { left: remaining, endsAt: null } : { left: remaining, endsAt: Date.now() + remaining * 1000 });
  sendEvent(isRunning ? 'timer_paused' : 'timer_started', undefined, { user: USER_NAME, remaining });
});
find('#reset').addEventListener('click', () => reset(countdown.total));
findAll('#modes button').forEach((button) =>
  button.addEventListener('click', () => reset(button.dataset.minutes * 60)));
findAll('[data-view]').forEach((tab) => tab.addEventListener('click', () => showView(tab.dataset.view)));

window.__ORVANTA_USER__ = { ...window.__ORVANTA_USER__, username: USER_NAME, signedIn: SIGNED_IN };
const kept = readStored(keptAs);
if (kept && kept.total > 0 && kept.left >= 0 && kept.left <= kept.total) countdown = { ...countdown, ...kept };
showView(PAGE.view);
drawTimer();
tick();
setInterval(tick, 250);
document.addEventListener('visibilitychange', tick);
sendReady({ user: USER_NAME, signedIn: SIGNED_IN, requestId: 'built-in-host' });
`;
