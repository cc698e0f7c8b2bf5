/*
 * Builds the HTML of a task board that shows one of three states at a time, each behind a tab with
 * its count. The generator writes tabs, entry form and an empty list; the script fills them from
 * the kept tasks and redraws as these change. Adding, moving, deleting and undoing all go through
 * the same kept board, while the tab on show is held only in the page and begins at the first
 * state.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';
import { WALLET_TEXTS } from '@/kernel/i18n/english/wallet';
import { textsIn } from '@/kernel/i18n/texts';
import { KEPT_STATE_SCRIPT } from './kept-state-script';

/**
 * Tasks never pass through here: the generator supplies words and an icon, and the script brings
 * its own samples, made from those words.
 */
export const generateTasksBoardHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  // The locale is needed besides the texts because the name of the credit unit comes from the
  // wallet's texts, looked up separately below.
  const { locale, texts } = setting.i18n;
  // What is left in "words" becomes PAGE.texts in the script, so a key removed from it can break a
  // label there even if this function doesn't use it.
  const { appTitle, badge, subtitle, ...words } = texts.tasksBoard;
  const tabs = [words.tabTodo, words.tabDoing, words.tabDone].map(
    (label, place) =>
      `<button role="tab" aria-selected="${place === 0}" data-gt-slot="nav.tab" data-gt-nth="${place}">${escapeXml(label)}<span class="count number"></span></button>`,
  );
  // KEPT_STATE_SCRIPT is joined in front, so that what it declares is ready when SCRIPT runs its
  // top-level code.
  return buildPageDocument(setting, {
    title: `Reference Tasks · ${appTitle}`,
    style: STYLE,
    body: `
${pageHeader(setting, { badge, title: appTitle, subtitle, account: true })}
<div class="segments" role="tablist">${tabs.join('')}</div>
<form class="entry">
  <input id="title" class="field" enterkeyhint="done" autocomplete="off" maxlength="500" placeholder="${escapeXml(words.inputPlaceholder)}" aria-label="${escapeXml(words.inputPlaceholder)}" data-gt-slot="main.input">
  <button class="button primary" data-gt-slot="main.submit">${escapeXml(words.addBtn)}</button>
</form>
<section id="list" class="card rows"></section>`,
    data: {
      texts: words,
      credits: textsIn(locale, WALLET_TEXTS).creditUnitName,
      trash: pageIcon('trash'),
    },
    script: KEPT_STATE_SCRIPT + SCRIPT,
  });
};

/**
 * "doing" and "done" sit on each row, which takes the state on show as its class; so finished
 * titles are struck through without a rule per task. The minimum height of the count equals its
 * line height, which keeps the tabs from growing once the numbers arrive.
 */
const STYLE = `
.count { display: block; min-height: 22px; font-size: 18px; line-height: 22px; }
.entry { display: flex; gap: 8px; }
.entry .field { flex: 1; min-width: 0; background: var(--surface); }
.row .button { min-height: 44px; padding: 6px 14px; border-radius: 14px; font-size: 14px; }
.row .icon-button { margin-inline: -6px -10px; }
.doing .button { color: var(--accent-ink); }
.done .grow { color: var(--text-muted); text-decoration: line-through; }
`;

const SCRIPT = `
const STATES = ['todo', 'doing', 'done'];
const MOVES = { todo: PAGE.texts.btnStart, doing: PAGE.texts.btnFinish, done: PAGE.texts.btnReopen };
const tabs = findAll('[role=tab]');
const field = find('#title');
let shown = 'todo';

const now = Date.now();
const samples = [[PAGE.texts.sample1, 'done'], [PAGE.texts.sample2, 'doing'], [PAGE.texts.sample3, 'todo']].map(
  ([title, status], place) => ({ id: String(place + 1), title, status, updatedAt: now }));

const isTask = (task) => task && typeof task.id === 'string' && typeof task.title === 'string' && STATES.includes(task.status);
const board = keepState({
  key: 'lumekit_tasks_' + APP_ID,
  start: samples,
  read(stored) {
    const tasks = Array.isArray(stored) ? stored.filter(isTask) : [];
    return tasks.length > 0 ? tasks : null;
  },
  draw,
});

function draw(tasks) {
  tabs.forEach((tab, place) => {
    tab.setAttribute('aria-selected', String(STATES[place] === shown));
    find('.count', tab).textContent = tasks.filter(({ status }) => status === STATES[place]).length;
  });
  const rows = tasks.filter(({ status }) => status === shown).map(({ id, title }) =>
    '<div class="row ' + shown + '" data-gt-slot="list.item" data-id="' + escapeText(id) + '"><span class="grow" dir="auto">' +
    escapeText(title) + '</span><button class="button" data-gt="btn:move_task" data-gt-slot="item.toggle">' +
    escapeText(MOVES[shown]) + '</button><button class="icon-button" aria-label="' + escapeText(PAGE.texts.btnDel) + '">' +
    PAGE.trash + '</button></div>');
  find('#list').innerHTML = rows.join('') || '<p class="empty">' + escapeText(PAGE.texts.emptyList) + '</p>';
}

function addTask(title) {
  const task = { id: String(Date.now()), title, status: shown === 'done' ? 'todo' : shown, updatedAt: Date.now() };
  board.change((tasks) => [...tasks, task]);
  sendEvent('kanban_task_added', undefined, { text: title });
}

function moveTask({ id, title, status: from }) {
  const to = STATES[(STATES.indexOf(from) + 1) % STATES.length];
  const updatedAt = Date.now();
  board.change((tasks) => tasks.map((task) => (task.id === id ? { ...task, status: to, updatedAt } : task)));
  sendEvent('kanban_task_moved', undefined, { taskId: id, from, to });
  if (to === 'done') claimReward(id, title);
}

async function claimReward(taskId, text) {
  const showText = (payload) => post({ type: 'runtime.event', event: 'toast', payload });
  if (!SIGNED_IN) return showText(PAGE.texts.signInRewardHint);
  const { ok, reward_amount: reward } = await callCapability('task.done', { taskId, text, appId: APP_ID });
  if (ok && reward > 0) showText('🎉 ' + PAGE.texts.rewardGranted + ' +' + reward + ' ' + PAGE.credits);
}

function deleteTask(gone) {
  const place = board.value.indexOf(gone);
  board.change((tasks) => tasks.filter(({ id }) => id !== gone.id));
  offerUndo(PAGE.texts.deletedToast, () =>
    board.change((tasks) => putBack(tasks, place, gone)));
}

tabs.forEach((tab, place) => tab.addEventListener('click', () => {
  shown = STATES[place];
  draw(board.value);
}));
find('.entry').addEventListener('submit', (event) => {
  event.preventDefault();
  const title = field.value.trim();
  if (!title) return;
  field.value = '';
  addTask(title);
});
find('#list').addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  const task = button && board.value.find(({ id }) => id === button.closest('.row').dataset.id);
  if (task) (button.dataset.gt ? moveTask : deleteTask)(task);
});
sendReady({ user: USER_NAME, signedIn: SIGNED_IN });
`;
