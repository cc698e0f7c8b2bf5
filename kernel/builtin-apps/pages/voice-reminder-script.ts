/** Of the reminder page; it works on the page's markup. */
export const VOICE_REMINDER_SCRIPT = `
const { texts } = PAGE;
const DELAYS = [10, 30, 60, 300, 900, 1500];
const language = PAGE.language + '-u-nu-latn';
const hasApp = Boolean(window.vokt && window.vokt.system && window.vokt.call);
const fill = (sentence, values) => sentence.replace(/\\{(\\w+)\\}/g, (_, name) => values[name]);

const unit = (name) => new Intl.NumberFormat(language, { style: 'unit', unit: name, unitDisplay: 'short' });
const minuteText = unit('minute');
const secondText = unit('second');
const timeText = (seconds) =>
  (seconds >= 60 ? minuteText.format(Math.floor(seconds / 60)) + ' ' : '') + secondText.format(seconds % 60);
/** "in 5 minutes": whole units only, as the delays are. */
const whenText = (seconds) => {
  const relative = new Intl.RelativeTimeFormat(language);
  return seconds % 60 === 0 ? relative.format(seconds / 60, 'minute') : relative.format(seconds, 'second');
};

// By the clock: a page's own timers stand still while the phone sleeps.
const startOne = (id, text, totalSeconds) =>
  ({ id, text, totalSeconds, endsAt: Date.now() + totalSeconds * 1000, done: false, alarming: false });
const secondsLeft = ({ endsAt, totalSeconds }) =>
  Math.min(totalSeconds, Math.max(0, Math.ceil((endsAt - Date.now()) / 1000)));

const STORE = 'voice_reminders_';
let reminders = load() || [startOne('init-1', texts.init1, 15), startOne('init-2', texts.init2, 120)];

/** What fell due while the page was closed has been told by the app. */
function load() {
  const stored = readStored(STORE);
  if (!Array.isArray(stored)) return null;
  return stored.filter((one) => one && typeof one.text === 'string').map((one) =>
    ({ ...one, alarming: false, done: one.done || secondsLeft(one) === 0 }));
}

function change(next) {
  reminders = next;
  writeStored(STORE, reminders);
  draw();
}

const pillText = (reminder) =>
  reminder.done ? texts.reminderDone : fill(texts.reminderCountdown, { time: timeText(secondsLeft(reminder)) });

function draw() {
  find('#count').textContent = reminders.length;
  find('#clear').hidden = !reminders.some(({ done }) => done);
  find('#reminders').innerHTML = reminders.map((reminder, place) =>
    '<div class="row reminder' + (reminder.done ? ' done' : '') + (reminder.alarming ? ' alarming' : '') +
    '" data-gt-slot="list.item" data-gt-nth="' + place + '"><span class="grow"><span class="text" dir="auto">' +
    escapeText(reminder.text) + '</span><span class="pill number">' + escapeText(pillText(reminder)) +
    '</span></span><button class="icon-button speak" aria-label="' + escapeText(texts.btnSpeak) +
    '" data-gt-slot="item.play" data-gt-nth="' + place + '">' + PAGE.icons.play +
    '</button><button class="icon-button" aria-label="' + escapeText(PAGE.remove) + '" data-gt-slot="danger" data-gt-nth="' +
    place + '">' + PAGE.icons.close + '</button></div>').join('') ||
    '<p class="empty">' + escapeText(texts.emptyState) + '</p>';
}

let speech = 0;

/** One voice at a time: a new text cuts off the one before. Resolves when this text has ended, in whichever way. */
async function speak(text) {
  speech += 1;
  const own = speech;
  const show = (status, isSpeaking) => {
    if (own !== speech) return;
    find('#voice').textContent = status;
    find('.voice').classList.toggle('speaking', isSpeaking);
  };
  const canSpeak = window.speechSynthesis && window.SpeechSynthesisUtterance;
  if (!canSpeak && !hasApp) return show(texts.voiceSilent, false);
  show(fill(texts.voicePlaying, { text: Array.from(text).slice(0, 10).join('') }), true);
  const ending = await (canSpeak ? speakHere(text) : speakByApp(text));
  show({ ended: texts.voiceReady, failed: texts.voiceDone, silent: texts.voiceSilent }[ending], false);
}

function speakHere(text) {
  return new Promise((resolve) => {
    const utterance = new SpeechSynthesisUtterance(text);
    utterance.lang = PAGE.voice;
    utterance.onend = () => resolve('ended');
    utterance.onerror = () => resolve(window.speechSynthesis.getVoices().length > 0 ? 'failed' : 'silent');
    // Without a voice for the language some browsers never say that they are done.
    setTimeout(() => resolve('failed'), 6000 + text.length * 250);
    window.speechSynthesis.cancel();
    window.speechSynthesis.speak(utterance);
  });
}

/** A phone's web view has no voice of its own. */
async function speakByApp(text) {
  await callCapability('system.tts.stop', {});
  const { ok } = await callCapability('system.tts.speak', { text, language: PAGE.voice, rate: 1, pitch: 1 });
  return ok ? 'ended' : 'silent';
}

const sayReminder = (text) => speak(fill(texts.alarmVoice, { text }));

async function ring(due) {
  for (const reminder of due) Object.assign(reminder, { done: true, alarming: true });
  draw();
  haptic('success');
  await sayReminder(due.map(({ text }) => text).join(', '));
  for (const reminder of due) reminder.alarming = false;
  draw();
}

function tick() {
  const due = reminders.filter((reminder) => !reminder.done && secondsLeft(reminder) === 0);
  if (due.length > 0) ring(due);
  // In place: a new list would take the button away from under a finger.
  else findAll('.reminder .pill').forEach((pill, place) => {
    pill.textContent = pillText(reminders[place]);
  });
}

async function setAlarm({ id, text, totalSeconds }) {
  if (!hasApp) return;
  const { ok } = await callCapability('system.alarm.schedule', {
    taskId: id,
    title: PAGE.badge,
    message: text,
    voiceText: fill(texts.alarmVoice, { text }),
    delaySeconds: totalSeconds,
    sound: 'bell',
    priority: totalSeconds <= 30 ? 'high' : 'normal',
    context: { source: 'voice_reminder', text, seconds: totalSeconds },
  });
  if (!ok) toast(texts.onlyWhileOpenToast);
}

function remove(reminder) {
  if (hasApp) callCapability('system.alarm.cancel', { taskId: reminder.id });
  change(reminders.filter((other) => other !== reminder));
}

find('#delay').innerHTML = DELAYS.map((seconds) =>
  '<option value="' + seconds + '">' + escapeText(whenText(seconds)) + '</option>').join('');
find('#delay').value = 60;

findAll('.new .chip').forEach((chip, place) => chip.addEventListener('click', () => {
  const { text, seconds } = PAGE.wishes[place];
  find('#wish').value = text;
  find('#delay').value = seconds;
}));
find('.new').addEventListener('submit', (event) => {
  event.preventDefault();
  const field = find('#wish');
  const text = field.value.trim() || texts.defaultTask;
  const seconds = Number.parseInt(find('#delay').value, 10) || 60;
  const reminder = startOne('r-' + Date.now(), text, seconds);
  field.value = '';
  field.blur();
  change([reminder, ...reminders]);
  speak(fill(texts.setVoice, { time: whenText(seconds), text }));
  setAlarm(reminder);
});
find('#test').addEventListener('click', () => speak(texts.voiceTestMsg));
find('#clear').addEventListener('click', () => change(reminders.filter(({ done }) => !done)));
find('#reminders').addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  const reminder = button && reminders[findAll('.reminder').indexOf(button.closest('.reminder'))];
  if (!reminder) return;
  if (button.classList.contains('speak')) sayReminder(reminder.text);
  else remove(reminder);
});

draw();
whenStoredElsewhere(() => {
  reminders = load() || reminders;
  draw();
});
setInterval(tick, 250);
document.addEventListener('visibilitychange', tick);
sendReady({ version: '1.0.0' });
`;
