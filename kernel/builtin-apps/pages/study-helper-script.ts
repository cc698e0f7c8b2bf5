/** Of the study page; it works on the page's markup. */
export const STUDY_HELPER_SCRIPT = `
const { texts, subjects } = PAGE;
const TOPICS = 'study_helper_topics_';
const SESSION = 'study_helper_session_';
const FULL = 1500;
const twoDigits = (number) => String(number).padStart(2, '0');

let minutes = 45;
/**
 * "endsAt" stands while the time runs: it is measured by the clock, since a page's own timers stand still while the
 * phone sleeps. Kept, so that a session outlives a closed page.
 */
let session = { left: FULL, endsAt: null, subject: 0, ...readSession() };
let topics = readTopics() || PAGE.samples;

function readSession() {
  const { left, endsAt, subject } = readStored(SESSION) || {};
  const isSound = left >= 0 && left <= FULL && (endsAt === null || endsAt > 0) && subject in subjects;
  return isSound ? { left, endsAt, subject } : {};
}

function readTopics() {
  const stored = readStored(TOPICS);
  const found = Array.isArray(stored) ? stored.filter((topic) => topic && typeof topic.text === 'string') : [];
  return found.length > 0 ? found : null;
}

function secondsLeft() {
  const { left, endsAt } = session;
  return endsAt === null ? left : Math.min(FULL, Math.max(0, Math.ceil((endsAt - Date.now()) / 1000)));
}

function sayState(left) {
  if (session.endsAt !== null) return texts.btnPause;
  if (left === 0) return texts.btnCompleted;
  return left === FULL ? texts.btnStart : texts.btnResume;
}

function drawTimer() {
  const left = secondsLeft();
  find('.timer time').textContent = twoDigits(Math.floor(left / 60)) + ':' + twoDigits(left % 60);
  find('.bar i').style.width = (1 - left / FULL) * 100 + '%';
  find('#toggle').textContent = sayState(left);
  find('#toggle').classList.toggle('running', session.endsAt !== null);
  find('#minutes').textContent = minutes;
  findAll('.chip').forEach((chip, place) => chip.setAttribute('aria-pressed', String(place === session.subject)));
}

function drawTopics() {
  find('#topics').innerHTML = topics.map(({ text, tag, done }, place) =>
    '<div class="card topic' + (done ? ' done' : '') + '" data-gt-slot="list.item" data-gt-nth="' + place +
    '"><button role="checkbox" aria-checked="' + Boolean(done) + '" data-gt-slot="item.toggle" data-gt-nth="' + place +
    '"><span class="box">' + PAGE.check + '</span><span class="grow"><span class="text" dir="auto">' + escapeText(text) +
    '</span><span class="tag">' + escapeText(tag || texts.defaultTag) + '</span></span></button><button class="icon-button" aria-label="' +
    escapeText(PAGE.remove) + '" data-gt-slot="danger" data-gt-nth="' + place + '">' + PAGE.trash + '</button></div>').join('');
  find('#count').textContent = topics.length + ' ' + texts.unitItems;
  find('#learned').textContent = topics.filter(({ done }) => done).length;
}

function setSession(change) {
  session = { ...session, ...change };
  writeStored(SESSION, session);
  drawTimer();
}

function setTopics(next) {
  topics = next;
  writeStored(TOPICS, topics);
  drawTopics();
  sendEvent('study.topics.sync', { count: topics.length });
}

function tick() {
  if (session.endsAt === null) return;
  if (secondsLeft() > 0) return drawTimer();
  minutes += FULL / 60;
  setSession({ left: 0, endsAt: null });
  haptic('success');
  sendEvent('study.session.completed', { subject: subjects[session.subject], duration: FULL / 60 });
}

find('#toggle').addEventListener('click', () => {
  const isRunning = session.endsAt !== null;
  tick();
  // The last second had just passed: the press was meant for a running session.
  if (isRunning && session.endsAt === null) return;
  const subject = subjects[session.subject];
  const remaining = secondsLeft() || FULL;
  setSession({ left: remaining, endsAt: isRunning ? null : Date.now() + remaining * 1000 });
  if (isRunning) sendEvent('study.timer.pause', { subject, remaining });
  else sendEvent('study.timer.start', { subject });
});
find('#reset').addEventListener('click', () => setSession({ left: FULL, endsAt: null }));
findAll('.chip').forEach((chip, place) => chip.addEventListener('click', () => setSession({ subject: place })));

find('.entry').addEventListener('submit', (event) => {
  event.preventDefault();
  const field = find('#topic');
  const text = field.value.trim();
  field.value = '';
  if (!text) return;
  setTopics([{ id: Date.now().toString(36), text, tag: subjects[session.subject], done: false }, ...topics]);
});

function remove(place) {
  const gone = topics[place];
  setTopics(topics.filter((topic) => topic !== gone));
  offerUndo(texts.deletedToast, () => setTopics(putBack(topics, place, gone)));
}

find('#topics').addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  if (!button) return;
  const place = findAll('.topic').indexOf(button.closest('.topic'));
  if (button.classList.contains('icon-button')) remove(place);
  else setTopics(topics.map((topic, at) => (at === place ? { ...topic, done: !topic.done } : topic)));
});

const sayReady = () => sendReady({ requestId: 'study-ready' });
sayReady();
// The app may reach the page only once it is parsed.
document.addEventListener('DOMContentLoaded', sayReady);
drawTopics();
drawTimer();
whenStoredElsewhere(() => {
  topics = readTopics() || PAGE.samples;
  drawTopics();
});
tick();
setInterval(tick, 250);
document.addEventListener('visibilitychange', tick);
`;
