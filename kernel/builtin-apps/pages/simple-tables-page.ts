/*
 * Builds a page on which a person keeps small tables, with tabs to switch between them. The
 * generator writes only the frame and passes labels, icons and a sample table along; the script
 * then draws the tabs, head, rows and sums from two shared values, the list of tables and the
 * place of the open one. Each edit makes a new list, stores it and redraws as much as is needed.
 * Stored data is read when the page starts and again when it has been changed elsewhere, and the
 * sample stands in when nothing usable is stored.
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

/** Lists with columns: everything is written in place, and columns of numbers are added up. */
export const generateSimpleTablesHtml: PageGenerator = (appId, user, options) => {
  // Comes first since the rest hangs on it: the texts are taken from this setting, and the header,
  // the footer and the document are built from the same object, so they can't disagree about it.
  const setting = readPageSetting(appId, user, options);
  const { common, texts: all } = setting.i18n;
  // Splits the texts by where they are used. The named ones are written into the markup or packed
  // into the sample; what is left goes whole into the page's data, where the script reads labels
  // such as PAGE.tableName and PAGE.sum. A text added to the tables therefore reaches the script
  // by itself, while one pulled out by name here no longer does unless the data passes it on.
  const { title, badge, subtitle, sampleTable, sampleColumns, sampleRows, ...texts } = all.tables;

  // The head, body and foot of the table are left empty because the script fills them, and it
  // looks them up by element name, so the page should hold one table. Each sample row starts with
  // its item and gets an empty string for each further column: with three columns, 'Tea' becomes
  // ['Tea', '', '']. The sample needs at least one column, as load() takes it without the check
  // that stored tables go through. The two icons are markup, and the script puts them into its
  // HTML as they are, while names are escaped there.
  return buildPageDocument(setting, {
    title,
    style: STYLE,
    body: `
${pageHeader(setting, { badge, title, subtitle })}
<nav id="tabs"></nav>
<section id="sheet" class="card">
  <input id="name" class="plain" maxlength="60" autocomplete="off" aria-label="${escapeXml(texts.tableName)}" placeholder="${escapeXml(texts.tableName)}">
  <div class="scroller"><table><thead></thead><tbody></tbody><tfoot></tfoot></table></div>
  <div class="actions">
    <button id="add-row" class="button" data-gt-slot="main.submit">${pageIcon('plus', 18)} ${escapeXml(texts.addRow)}</button>
    <button id="add-column" class="button">${pageIcon('plus', 18)} ${escapeXml(texts.addColumn)}</button>
  </div>
</section>
<div class="actions">
  <button id="copy" class="button">${pageIcon('copy', 18)} ${escapeXml(texts.copy)}</button>
  <button id="delete" class="button" data-gt-slot="danger">${pageIcon('trash', 18)} ${escapeXml(texts.deleteTable)}</button>
</div>
${devFooter(setting)}`,
    data: {
      ...texts,
      remove: common.deleteText,
      sample: {
        name: sampleTable,
        columns: sampleColumns,
        rows: sampleRows.map((item) => [item, ...sampleColumns.slice(1).map(() => '')]),
      },
      plus: pageIcon('plus', 18),
      cross: pageIcon('close', 16),
    },
    script: SCRIPT,
  });
};

/**
 * The last column holds the delete buttons and no data, so the head and the foot carry an empty
 * cell there, and it is kept narrow. The button that deletes a column shows only while the focus
 * is in that column's head, which leaves the names more room. Cells have a least width and the
 * scroller takes the overflow, so many columns scroll inside the card and don't widen the page.
 * The script sets is-number after it has worked out the sums; it moves cells and sum to the end of
 * the line, with digits of equal width, so that they line up.
 */
const STYLE = `
#tabs { display: flex; gap: 8px; margin: 0 -16px; padding: 0 16px; overflow-x: auto; scrollbar-width: none; }
#tabs .chip { flex: none; max-width: 60vw; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; display: inline-flex; align-items: center; }
#sheet { padding: 8px 0 16px; }
#sheet .actions { padding: 12px 16px 0; }
.plain { width: 100%; min-height: 44px; padding: 0 10px; border: 0; border-radius: 8px; background: transparent; text-overflow: ellipsis; }
.plain:focus { background: var(--surface-muted); }
.plain::placeholder { color: var(--text-muted); opacity: 0.7; }
#name { padding: 0 16px; font-size: 19px; font-weight: 750; }
.scroller { overflow-x: auto; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 0; border-top: 1px solid var(--border); min-width: 96px; }
th + th, td + td { border-inline-start: 1px solid var(--border); }
th:first-child, td:first-child { min-width: 120px; padding-inline-start: 6px; }
th .plain { color: var(--text-muted); font-size: 13px; font-weight: 650; }
th > div { display: flex; }
th .icon-button { display: none; width: 36px; }
th:focus-within .icon-button { display: inline-flex; }
th:last-child, td:last-child { min-width: 44px; width: 44px; }
td.sum { padding: 10px; font-weight: 750; overflow-wrap: anywhere; }
td.is-number .plain, td.sum.is-number { text-align: end; font-variant-numeric: tabular-nums; }
`;

