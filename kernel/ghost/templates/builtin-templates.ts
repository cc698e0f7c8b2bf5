/*
 * Holds ready-made templates as plain data and finds one by its name. Small helpers build most
 * steps, and strings such as "$item1" are references that `expandTemplate` replaces by values.
 * Markers spread over a step decide whether it survives: an optional step drops out when a value
 * it refers to is missing, a demo-only step when the mode is no showcase. The `tool` part
 * describes a template as a callable tool with texts in two languages and the slot of its output.
 */
import { SLOTS } from '@/kernel/ghost/script/slots';
import type { GhostTemplate, TemplateStep } from './template-types';

/**
 * These stand above the templates because `expect` reads `OPTIONAL` while the templates are built
 * at load time; further down it would still be uninitialised and throw. The helper functions are
 * hoisted and may follow.
 */
const OPTIONAL = { optional: true } as const;
const DEMO = { demoOnly: true } as const;
const OPTIONAL_DEMO = { ...OPTIONAL, ...DEMO };

/**
 * A task keeps six of the eleven steps: the pause, tap, typing and submit for `item1`, and the two
 * `expect` steps. The second item, the toggle, the play button and the closing pause belong to
 * showcases only.
 */
export const LIST_ADD: GhostTemplate = {
  v: 1,
  template: 'list.add',
  params: ['item1', 'item2'],
  required: ['item1'],
  steps: [
    wait(400),
    tap('main.input'),
    type('main.input', '$item1'),
    tap('main.submit'),
    expect('list.item', 0),
    { ...type('main.input', '$item2'), ...OPTIONAL_DEMO },
    { ...tap('main.submit'), ...OPTIONAL_DEMO },
    { ...tap('item.toggle', 0), ...OPTIONAL_DEMO },
    { ...tap('item.play', 0), ...OPTIONAL_DEMO },
    expect('main.result'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'add_item',
    description: { en: 'Add an item to the list', zh: '在列表中新增一项' },
    paramDescriptions: {
      item1: { en: 'Item text', zh: '新增内容' },
      item2: { en: 'Second item (optional)', zh: '第二项（可选）' },
    },
    output: { slot: 'main.result' },
  },
};

/**
 * A task ends with the `expect` step and so presses "run.toggle" once. A showcase presses it again
 * after three seconds. The taps on the tab and the option are optional, for pages that have
 * neither.
 */
export const TIMER_RUN: GhostTemplate = {
  v: 1,
  template: 'timer.run',
  params: ['option'],
  paramTypes: { option: 'number' },
  defaults: { option: 0 },
  steps: [
    wait(400),
    { ...tap('nav.tab', 0), ...OPTIONAL },
    { ...tap('option', '$option'), ...OPTIONAL },
    tap('run.toggle'),
    expect('status'),
    { ...wait(3000), ...DEMO },
    { ...tap('run.toggle'), ...DEMO },
    { ...wait(1000), ...DEMO },
  ],
  tool: {
    name: 'start_timer',
    description: { en: 'Pick a mode and start the timer', zh: '选择模式并开始计时' },
    paramDescriptions: {
      option: { en: 'Mode index, starting at 0', zh: '模式序号，从 0 开始' },
    },
    output: { slot: 'status' },
  },
};

/**
 * Both inputs share one slot and are told apart by `nth`, 0 and 1. `field2` isn't required:
 * without it the second typing step drops out on expansion, while the tap before it refers to no
 * value and stays, optional for the page.
 */
export const FORM_SUBMIT: GhostTemplate = {
  v: 1,
  template: 'form.submit',
  params: ['field1', 'field2'],
  required: ['field1'],
  steps: [
    wait(400),
    tap('main.input', 0),
    type('main.input', '$field1', 0),
    { ...tap('main.input', 1), ...OPTIONAL },
    { ...type('main.input', '$field2', 1), ...OPTIONAL },
    tap('main.submit'),
    expect('main.result'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'submit_form',
    description: { en: 'Fill out a form and submit data', zh: '填写表单并提交数据' },
    paramDescriptions: {
      field1: { en: 'Primary field content', zh: '主要字段内容' },
      field2: { en: 'Secondary field content (optional)', zh: '次要字段内容（可选）' },
    },
    output: { slot: 'main.result' },
  },
};

/**
 * A showcase presses the same button twice, a task once.
 */
export const COUNTER_STEP: GhostTemplate = {
  v: 1,
  template: 'counter.step',
  params: ['step'],
  defaults: { step: 'inc' },
  // Turns the wanted direction into the slot to press: "dec" gives "counter.minus", any other
  // value "counter.plus". The steps refer to the result as `$button`, so the two names must match.
  derive: (values) => ({
    button: values.get('step') === 'dec' ? SLOTS.COUNTER_MINUS : SLOTS.COUNTER_PLUS,
  }),
  steps: [
    wait(300),
    tap('$button'),
    expect('status'),
    { ...wait(800), ...DEMO },
    { ...tap('$button'), ...DEMO },
    { ...wait(1000), ...DEMO },
  ],
  tool: {
    name: 'step_counter',
    description: { en: 'Increment or decrement the counter', zh: '对计数器进行增加或减少' },
    paramDescriptions: {
      step: { en: 'Counter step direction (inc/dec)', zh: '计数方向 (inc/dec)' },
    },
    output: { slot: 'status' },
  },
};

/**
 * The second tap hits the same item again and is demo only, so a task changes the item once. With
 * an index of 2 both targets become `{ slot: 'item.toggle', nth: 2 }`.
 */
export const SWITCH_TOGGLE: GhostTemplate = {
  v: 1,
  template: 'switch.toggle',
  params: ['index'],
  paramTypes: { index: 'number' },
  defaults: { index: 0 },
  steps: [
    wait(300),
    tap('item.toggle', '$index'),
    expect('status'),
    { ...wait(1000), ...DEMO },
    { ...tap('item.toggle', '$index'), ...DEMO },
    { ...wait(800), ...DEMO },
  ],
  tool: {
    name: 'toggle_switch',
    description: { en: 'Toggle switch or item state', zh: '切换指定项目的状态或开关' },
    paramDescriptions: {
      index: { en: 'Item index, starting from 0', zh: '目标项目序号，从 0 开始' },
    },
    output: { slot: 'status' },
  },
};

/**
 * `scriptNeedsConfirm` looks for exactly this `confirm: true` on a tap; without it the script
 * would count as needing no consent. The label holds no reference, so expansion leaves it in both
 * languages even when a locale is given.
 */
export const ITEM_DELETE: GhostTemplate = {
  v: 1,
  template: 'item.delete',
  params: ['index'],
  paramTypes: { index: 'number' },
  defaults: { index: 0 },
  steps: [
    wait(300),
    {
      ...tap('item.delete', '$index'),
      confirm: true,
      label: { zh: '确认删除此项目', en: 'Confirm delete item' },
    },
    wait(400),
  ],
  tool: {
    name: 'delete_item',
    description: { en: 'Delete specified item from list', zh: '从列表中删除指定项目' },
    paramDescriptions: {
      index: { en: 'Item index to delete, starting from 0', zh: '要删除的项目序号，从 0 开始' },
    },
    output: { slot: 'status' },
  },
};

/**
 * Only the submit button is optional, for pages that search without one. No step waits for a
 * result, so the last pause is the time the list gets to settle.
 */
const LIST_SEARCH: GhostTemplate = {
  v: 1,
  template: 'list.search',
  params: ['query'],
  required: ['query'],
  steps: [
    wait(300),
    tap('search.input'),
    type('search.input', '$query'),
    { ...tap('search.submit'), ...OPTIONAL },
    wait(500),
  ],
  tool: {
    name: 'search_list',
    description: { en: 'Search or filter items by keyword', zh: '输入关键词搜索或过滤列表' },
    paramDescriptions: { query: { en: 'Search query keyword', zh: '搜索关键词' } },
    output: { slot: 'main.result' },
  },
};

/**
 * The drag is written out because the helpers build only waits, taps, typing and expectations. The
 * reference sits one level down in `from`, where expansion still finds it.
 */
const KANBAN_DRAG: GhostTemplate = {
  v: 1,
  template: 'kanban.drag',
  params: ['fromIndex'],
  paramTypes: { fromIndex: 'number' },
  defaults: { fromIndex: 0 },
  steps: [
    wait(400),
    {
      op: 'drag',
      from: { slot: 'item.card', nth: '$fromIndex' },
      to: { slot: 'column.target' },
      durationMs: 400,
    },
    expect('status'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'drag_kanban_card',
    description: { en: 'Drag kanban card to target column', zh: '拖拽看板卡片至目标泳道' },
    paramDescriptions: { fromIndex: { en: 'Card index to drag', zh: '要拖拽的卡片序号' } },
    output: { slot: 'status' },
  },
};

/**
 * `delayMs` has to stay above 0, or the script made from this fails the step rules.
 */
const DOUBLE_TAP_LIKE: GhostTemplate = {
  v: 1,
  template: 'double_tap.like',
  params: ['index'],
  paramTypes: { index: 'number' },
  defaults: { index: 0 },
  steps: [
    wait(400),
    { op: 'double_tap', target: { slot: 'item.card', nth: '$index' }, delayMs: 120 },
    expect('status'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'double_tap_like',
    description: {
      en: 'Double tap card to like or highlight',
      zh: '双击卡片或条目进行点赞或高亮',
    },
    paramDescriptions: { index: { en: 'Target card index', zh: '目标卡片序号' } },
    output: { slot: 'status' },
  },
};

/**
 * The `expect` step and the tool's output name the same slot, so a change to one concerns the
 * other. `durationMs` must be positive here too.
 */
const LONG_PRESS_MENU: GhostTemplate = {
  v: 1,
  template: 'long_press.menu',
  params: ['index'],
  paramTypes: { index: 'number' },
  defaults: { index: 0 },
  steps: [
    wait(400),
    { op: 'long_press', target: { slot: 'item.card', nth: '$index' }, durationMs: 600 },
    expect('menu'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'open_context_menu',
    description: { en: 'Long press item to open context menu', zh: '长按条目唤起上下文菜单' },
    paramDescriptions: { index: { en: 'Target item index', zh: '目标条目序号' } },
    output: { slot: 'menu' },
  },
};

/**
 * Clearing has to come before typing; the other way round the new text would be gone before the
 * submit.
 */
const CLEAR_AND_TYPE: GhostTemplate = {
  v: 1,
  template: 'clear.type',
  params: ['text'],
  required: ['text'],
  steps: [
    wait(300),
    { op: 'clear', target: { slot: 'main.input' } },
    type('main.input', '$text'),
    tap('main.submit'),
    expect('main.result'),
    { ...wait(1200), ...DEMO },
  ],
  tool: {
    name: 'clear_and_type',
    description: { en: 'Clear input and type new text', zh: '清空输入框并输入新文本' },
    paramDescriptions: { text: { en: 'New input text', zh: '新输入文本' } },
    output: { slot: 'main.result' },
  },
};

/**
 * `findTemplate` searches this list, so a template left out of it can be reached only through its
 * own export, as with `OPTION_TAP`.
 */
export const BUILTIN_TEMPLATES: readonly GhostTemplate[] = [
  LIST_ADD,
  TIMER_RUN,
  FORM_SUBMIT,
  COUNTER_STEP,
  SWITCH_TOGGLE,
  ITEM_DELETE,
  LIST_SEARCH,
  KANBAN_DRAG,
  DOUBLE_TAP_LIKE,
  LONG_PRESS_MENU,
  CLEAR_AND_TYPE,
];

/** Presses one option and nothing else. For the cards of the assistant; no tool of agents. */
export const OPTION_TAP: GhostTemplate = {
  v: 1,
  template: 'option.tap',
  params: ['option'],
  paramTypes: { option: 'number' },
  steps: [wait(300), tap('option', '$option'), expect('status')],
};

/** A template of `extra` stands before a built-in one of the same name. */
export function findTemplate(
  name: string,
  extra: readonly GhostTemplate[] = [],
): GhostTemplate | null {
  // `find` stops at the first match, which is why `extra` is spread first.
  return [...extra, ...BUILTIN_TEMPLATES].find(({ template }) => template === name) ?? null;
}

function wait(ms: number): TemplateStep {
  return { op: 'wait', ms };
}

/**
 * `nth` may be a reference such as "$index", which expansion swaps for the value.
 */
function tap(slot: string, nth?: number | `$${string}`): TemplateStep {
  return { op: 'tap', target: at(slot, nth) };
}

function type(slot: string, text: string, nth?: number): TemplateStep {
  return { op: 'type', target: at(slot, nth), text };
}

/** Waits for the result to show. Optional, since some pages don't show any. */
function expect(slot: string, nth?: number): TemplateStep {
  return { op: 'expect', target: at(slot, nth), ...OPTIONAL };
}

/**
 * Without `nth` the key is left out altogether. An `nth` of 0 is kept, since only undefined counts
 * as missing.
 */
function at(slot: string, nth?: number | `$${string}`) {
  return nth === undefined ? { slot } : { slot, nth };
}
