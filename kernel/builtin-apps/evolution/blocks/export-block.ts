/*
 * Builds a card with one button, and the script that runs in the page when it is tapped. That
 * script makes one table row of each list item, with a cell for each piece of text. If no item has
 * text, it takes the name and value of each filled text field instead. The table goes through the
 * shared `copyText`, and a toast tells how it went.
 */
import {
  cardButton,
  cardHead,
  evolutionTexts,
  type FeatureBlock,
  featureCard,
  featureScript,
} from './feature-block';

/** Puts what stands on the page on the clipboard, as a table. */
export function buildExportFeatureModule(locale?: string | null): FeatureBlock {
  // `export` is a reserved word, so it can't be a variable's name.
  const { export: texts, ui } = evolutionTexts(locale);
  // Each cell is quoted and its own quotes are doubled: the cells `5" pot` and `3` become `"5""
  // pot","3"`. Text inside a button is left out, unless that button encloses the whole row.
  return {
    htmlSnippet: featureCard({
      id: 'exportEvolutionSection',
      name: 'Data Export & Backup Hub',
      hue: '#10B981',
      body: `${cardHead(texts.title)}
<div class="evolved-row">${cardButton('quickExportCsvBtn', texts.btnText)}</div>`,
    }),
    scriptSnippet: featureScript({ texts, copyFailed: ui.copyFailed }, SCRIPT),
  };
}

/** The rows of the page's list, without their buttons; on a page without a list the fields that are filled. */
const SCRIPT = `
function cellsOf(row) {
  const words = document.createTreeWalker(row, NodeFilter.SHOW_TEXT);
  const cells = [];
  while (words.nextNode()) {
    const { data, parentElement } = words.currentNode;
    const control = parentElement.closest('button, script, style');
    if (data.trim() && (!control || control.contains(row))) cells.push(data.trim());
  }
  return cells;
}
function nameOf(field) {
  const label = field.labels && field.labels[0];
  return (label && label.textContent.trim()) || field.getAttribute('aria-label') || field.placeholder || field.name || field.id;
}
function readTable() {
  const rows = Array.from(document.querySelectorAll('[data-gt-slot="list.item"]')).map(cellsOf);
  const filled = rows.filter((cells) => cells.length > 0);
  if (filled.length > 0) return filled;
  return textFields().filter(({ value }) => value.trim()).map((field) => [nameOf(field), field.value]);
}
onTap('quickExportCsvBtn', async () => {
  const table = readTable();
  if (table.length === 0) return toast(BLOCK.texts.emptyText);
  const lines = table.map((cells) => cells.map((cell) => '"' + cell.replace(/"/g, '""') + '"').join(','));
  toast((await copyText(lines.join('\\r\\n'))) ? BLOCK.texts.toastText : BLOCK.copyFailed);
});
`;
