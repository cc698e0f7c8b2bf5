/*
 * Runs templates through expansion and compares the resulting scripts. `task` expands with the
 * given values in task mode, and `typed` boils that script down to the texts it would type, so the
 * tables below need only values and expected results. The cases follow a value from its many names
 * through defaults and languages to the step that uses it. The last two tests check the finished
 * scripts against the validator and the order in which templates are looked up.
 */
import { validateScript } from '@/kernel/ghost/script/validate-script';
import {
  BUILTIN_TEMPLATES,
  COUNTER_STEP,
  FORM_SUBMIT,
  findTemplate,
  ITEM_DELETE,
  LIST_ADD,
  OPTION_TAP,
  TIMER_RUN,
} from './builtin-templates';
import { expandDemo, expandTemplate } from './expand-template';
import type { GhostTemplate, TemplateValues } from './template-types';

function task(template: GhostTemplate, values: TemplateValues = {}, locale?: string) {
  return expandTemplate(template, { appId: 'app_a', mode: 'task', values, locale });
}

/**
 * Only undefined is dropped here. An empty text stays in the list, which the second row of the
 * table of names relies on.
 */
function typed(template: GhostTemplate, values: TemplateValues, locale?: string) {
  return task(template, values, locale).steps.flatMap(({ text }) =>
    text === undefined ? [] : [text],
  );
}

test('a task leaves out what only demonstrates', () => {
  // `$&` means "the whole match" in a replacement string of `String.replace`, and quotes would end
  // a JSON string. The text must arrive exactly as it was given.
  expect(task(LIST_ADD, { item1: '$& "milk"' })).toEqual({
    v: 1,
    appId: 'app_a',
    mode: 'task',
    source: 'template',
    loop: false,
    steps: [
      { op: 'wait', ms: 400 },
      { op: 'tap', target: { slot: 'main.input' } },
      { op: 'type', target: { slot: 'main.input' }, text: '$& "milk"' },
      { op: 'tap', target: { slot: 'main.submit' } },
      { op: 'expect', target: { slot: 'list.item', nth: 0 }, optional: true },
      { op: 'expect', target: { slot: 'main.result' }, optional: true },
    ],
  });
});

test('a demonstration keeps its samples in all languages', () => {
  const item1 = { en: 'Milk', zh: '牛奶' };
  // The name `item1` is in both the samples and the params, and the params win. No locale is
  // passed, so the text keeps both languages.
  const script = expandDemo(
    LIST_ADD,
    { appId: 'a', samples: { item1: 'x' }, params: { item1 } },
    'h',
  );
  expect(script).toMatchObject({ mode: 'showcase', loop: true, contentHash: 'h' });
  expect(script.steps).toHaveLength(10);
  expect(script.steps[2]).toMatchObject({ text: item1 });
});

// In the last row `field1` is missing. `item1` stands before `note` among its other names, so "b"
// is typed and "a" is not.
test.each<[GhostTemplate, TemplateValues, string[]]>([
  [LIST_ADD, { text: 'a' }, ['a']],
  [LIST_ADD, { item1: '', text: 'a' }, ['']],
  [FORM_SUBMIT, { item1: 'a', detail: 'b' }, ['a', 'b']],
  [FORM_SUBMIT, { note: 'a', item1: 'b' }, ['b']],
])('%# values come under many names', (template, values, texts) => {
  expect(typed(template, values)).toEqual(texts);
});

// In the third row "focus" can't be an option's number, so the search goes on from `mode` to `tab`
// and finds 1.
test.each<[GhostTemplate, TemplateValues, object]>([
  [TIMER_RUN, {}, { slot: 'option', nth: 0 }],
  [TIMER_RUN, { option: 2, index: 1 }, { slot: 'option', nth: 2 }],
  [TIMER_RUN, { mode: 'focus', tab: 1 }, { slot: 'option', nth: 1 }],
  [COUNTER_STEP, {}, { slot: 'counter.plus' }],
  [COUNTER_STEP, { direction: 'dec' }, { slot: 'counter.minus' }],
  [COUNTER_STEP, { step: 'dec' }, { slot: 'counter.minus' }],
  [OPTION_TAP, { index: 2 }, { slot: 'option', nth: 2 }],
  [ITEM_DELETE, { index: 1 }, { slot: 'item.delete', nth: 1 }],
])('%# what is tapped follows the values', (template, values, target) => {
  expect(task(template, values).steps).toContainEqual(
    expect.objectContaining({ op: 'tap', target }),
  );
});

// Null counts as not given, just like an absent name.
test('a missing value is named, the required ones first', () => {
  const missing = { name: 'GhostTemplateMismatch', template: 'form.submit', param: 'field1' };
  expect(() => task(FORM_SUBMIT)).toThrow('模板 form.submit 缺少必需参数 field1');
  expect(() => task(FORM_SUBMIT, { field1: null })).toThrow(expect.objectContaining(missing));
  expect(() => task(OPTION_TAP)).toThrow(expect.objectContaining({ param: 'option' }));
});

test.each([
  ['zh-Hant', '牛奶'],
  ['ja', 'Milk'],
])('values in %s', (locale, text) => {
  expect(typed(LIST_ADD, { item1: { en: 'Milk', zh: '牛奶' } }, locale)).toEqual([text]);
});

// One set of values serves all the templates. The validator has to hand back an equal script, so
// it may neither reject nor change anything.
test('every template gives a script that may run', () => {
  const values = { item1: 'a', item2: 'b', query: 'c', text: 'd', option: 1 };
  for (const template of [...BUILTIN_TEMPLATES, OPTION_TAP]) {
    for (const mode of ['task', 'showcase'] as const) {
      const script = expandTemplate(template, { appId: 'app_a', mode, values });
      expect(validateScript(script)).toEqual({ ok: true, script });
    }
  }
});

// The copy equals the built-in template, so only the identity check of `toBe` can tell which was
// found. "toString" would turn up as an inherited member in a careless lookup on a plain object.
test("a caller's template stands before a built-in one", () => {
  const own = { ...LIST_ADD };
  expect(findTemplate('list.add', [own])).toBe(own);
  expect(findTemplate('list.add')).toBe(LIST_ADD);
  expect(findTemplate('toString')).toBeNull();
});
