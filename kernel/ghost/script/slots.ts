/** What a page marks on its elements, so that one script serves many pages. */
export const SLOTS = {
  MAIN_INPUT: 'main.input',
  MAIN_SUBMIT: 'main.submit',
  MAIN_RESULT: 'main.result',
  LIST_ITEM: 'list.item',
  ITEM_TOGGLE: 'item.toggle',
  ITEM_PLAY: 'item.play',
  ITEM_DELETE: 'item.delete',
  OPTION: 'option',
  PICKER: 'picker',
  NAV_TAB: 'nav.tab',
  RUN_TOGGLE: 'run.toggle',
  STATUS: 'status',
  DANGER: 'danger',
  LIKE_BTN: 'like.btn',
  KANBAN_CARD: 'kanban.card',
  KANBAN_COLUMN: 'kanban.column',
  COUNTER_PLUS: 'counter.plus',
  COUNTER_MINUS: 'counter.minus',
  SEARCH_INPUT: 'search.input',
  SEARCH_SUBMIT: 'search.submit',
} as const;

export const CORE_SLOT_LIST: readonly string[] = Object.values(SLOTS);

/** Demonstrations leave these alone, and a task presses them only when the user agrees. */
export const NEVER_TAP_SLOTS: ReadonlySet<string> = new Set([SLOTS.DANGER, SLOTS.ITEM_DELETE]);

/** "x-lab.chart": a slot or plugin of somebody else. */
export function isExtensionSlot(name: string): boolean {
  return /^x-[a-z0-9-]+\./.test(name);
}

export function isKnownSlot(name: string): boolean {
  return CORE_SLOT_LIST.includes(name) || isExtensionSlot(name);
}
