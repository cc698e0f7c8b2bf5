/*
 * Makes the page of a daily checklist. The generator fills the markup with texts in the page's
 * language and passes samples, icons and notices along as data, which the script in the page reads
 * from PAGE. From then on the script owns the list: it loads the stored items, draws them, and
 * sends each tick, addition, removal and undo through one function that stores, redraws and
 * reports. A tick is kept as the day on which it was set, so no step has to clear the list
 * overnight.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import {
  buildPageDocument,
  devFooter,
  pageHeader,
  readPageSetting,
} from '@/kernel/builtin-apps/page-frame/page-document';
import { pageIcon } from '@/kernel/builtin-apps/page-frame/page-icon';
import type { PageGenerator } from '@/kernel/builtin-apps/page-frame/page-types';

/** What is to be done every day: the list stays, the ticks are gone the next morning. */
export const generateChecklistHtml: PageGenerator = (appId, user, options) => {
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  // The samples are taken out because they become list items below; the other texts serve the
  // header and the labels.
  const { samples, ...texts } = all.checklist;

  // Texts set into the body are escaped here, while those in data go in raw and are escaped by the
  // script when it builds markup from them. Sample ids are strings, '1' for the first, because the
  // script compares them strictly with data attributes, which are strings too.
  return buildPageDocument(setting, {
    title: texts.title,
    style: STYLE,
    body: `
${pageHeader(setting, texts)}
<section class="card progress" data-gt-slot="status">
  <div><strong id="count" class="number"></strong> <span id="all-done" class="muted">${escapeXml(texts.allDone)}</span></div>
  <div class="bar"><i></i></div>
</section>
<section id="list" class="card rows"></section>
<form class="add-bar">
  <input class="field" maxlength="120" enterkeyhint="done" autocomplete="off" placeholder="${escapeXml(texts.placeholder)}" aria-label="${escapeXml(texts.placeholder)}" data-gt-slot="main.input">
  <button class="button primary" aria-label="${escapeXml(common.add)}" data-gt-slot="main.submit">${pageIcon('plus', 22)}</button>
</form>
${devFooter(setting)}`,
    data: {
      samples: samples.map((text, at) => ({ id: `${at + 1}`, text })),
      emptyNotice: texts.emptyNotice,
      removed: texts.removed,
      remove: common.deleteText,
      check: pageIcon('check', 18),
      cross: pageIcon('close', 18),
    },
    script: SCRIPT,
  });
};

/**
 * The input bar stays at the lower edge: main fills the screen, the bar's automatic top margin
 * pushes it down when the list is short, and sticky holds it there when the list is long. Its side
 * margins of -16px cancel the side padding of main, so its background reaches both edges.
 */
const STYLE = `
main { min-height: 100vh; min-height: 100dvh; padding-bottom: 0; }
.progress { display: flex; flex-direction: column; gap: 10px; }
#count { font-size: 24px; line-height: 1.2; }
.bar { height: 8px; border-radius: 4px; overflow: hidden; background: var(--surface-muted); }
.bar i { display: block; height: 100%; width: 0; border-radius: 4px; background: var(--accent); transition: width 0.25s; }
.tick { display: flex; align-items: center; gap: 14px; flex: 1; min-width: 0; min-height: 44px; padding: 0; border: 0; background: none; text-align: start; cursor: pointer; }
.tick i { flex: none; display: flex; align-items: center; justify-content: center; width: 28px; height: 28px; border: 2px solid var(--text-muted); border-radius: 50%; color: transparent; }
.tick[aria-checked='true'] i { border-color: var(--accent-soft); background: var(--accent-soft); color: #fff; }
.tick[aria-checked='true'] .grow { color: var(--text-muted); text-decoration: line-through; }
.row .icon-button { margin-inline-end: -10px; }
.add-bar { position: sticky; bottom: 0; display: flex; gap: 8px; margin: auto -16px 0; padding: 10px 16px calc(12px + env(safe-area-inset-bottom)); background: var(--bg); }
.add-bar .button { flex: none; width: 52px; padding: 0; }
`;

/**
 * All edits go through change, which replaces items before it draws, so the haptic after a tick
 * already judges the new list. today() has no leading zeros, which is enough because days are only
 * compared for equality. With 2 of 5 items done the bar is 40% wide; an empty list divides by 1
 * instead of 0. Undo puts the removed item back into the list as it is at that moment, so edits
 * made in between survive. Samples are not stored before the first change.
 */
const SCRIPT = `
const STORE = 'orvanta_checklist_';
let items = load();

function load() {
  const stored = readStored(STORE);
  // Whoever has emptied the list wants it empty: samples are for the first visit.
  return Array.isArray(stored) ? stored.filter((item) => item && item.text) : PAGE.samples;
}

function today() {
  const now = new Date();
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()].join('-');
}

const isDone = (item) => item.doneOn === today();

function draw() {
  const done = items.filter(isDone).length;
  find('.progress').hidden = items.length === 0;
  find('#count').textContent = done + ' / ' + items.length;
  find('#all-done').hidden = done < items.length;
  find('.bar i').style.width = (100 * done) / (items.length || 1) + '%';
  find('#list').innerHTML = items.map((item) =>
    '<div class="row" data-gt-slot="list.item"><button class="tick" role="checkbox" aria-checked="' + isDone(item) +
    '" data-tick="' + escapeText(item.id) + '" data-gt-slot="item.toggle"><i>' + PAGE.check + '</i><span class="grow">' +
    escapeText(item.text) + '</span></button><button class="icon-button" data-remove="' + escapeText(item.id) +
    '" data-gt-slot="danger" aria-label="' + escapeText(PAGE.remove + ': ' + item.text) + '">' + PAGE.cross +
    '</button></div>').join('') || '<p class="empty">' + escapeText(PAGE.emptyNotice) + '</p>';
}

function change(next) {
  items = next;
  writeStored(STORE, items);
  draw();
  sendEvent('checklist_updated', undefined, { count: items.length, done: items.filter(isDone).length });
}

find('#list').addEventListener('click', ({ target }) => {
  const { tick, remove } = (target.closest('[data-tick], [data-remove]') || document.body).dataset;
  if (tick) {
    change(items.map((item) => (item.id === tick ? { ...item, doneOn: isDone(item) ? null : today() } : item)));
    haptic(items.every(isDone) ? 'success' : 'light');
  }
  if (remove) {
    const place = items.findIndex(({ id }) => id === remove);
    const gone = items[place];
    change(items.filter((item) => item !== gone));
    offerUndo(PAGE.removed.replace('{text}', () => gone.text), () => change(putBack(items, place, gone)));
  }
});

find('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const field = find('.field');
  const text = field.value.trim();
  field.value = '';
  if (!text) return;
  change([...items, { id: Date.now().toString(36), text }]);
  find('#list').lastElementChild.scrollIntoView({ block: 'center' });
});

// A page that was left open shows the new day when somebody comes back to it.
document.addEventListener('visibilitychange', draw);

draw();
whenStoredElsewhere(() => {
  items = load();
  draw();
});
sendReady({ requestId: 'checklist-ready' });
`;
