import type { GhostTemplate, TemplateValue, TemplateValues } from './template-types';

/**
 * Other names that models and links use for the same value. The order matters: a value filled in by one line can be
 * used by the lines below.
 */
const OTHER_NAMES: readonly (readonly [name: string, others: readonly string[]])[] = [
  ['field1', ['content', 'text', 'item1', 'value', 'memo', 'title', 'msg', 'input', 'note']],
  ['item1', ['content', 'text', 'field1', 'value', 'memo', 'title', 'msg', 'input', 'note']],
  ['field2', ['desc', 'extra', 'item2', 'detail', 'subtitle']],
  ['item2', ['desc', 'extra', 'field2', 'detail', 'subtitle']],
  ['step', ['action', 'direction', 'type', 'mode']],
  ['option', ['index', 'mode', 'tab', 'itemIndex']],
];

/**
 * The values for the steps of a template. An empty text and 0 are values. Defaults come last: what was given under
 * another name outweighs them.
 */
export function templateValues(
  { defaults = {}, paramTypes = {}, derive }: GhostTemplate,
  given: TemplateValues,
): ReadonlyMap<string, TemplateValue> {
  const values = new Map(present(given));
  for (const [name, others] of OTHER_NAMES) {
    if (values.has(name)) continue;
    // "focus" may be given as a mode, for example, but it can't stand for the number of an option.
    const fits = (value: TemplateValue) =>
      paramTypes[name] !== 'number' || typeof value === 'number';
    const value = others
      .map((one) => values.get(one))
      .find((one) => one !== undefined && fits(one));
    if (value !== undefined) values.set(name, value);
  }
  for (const [name, value] of present(defaults)) if (!values.has(name)) values.set(name, value);
  for (const [name, value] of present(derive?.(values) ?? {})) values.set(name, value);
  return values;
}

function present(values: TemplateValues): [string, TemplateValue][] {
  return Object.entries(values).flatMap(([name, value]) =>
    value === null || value === undefined ? [] : [[name, value]],
  );
}
