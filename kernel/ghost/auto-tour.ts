/*
 * Plans a looping demonstration from the slots that a page has marked, without running anything.
 * Slots that must not be tapped are dropped first; then each group of slots that is present adds
 * its steps in a fixed order, from cards to the run button. The small helpers below build plain
 * step objects, which planAutoTour frames with waits and returns as one script.
 */
import type { GhostScript, GhostStep, GhostText } from './script/script-types';
import { NEVER_TAP_SLOTS, SLOTS } from './script/slots';

/** The text to type in apps that have no sample of their own. The run picks the user's language. */
export const AUTOTOUR_DEFAULT_SAMPLE = {
  zh: '整理今天的三件要事',
  'zh-TW': '整理今天的三件要事',
  en: 'Plan my top 3 for today',
  ja: '今日の大事な3つ',
  ko: '오늘의 중요한 3가지',
  es: 'Mis 3 prioridades de hoy',
} as const;

interface TourInput {
  appId: string;
  /** The slots that the page has marked on its elements. */
  slots: readonly string[];
  sample?: GhostText;
}

const OPTIONAL = { optional: true } as const;
/**
 * In order of preference: the first one that the page has is expected at the end of the tour.
 */
const RESULT_SLOTS = [SLOTS.MAIN_RESULT, SLOTS.LIST_ITEM, SLOTS.STATUS];

/** A demonstration of whatever the page offers. Null when there is nothing to show. */
export function planAutoTour({
  appId,
  slots,
  sample = AUTOTOUR_DEFAULT_SAMPLE,
}: TourInput): GhostScript | null {
  // Everything below asks this set, so a slot dropped here can't get into any step.
  const usable = new Set(slots.filter((slot) => !NEVER_TAP_SLOTS.has(slot)));
  const has = (...wanted: string[]) => wanted.every((slot) => usable.has(slot));

  // Both are needed: with an input but no submit button, no sample is typed.
  const hasMain = has(SLOTS.MAIN_INPUT, SLOTS.MAIN_SUBMIT);
  // A single option is preferred to the picker around it, and at most one of them is used.
  const choice = [SLOTS.OPTION, SLOTS.PICKER].find((slot) => has(slot));
  const shown = [
    ...(has(SLOTS.KANBAN_CARD, SLOTS.KANBAN_COLUMN) ? moveCard() : []),
    ...(hasMain ? enterSample(sample, has(SLOTS.LIST_ITEM)) : []),
    ...(has(SLOTS.ITEM_TOGGLE) ? toggleItem(has(SLOTS.LIST_ITEM)) : []),
    ...(has(SLOTS.COUNTER_PLUS) ? count() : []),
    ...(choice ? [choose(choice)] : []),
    ...(has(SLOTS.RUN_TOGGLE) ? startRun(!hasMain) : []),
  ];
  const hasLike = has(SLOTS.LIKE_BTN);
  // A tab alone is not worth a tour, so this is decided before the tab's steps are made. A tab
  // with a like does get one, but its like isn't tapped.
  if (shown.length === 0 && !hasLike) return null;

  const openTab = has(SLOTS.NAV_TAB) ? [{ ...tap(SLOTS.NAV_TAB, 0), ...OPTIONAL }, wait(250)] : [];
  const result = RESULT_SLOTS.find((slot) => has(slot));
  const steps = [
    wait(350),
    ...openTab,
    ...shown,
    // A like is somebody's real opinion of the app, so it is only tapped when there is nothing else to show.
    ...(shown.length + openTab.length === 0 ? [doubleTap(SLOTS.LIKE_BTN)] : []),
    ...(result ? [{ op: 'expect', target: at(result, 0), ...OPTIONAL }] : []),
    wait(1000),
  ];
  return { v: 1, appId, mode: 'showcase', source: 'autotour', loop: true, steps };
}

/**
 * Drags the first card to the second column, since positions count from 0.
 */
function moveCard(): GhostStep[] {
  const from = at(SLOTS.KANBAN_CARD, 0);
  return [
    { op: 'drag', from, to: at(SLOTS.KANBAN_COLUMN, 1), durationMs: 400, ...OPTIONAL },
    wait(300),
    doubleTap(SLOTS.KANBAN_CARD, 0),
  ];
}

/**
 * Clears the input before typing, so that the sample isn't added to text already there. Tapping,
 * typing and submitting are not optional, unlike the clearing and the double tap on the first list
 * item.
 */
function enterSample(text: GhostText, hasList: boolean): GhostStep[] {
  const target = at(SLOTS.MAIN_INPUT);
  return [
    tap(SLOTS.MAIN_INPUT),
    { op: 'clear', target, ...OPTIONAL },
    { op: 'type', target, text },
    wait(250),
    tap(SLOTS.MAIN_SUBMIT),
    wait(350),
    ...(hasList ? [doubleTap(SLOTS.LIST_ITEM, 0)] : []),
  ];
}

function toggleItem(hasList: boolean): GhostStep[] {
  const held = { op: 'long_press', target: at(SLOTS.LIST_ITEM, 0), durationMs: 450, ...OPTIONAL };
  return [
    { op: 'toggle', target: at(SLOTS.ITEM_TOGGLE, 0), state: true, ...OPTIONAL },
    wait(350),
    ...(hasList ? [held] : []),
  ];
}

function count(): GhostStep[] {
  const slot = SLOTS.COUNTER_PLUS;
  return [{ ...tap(slot), ...OPTIONAL }, wait(250), doubleTap(slot)];
}

/**
 * Aims at the second option (nth 1), or at the picker itself; index 1 goes along in both cases.
 */
function choose(slot: string): GhostStep {
  const target = slot === SLOTS.OPTION ? at(slot, 1) : at(slot);
  return { op: 'select', target, index: 1, ...OPTIONAL };
}

/**
 * The second press stops what the first began, 1200 ms later. It is left out when the tour also
 * enters a sample, so the run then goes on.
 */
function startRun(stopsAgain: boolean): GhostStep[] {
  const press = tap(SLOTS.RUN_TOGGLE);
  return [press, wait(1200), ...(stopsAgain ? [{ ...press, ...OPTIONAL }] : [])];
}

function wait(ms: number): GhostStep {
  return { op: 'wait', ms };
}

function tap(slot: string, nth?: number): GhostStep {
  return { op: 'tap', target: at(slot, nth) };
}

function doubleTap(slot: string, nth?: number): GhostStep {
  return { op: 'double_tap', target: at(slot, nth), ...OPTIONAL };
}

/**
 * Leaves nth out altogether when it isn't given, so a target without a position is just { slot }.
 */
function at(slot: string, nth?: number) {
  return nth === undefined ? { slot } : { slot, nth };
}
