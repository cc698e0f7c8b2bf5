/** Of the memo page; it works on the page's markup and on kept state. */
export const SMART_MEMO_SCRIPT = `
const { texts } = PAGE;
const editor = find('#editor');
const written = () => editor.value.trim();
const keptAs = 'memos_data_list_' + APP_ID + '_' + (OWNER ? 'u_' + OWNER.replace(/[^A-Za-z0-9_-]/g, '_') : 'guest');
const ask = (type, payload) => callCapability('system.' + type, payload);
const speak = (text) => ask('tts.speak', { text });
/** As the server keeps it: a memo is known again by its text. */
const cloudText = (text) => text.trim().slice(0, 2000);

const hour = 3600000;
const openedAt = Date.now();
let unfolded = null;

const memos = keepState({
  key: keptAs,
  start: [texts.sample1, texts.sample2, texts.sample3].map((text, place) => ({
    id: String(place + 1), text, time: openedAt - (place + 1) * hour })),
  read(stored) {
    const list = Array.isArray(stored) ? stored.filter((memo) => memo && typeof memo.text === 'string') : [];
    return list.length > 0 ? list : null;
  },
  draw(list) {
    find('#memos').innerHTML = list.map(({ id, text }, place) =>
      '<div class="row" data-gt-slot="list.item" data-gt="item:' + place + '"><button class="memo" aria-expanded="' +
      (id === unfolded) + '"><span dir="auto">' + escapeText(text) + '</span></button><button class="icon-button speak" aria-label="' +
      escapeText(texts.ttsReadBtn) + '" data-gt-slot="item.play">' + PAGE.icons.play +
      '</button><button class="icon-button" aria-label="' + escapeText(PAGE.deleteText) + '" data-gt-slot="danger">' +
      PAGE.icons.trash + '</button></div>').join('') || '<p class="empty">' + escapeText(texts.emptyTip) + '</p>';
  },
});

/** Texts of deleted memos: their notes on the server stay, and would come back at every opening. */
const deleted = keepState({
  key: keptAs + '_deleted',
  start: [],
  read: (stored) => (Array.isArray(stored) ? stored : null),
  draw() {},
});

/** Kept on this device with each key: the page may be gone with the next touch. */
const DRAFT = 'memo_draft_';
/** The user's words, while the assistant writes a memo of its own in their place. */
let aside = null;
const keepDraft = () => writeStored(DRAFT, aside === null ? editor.value : aside);

function write(text) {
  editor.value = text;
  keepDraft();
}

function takeBack() {
  if (aside === null) return;
  const own = aside;
  aside = null;
  write([own, editor.value].filter(Boolean).join('\\n\\n'));
}

editor.value = readStored(DRAFT) || '';
editor.addEventListener('input', keepDraft);
// Only the touches of a person are trusted.
editor.addEventListener('pointerdown', ({ isTrusted }) => {
  if (isTrusted || aside !== null) return;
  aside = editor.value;
  editor.value = '';
});
for (const type of ['pointerdown', 'keydown']) {
  window.addEventListener(type, ({ isTrusted }) => isTrusted && takeBack(), true);
}

async function mergeCloudNotes() {
  if (!window.vokt || !window.vokt.call || !(await memos.opening) || !(await deleted.opening)) return;
  const { ok, data } = await callCapability('system.notes.list', { limit: 20 });
  if (!ok || !Array.isArray(data)) return;
  const known = new Set([...memos.value.map(({ text }) => cloudText(text)), ...deleted.value]);
  const found = [];
  for (const note of data) {
    const text = note.text || note.content || note.title || '';
    if (!text || known.has(cloudText(text))) continue;
    known.add(cloudText(text));
    found.push({
      id: note.id || 'cn_' + Math.random().toString(36).slice(2),
      text,
      time: Date.parse(note.createdAt) || Date.now(),
      fromCloud: true,
    });
  }
  if (found.length > 0) memos.change((list) => [...list, ...found]);
}

async function saveMemo() {
  const text = written();
  if (!text) return toast(texts.toastEmpty);
  const time = Date.now();
  const memo = { id: 'm_' + time, text, time };
  write('');
  takeBack();
  if (!(await memos.change((list) => [memo, ...list]))) {
    memos.change((list) => list.filter(({ id }) => id !== memo.id));
    write([text, editor.value].filter(Boolean).join('\\n\\n'));
    return toast(texts.toastNotSaved);
  }
  ask('haptic.trigger', { style: 'success' });
  toast(texts.toastSaved);
  if (deleted.value.includes(cloudText(text))) {
    deleted.change((list) => list.filter((gone) => gone !== cloudText(text)));
  }
  callCapability('system.notes.create', { text, title: text.slice(0, 30), kind: 'ideas' });
}

function deleteMemo(memo) {
  const place = memos.value.indexOf(memo);
  const key = cloudText(memo.text);
  memos.change((list) => list.filter(({ id }) => id !== memo.id));
  deleted.change((list) => [key, ...list.filter((text) => text !== key)].slice(0, 500));
  offerUndo(texts.deletedToast, () => {
    memos.change((list) => putBack(list, place, memo));
    deleted.change((list) => list.filter((text) => text !== key));
  });
}

async function summarize() {
  const text = written();
  if (!text) return toast(texts.toastAiEmpty);
  const button = find('#summarize');
  button.disabled = true;
  toast(texts.toastAiSummarizing);
  let answer = null;
  try {
    answer = await window.vokt.ai.chat(texts.promptAiSummarize + text);
  } catch {}
  button.disabled = false;
  if (!answer || !answer.text) return toast(texts.toastSummaryFailed);
  // The user may have gone on writing.
  write([editor.value.trimEnd(), '【' + texts.aiSummaryTag + '】：' + answer.text].filter(Boolean).join('\\n\\n'));
  toast(texts.toastSummaryCompleted);
}

async function setAlarm() {
  const message = written();
  if (!message) return toast(texts.toastInputBeforeAlarm);
  const { ok } = await ask('alarm.schedule', {
    title: texts.alarmTitle, message, delaySeconds: 300, sound: 'bell', priority: 'high',
    voiceText: texts.alarmVoicePrefix + message,
  });
  if (!ok) return toast(texts.alarmFailedToast);
  ask('ui.alert', {
    title: texts.alarmScheduledTitle, message: texts.alarmScheduledMsg, confirmText: texts.okText });
}

async function checkIdentity() {
  const { ok } = await ask('auth.biometric', { promptMessage: texts.biometricPrompt });
  if (!ok) return toast(texts.authFailedToast);
  ask('ui.alert', {
    title: '🔓 ' + texts.authSuccessTitle, message: texts.authSuccessMsg, confirmText: texts.gotItText });
}

async function copyAll() {
  const text = memos.value.map((memo) => memo.text).join('\\n---\\n');
  if (!text) return toast(texts.noContentCopyToast);
  const { ok } = await ask('clipboard.set', { text });
  toast(ok ? texts.copiedToast : texts.copyFailedToast);
}

function share() {
  if (!written() && memos.value.length === 0) return toast(texts.noContentShareToast);
  ask('share.open', { title: texts.shareTitle, url: PAGE.site });
}

function close() {
  if (window.vokt && window.vokt.close) window.vokt.close();
}

async function leaveByBackKey() {
  if (written()) {
    const { action } = await ask('ui.alert', { title: texts.unsavedTitle, message: texts.unsavedMsg, showCancel: true });
    if (action !== 'confirm') return;
    write('');
  }
  await ask('backHandler.intercept', { enabled: false });
  close();
}

const onClick = (selector, act) => find(selector).addEventListener('click', act);
onClick('#close', close);
onClick('#save', saveMemo);
onClick('#summarize', summarize);
onClick('#read', () => (written() ? speak(written()) : toast(texts.toastNoTts)));
onClick('#alarm', setAlarm);
onClick('#unlock', checkIdentity);
onClick('#copy', copyAll);
onClick('#share', share);
onClick('#memos', ({ target }) => {
  const button = target.closest('button');
  const memo = button && memos.value[findAll('.row').indexOf(button.closest('.row'))];
  if (!memo) return;
  if (button.classList.contains('speak')) speak(memo.text);
  else if (button.classList.contains('memo')) {
    unfolded = button.getAttribute('aria-expanded') === 'true' ? null : memo.id;
    findAll('.memo').forEach((row) => row.setAttribute('aria-expanded', String(row === button && unfolded !== null)));
  } else deleteMemo(memo);
});

if (window.vokt && window.vokt.system) {
  ask('backHandler.intercept', { enabled: true });
  window.vokt.onBackPressed = leaveByBackKey;
}
mergeCloudNotes();
`;
