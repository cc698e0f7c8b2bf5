/*
 * Pins down what `validateScript`, `pickLocalized` and `interpolate` return, mostly in tables of
 * input and expected output. Faults are compared as whole ordered lists, so a reworded message or
 * a changed order of checks fails here just as a changed rule does. Single steps are wrapped by
 * `scriptOf` and go through the whole script check, not through the step and target rules
 * directly.
 */
import { interpolate } from './interpolate';
import { pickLocalized } from './pick-localized';
import { validateScript } from './validate-script';

const input = { slot: 'main.input' };
const wait = { op: 'wait', ms: 1 };

function scriptOf(...steps: unknown[]) {
  return { v: 1, appId: 'app_a', mode: 'task', steps };
}

/** "index message", or the message alone where the whole script is meant. */
function faultsOf(script: unknown, options?: Parameters<typeof validateScript>[1]) {
  const check = validateScript(script, options);
  return check.ok
    ? []
    : check.issues.map(({ at, message }) => (at === null ? message : `${at} ${message}`));
}

// The limit of 40 steps is tried from both sides. The last row guards against looking an operation
// up in a plain object, where "toString" would be found as an inherited member.
test.each<[string, unknown, string[]]>([
  ['no object', [], ['脚本必须是对象']],
  [
    'only a version',
    { v: 2 },
    ['v 必须为 1', 'appId 缺失', 'mode 必须为 showcase 或 task', 'steps 必须是数组'],
  ],
  ['no steps', scriptOf(), ['steps 不能为空']],
  ['the most steps', scriptOf(...Array(40).fill(wait)), []],
  ['a step too many', scriptOf(...Array(41).fill(wait)), ['步数超过上限 40']],
  ['a step that is none', scriptOf(wait, null, { op: 1 }), ['1 步骤缺少 op', '2 步骤缺少 op']],
  ['an unknown operation', scriptOf({ op: 'spin' }), ['0 未知 op：spin']],
  ['a member of every object', scriptOf({ op: 'toString' }), ['0 未知 op：toString']],
])('a script with %s', (_, script, faults) => {
  expect(faultsOf(script)).toEqual(faults);
});

// The target "none" on a wait is ignored because the rule for waits lists no targets. `nth` alone
// names no element, and an index or value of 0 counts as given.
test.each<[unknown, string[]]>([
  [{ op: 'wait', ms: 30_000, target: 'none' }, []],
  [{ op: 'wait', ms: 30_001 }, ['wait.ms 必须在 0..30000']],
  [{ op: 'wait', ms: '5' }, ['wait.ms 必须在 0..30000']],
  [{ op: 'tap' }, ['target 必须是对象']],
  [{ op: 'tap', target: { nth: 0 } }, ['target 至少需要 gt / slot / role / point 之一']],
  [{ op: 'tap', target: { ...input, nth: 1.5 } }, ['target.nth 必须是非负整数']],
  [{ op: 'tap', target: { ...input, nth: '2' } }, ['target.nth 必须是非负整数']],
  [{ op: 'tap', target: { point: { x: 0.5, y: 1.2 } } }, ['target.point 必须是 0..1 的归一化坐标']],
  [{ op: 'tap', target: { ref: 4 } }, ['target.ref 只能在实时会话中使用，不能写入脚本']],
  [{ op: 'type', target: input, text: { en: 'a', zh: 1 } }, ['type.text 必须是多语言文本']],
  [{ op: 'swipe', from: input, dir: 'left' }, []],
  [{ op: 'swipe', target: input, dir: 'out' }, ['from 必须是对象', 'swipe.dir 非法']],
  [
    { op: 'drag', to: { nth: 0 }, durationMs: 0 },
    [
      'drag 必须包含 from 或 target',
      'to 至少需要 gt / slot / role / point 之一',
      'drag.durationMs 必须为正数',
    ],
  ],
  [{ op: 'select', target: input }, ['select 必须指定 value 或 index']],
  [{ op: 'select', target: input, index: 0 }, []],
  [{ op: 'toggle', target: input, state: 'on' }, ['toggle.state 必须为布尔值']],
  [{ op: 'wait_for', target: input, state: 'gone' }, ['wait_for.state 必须为 visible 或 hidden']],
  [{ op: 'assert_value', target: input, value: 0 }, []],
])('%j', (step, faults) => {
  expect(faultsOf(scriptOf(step))).toEqual(faults.map((fault) => `0 ${fault}`));
});

// The same tap without `allowRef` is a fault in the table above.
test('a live drive may aim at a snapshot, a plugin brings operations', () => {
  const aimed = scriptOf({ op: 'tap', target: { ref: 4 } });
  expect(faultsOf(aimed, { allowRef: true })).toEqual([]);
  expect(faultsOf(scriptOf({ op: 'x-a.b' }), { extraOps: new Set(['x-a.b']) })).toEqual([]);
});

// `length` may stand for bytes in `free` because the script with an empty text is all ASCII. Each
// "好" takes three bytes, and the remainder is filled with "a", so the first script has exactly
// 8192 bytes and one more letter makes 8193.
test('a script counts by its bytes', () => {
  const sized = (text: string) => scriptOf({ op: 'type', target: input, text });
  const free = 8192 - JSON.stringify(sized('')).length;
  const fits = '好'.repeat(Math.floor(free / 3)) + 'a'.repeat(free % 3);
  expect(faultsOf(sized(fits))).toEqual([]);
  expect(faultsOf(sized(`${fits}a`))).toEqual(['体积 8193B 超过上限 8192B']);

  // A script that contains itself makes `JSON.stringify` throw, which must come out as an issue
  // and not as an exception.
  const endless = scriptOf(wait) as Record<string, unknown>;
  endless.meta = endless;
  expect(faultsOf(endless)).toEqual(['脚本无法序列化']);
});

// "zh-CN" is no key, so its first part "zh" is tried. "fr" falls back to English, then to whatever
// text there is. "constructor" would pick an inherited member if only own keys didn't count.
test.each([
  [{ en: 'Hi', zh: '你好' }, 'zh-CN', '你好'],
  [{ en: 'Hi', zh: '你好' }, undefined, '你好'],
  [{ en: 'Hi', zh: '你好' }, 'fr', 'Hi'],
  [{ en: 'Hi' }, 'constructor', 'Hi'],
  [{ ja: 'x' }, 'fr', 'x'],
  [{}, 'fr', ''],
  [undefined, 'fr', ''],
])('%j in %s', (text, locale, picked) => {
  expect(pickLocalized(text, locale)).toBe(picked);
});

// In the second row an object, an unknown step and a path that goes on below a number each give an
// empty text. Without a context every row must come back unchanged.
test.each([
  ['{{ steps.s1.out.sum }} + {{steps.s1.ok}}', '12 + true'],
  ['{{steps.s1.out}}{{steps.s2.out.sum}}{{steps.s1.out.sum.x}}', ''],
  ['{{steps.s1.constructor.name}}', ''],
  ['{{steps.s1.text}}', '$& {{steps.s1.ok}}'],
  ['{{s1.ok}}', '{{s1.ok}}'],
])('placeholders of %s', (text, filled) => {
  const s1 = { out: { sum: 12 }, ok: true, text: '$& {{steps.s1.ok}}' };
  expect(interpolate(text, { s1 })).toBe(filled);
  expect(interpolate(text)).toBe(text);
});

test('a filled text has an end', () => {
  const filled = interpolate('{{steps.s1.text}}', { s1: { text: 'a'.repeat(3000) } });
  expect(filled).toHaveLength(2048);
});
