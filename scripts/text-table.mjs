// Tables of texts as they are written in TypeScript: an object, whose values may be functions or tables again.
import { parse } from '@babel/parser';

/** The tables that a file exports, by name. Each is an object, by itself or as the last thing handed to a function. */
export function readTables(text) {
  const { program } = parse(text, { sourceType: 'module', plugins: ['typescript'] });
  return new Map(
    program.body.flatMap(({ type, declaration }) => {
      if (!type.startsWith('Export')) return [];
      const named = declaration?.declarations?.at(-1);
      const value = named?.init ?? declaration;
      const node = value?.type === 'CallExpression' ? value.arguments.at(-1) : value;
      return node?.type === 'ObjectExpression'
        ? [[named?.id.name ?? 'default', { text, node }]]
        : [];
    }),
  );
}

/** Each key with what stands behind it. */
export function entriesOf({ text, node }) {
  return node.properties.map((property) => [nameOf(property), { text, node: property.value }]);
}

/** The file of `table` with the texts of `added`: keys that are there get the new text, others follow at the end. */
export function mergeTexts(table, added) {
  return editsFor(table.node, added)
    .sort((a, b) => b.start - a.start)
    .reduce((text, { start, end, by }) => text.slice(0, start) + by + text.slice(end), table.text);
}

function editsFor(node, { text, node: added }) {
  const edits = [];
  const news = [];
  for (const property of added.properties) {
    const old = node.properties.find((known) => nameOf(known) === nameOf(property));
    if (!old) {
      const start = property.leadingComments?.[0].start ?? property.start;
      news.push(text.slice(start, property.end));
    } else if ([old, property].every(({ value }) => value?.type === 'ObjectExpression')) {
      edits.push(...editsFor(old.value, { text, node: property.value }));
    } else {
      edits.push({ start: old.start, end: old.end, by: text.slice(property.start, property.end) });
    }
  }
  if (news.length === 0) return edits;
  const last = node.properties.at(-1);
  const at = last?.end ?? node.start + 1;
  return [...edits, { start: at, end: at, by: `${last ? ',' : ''}\n${news.join(',\n')}` }];
}

function nameOf({ key }) {
  return String(key?.name ?? key?.value);
}