/**
 * There is at least one table, with at least one column: load() and the delete steps see to it, so
 * tables[open] can be read unchecked. load() also brings a stored place into range: 5 with three
 * tables becomes 2. Typing calls save() alone, then drawSums() for cells, because draw() replaces
 * the inputs and would take the cursor away; changes of shape go through change(), which does
 * both. Blank cells don't count in a sum, but one cell such as 'soon' leaves its column without
 * one. Backslashes are doubled, as this is a template string.
 */
const SCRIPT = `
const STORE = 'orvanta_tables_';
const isTable = (table) =>
  table && Array.isArray(table.columns) && table.columns.length > 0 && Array.isArray(table.rows) && table.rows.every(Array.isArray);
let tables = [];
let open = 0;

function load() {
  const stored = readStored(STORE) || {};
  tables = Array.isArray(stored.tables) ? stored.tables.filter(isTable) : [];
  if (tables.length === 0) tables = [PAGE.sample];
  open = Math.min(Math.max(0, Number(stored.open) || 0), tables.length - 1);
}
const numbers = new Intl.NumberFormat(LANGUAGE, { maximumFractionDigits: 2, numberingSystem: 'latn' });

const cellOf = (row, at) => String(row[at] ?? '');

/** Up to three signs around it may name a currency or a unit. "24.12.2026" is a day. */
const isNumber = (cell) =>
  /^[^0-9٠-٩०-९]{0,3}[0-9٠-٩०-९][0-9٠-٩०-९.,٫]*[^0-9٠-٩०-९]{0,3}$/.test(cell) &&
  !/^[0-9]{1,2}[.][0-9]{1,2}[.]([0-9]{2}|[0-9]{4})?$/.test(cell);

/** A column counts as numbers when each of its cells that holds something holds a number. */
function sumOf({ rows }, at) {
  const cells = rows.map((row) => cellOf(row, at).trim()).filter(Boolean);
  if (cells.length === 0 || !cells.every(isNumber)) return null;
  return cells.reduce((sum, cell) => sum + (readMoney(cell) || 0), 0);
}

function draw() {
  const table = tables[open];
  find('#tabs').innerHTML = tables.map((one, at) =>
    '<button class="chip" data-open="' + at + '" aria-pressed="' + (at === open) + '" data-gt-slot="nav.tab" data-gt-nth="' +
    at + '">' + escapeText(one.name || PAGE.tableName) + '</button>').join('') +
    '<button class="chip" id="new" aria-label="' + escapeText(PAGE.newTable) + '">' + PAGE.plus + '</button>';
  find('#name').value = table.name || '';
  find('thead').innerHTML = '<tr>' + table.columns.map((name, at) =>
    '<th><div><input class="plain" autocomplete="off" data-column="' + at + '" value="' + escapeText(name) + '" placeholder="' +
    escapeText(PAGE.columnName) + '" aria-label="' + escapeText(PAGE.columnName) + '">' +
    (table.columns.length > 1 ? '<button class="icon-button" data-drop-column="' + at + '" data-gt-slot="danger" aria-label="' +
    escapeText(PAGE.deleteColumn + ': ' + name) + '">' + PAGE.cross + '</button>' : '') + '</div></th>').join('') + '<th></th></tr>';
  find('tbody').innerHTML = table.rows.map((row, line) =>
    '<tr data-gt-slot="list.item">' + table.columns.map((name, at) =>
      '<td><input class="plain" autocomplete="off" data-line="' + line + '" data-at="' + at + '" value="' + escapeText(cellOf(row, at)) +
      '" aria-label="' + escapeText(name || PAGE.columnName) + '"></td>').join('') +
    '<td><button class="icon-button" data-drop-row="' + line + '" data-gt-slot="danger" aria-label="' + escapeText(PAGE.deleteRow) +
    '">' + PAGE.cross + '</button></td></tr>').join('');
  drawSums();
}

/** Apart from the rest: the cell that is being written in stays as it is. */
function drawSums() {
  const table = tables[open];
  const sums = table.columns.map((_, at) => sumOf(table, at));
  find('tfoot').hidden = sums.every((sum) => sum === null);
  find('tfoot').innerHTML = '<tr>' + sums.map((sum, at) =>
    '<td class="sum' + (sum === null ? '' : ' is-number') + '">' +
    (sum === null ? (at === 0 ? escapeText(PAGE.sum) : '') : numbers.format(sum)) + '</td>').join('') + '<td></td></tr>';
  findAll('[data-at]').forEach((cell) => {
    cell.parentElement.classList.toggle('is-number', sums[cell.dataset.at] !== null);
  });
}

function save(next, nextOpen) {
  tables = next;
  open = nextOpen ?? open;
  writeStored(STORE, { tables, open });
}

function change(next, nextOpen) {
  save(next, nextOpen);
  draw();
}

/** A row comes back into the table and between the columns that it was taken from, or not at all. */
function dropUndo() {
  const bar = find('.undo-bar');
  if (bar) bar.remove();
}

const withTable = (change) => tables.map((table, at) => (at === open ? { ...table, ...change(table) } : table));
const without = (list, place) => list.filter((_, at) => at !== place);
const full = (row, columns) => columns.map((_, at) => cellOf(row, at));

find('#sheet').addEventListener('input', ({ target }) => {
  const { value, dataset } = target;
  if (target.id === 'name') {
    save(withTable(() => ({ name: value })));
    find('[data-open="' + open + '"]').textContent = value || PAGE.tableName;
  } else if (dataset.column !== undefined) {
    save(withTable(({ columns }) => ({ columns: columns.map((name, at) => (at === Number(dataset.column) ? value : name)) })));
  } else if (dataset.at !== undefined) {
    save(withTable(({ columns, rows }) => ({
      rows: rows.map((row, line) => line !== Number(dataset.line) ? row :
        full(row, columns).map((cell, at) => (at === Number(dataset.at) ? value : cell))),
    })));
    drawSums();
  }
});

find('#sheet').addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  const { dropRow, dropColumn } = button ? button.dataset : {};
  if (dropRow !== undefined) {
    const line = Number(dropRow);
    const gone = tables[open].rows[line];
    change(withTable(({ rows }) => ({ rows: without(rows, line) })));
    offerUndo(PAGE.rowDeleted, () => change(withTable(({ rows }) => ({ rows: putBack(rows, line, gone) }))));
  } else if (dropColumn !== undefined) {
    const place = Number(dropColumn);
    const name = tables[open].columns[place] || PAGE.columnName;
    askFirst(PAGE.askDelete.replace('{name}', () => name), PAGE.deleteColumn).then((agreed) => {
      if (!agreed) return;
      dropUndo();
      change(withTable(({ columns, rows }) => ({
        columns: without(columns, place),
        rows: rows.map((row) => without(full(row, columns), place)),
      })));
    });
  }
});

// The key that says "next" on a phone goes on to the next cell, and from the last one to a new row.
find('#sheet').addEventListener('keydown', (event) => {
  // Enter may also end a word that is being composed, which Safari tells by the key's code alone.
  const isComposing = event.isComposing || event.keyCode === 229;
  if (event.key !== 'Enter' || isComposing || event.target.dataset.at === undefined) return;
  event.preventDefault();
  const cells = findAll('[data-at]');
  const next = cells[cells.indexOf(event.target) + 1];
  if (next) next.focus();
  else addRow();
});

function addRow() {
  change(withTable(({ columns, rows }) => ({ rows: [...rows, columns.map(() => '')] })));
  find('tbody tr:last-child input').focus();
}

find('#add-row').addEventListener('click', addRow);
find('#add-column').addEventListener('click', () => {
  change(withTable(({ columns }) => ({ columns: [...columns, ''] })));
  findAll('[data-column]').pop().focus();
});

find('#tabs').addEventListener('click', ({ target }) => {
  const tab = target.closest('button');
  if (!tab) return;
  dropUndo();
  if (tab.id !== 'new') return change(tables, Number(tab.dataset.open));
  change([...tables, { name: '', columns: ['', ''], rows: [['', '']] }], tables.length);
  find('#name').focus();
});

find('#delete').addEventListener('click', async () => {
  const name = tables[open].name || PAGE.tableName;
  if (!(await askFirst(PAGE.askDelete.replace('{name}', () => name), PAGE.deleteTable))) return;
  dropUndo();
  const left = without(tables, open);
  change(left.length > 0 ? left : [{ name: '', columns: ['', ''], rows: [['', '']] }], Math.max(0, open - 1));
});

// With tabs between the cells, as every spreadsheet takes them.
find('#copy').addEventListener('click', async () => {
  const { columns, rows } = tables[open];
  const text = [columns, ...rows.map((row) => full(row, columns))]
    .map((row) => row.map((cell) => cell.replace(/\\s+/g, ' ')).join('\\t')).join('\\n');
  const { ok } = await callCapability('system.clipboard.set', { text });
  toast(ok ? PAGE.copied : PAGE.copyFailed);
});

load();
draw();
whenStoredElsewhere(() => {
  load();
  draw();
});
sendReady({ requestId: 'tables-ready' });
`;
