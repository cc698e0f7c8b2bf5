import type { GhostActed, GhostErrorCode, GhostWireMode } from '@/kernel/ghost/run/run-types';
import type { GhostDirection, GhostStep } from '@/kernel/ghost/script/script-types';
import { NEVER_TAP_SLOTS } from '@/kernel/ghost/script/slots';
import { findSpot, type Spot, touchedAt } from './find-element';
import { hover, pinch, press, slide } from './hand';
import { readValue, slotAround, stateOf, textOf, tidy } from './read-element';
import { comesTrue, pause } from './timing';
import { clearField, fieldOf, setValue, typeText } from './write-field';

interface Turn {
  mode: GhostWireMode;
  /** Fires when the user touches the page and so takes over. */
  stop: AbortSignal;
  /** The host knows that this step deletes something, and has asked the user where that is needed. */
  isWarned: boolean;
}

type Act = (spot: Spot, step: GhostStep, turn: Turn) => Promise<GhostActed>;

const DONE: GhostActed = { ok: true };
const LONGEST_HOLD_MS = 5000;
const WAYS: Record<GhostDirection, readonly [number, number]> = {
  up: [0, -1],
  down: [0, 1],
  left: [-1, 0],
  right: [1, 0],
};

const ACTS: Readonly<Record<string, Act>> = {
  tap: (spot, _, { stop }) => pressed(spot, stop),
  async double_tap(spot, { delayMs = 120 }, { stop }) {
    const first = await pressed(spot, stop);
    if (!first.ok) return first;
    await pause(Math.min(delayMs, 250), stop);
    await press(spot, stop);
    const { x: clientX, y: clientY } = spot;
    const event = new MouseEvent('dblclick', { bubbles: true, clientX, clientY, detail: 2 });
    touchedAt(spot).dispatchEvent(event);
    return DONE;
  },
  async long_press(spot, { durationMs = 600 }, { stop }) {
    await press(spot, stop, Math.min(Math.max(durationMs, 500), LONGEST_HOLD_MS));
    return DONE;
  },
  async hover(spot) {
    hover(spot);
    return DONE;
  },
  async type({ element }, { text }, { mode, stop }) {
    const field = fieldOf(element);
    return field && (await typeText(field, String(text ?? ''), mode, stop)) ? DONE : failed();
  },
  async clear({ element }) {
    const field = fieldOf(element);
    if (field) clearField(field);
    return field ? DONE : failed();
  },
  async select(spot, { value, index }, { stop }) {
    const { element } = spot;
    const list = element.matches('select') ? element : element.querySelector('select');
    if (!(list instanceof HTMLSelectElement)) return pressed(spot, stop);
    const options = [...list.options];
    const wanted = tidy(String(value ?? ''));
    const option =
      value === undefined
        ? options[index ?? 0]
        : options.find((one) => one.value === wanted || tidy(one.text) === wanted);
    if (!option || option.disabled) return failed();
    setValue(list, option.value);
    list.dispatchEvent(new Event('change', { bubbles: true }));
    return DONE;
  },
  async toggle(spot, { state }, { stop }) {
    const isThere = state !== undefined && stateOf(spot.element) === state;
    return isThere ? { ok: true, skipped: true } : pressed(spot, stop);
  },
  async scroll_to() {
    return DONE;
  },
  swipe: swept(260),
  flick: swept(90),
  async drag(spot, { to, durationMs = 400 }, { stop }) {
    const end = to ? findSpot(to) : { ...spot, y: spot.y - innerHeight / 4 };
    // Looking for the end may have scrolled the page, so the start is measured again.
    const start = to && spot.element.isConnected ? centre(spot.element) : spot;
    if (!end) return failed();
    await slide(start, end, Math.min(durationMs, LONGEST_HOLD_MS), stop);
    return DONE;
  },
  async pinch(spot, { scale = 1 }, { stop }) {
    await pinch(spot, scale, stop);
    return DONE;
  },
  async assert_text({ element }, { text }, { stop }) {
    const wanted = tidy(String(text ?? ''));
    return expected(await comesTrue(() => textOf(element).includes(wanted), stop));
  },
  async assert_value({ element }, { value }, { stop }) {
    return expected(await comesTrue(() => String(readValue(element)) === String(value), stop));
  },
};

export async function performStep(step: GhostStep, turn: Turn): Promise<GhostActed> {
  const act = ACTS[step.op];
  if (!act) return failed('E_CAP_UNSUPPORTED');
  const target = step.from ?? step.target ?? {};
  const spot = findSpot(target);
  if (!spot) return failed(target.ref === undefined ? undefined : 'E_STALE_REF');
  // The page may have changed under the finger since the host was told what is there.
  const isRisky = NEVER_TAP_SLOTS.has(slotAround(touchedAt(spot)) ?? '');
  return isRisky && !turn.isWarned ? failed() : act(spot, step, turn);
}

/** A button that has just been given its text may need a moment before it can be pressed. */
async function pressed(spot: Spot, stop: AbortSignal): Promise<GhostActed> {
  const control = touchedAt(spot).closest('button, input, select, textarea, fieldset');
  if (!(await comesTrue(() => !control?.matches(':disabled'), stop))) return failed();
  await press(spot, stop);
  return DONE;
}

function swept(ms: number): Act {
  return async (spot, { dir = 'up' }, { stop }) => {
    const [across, down] = WAYS[dir];
    const x = (across * innerWidth) / 2;
    const y = (down * innerHeight) / 2;
    await slide(spot, { ...spot, x: spot.x + x, y: spot.y + y }, ms, stop);
    // Only a real finger makes the browser scroll.
    scrollerOf(spot.element, across !== 0)?.scrollBy({ left: -x, top: -y, behavior: 'smooth' });
    return DONE;
  };
}

function scrollerOf(element: Element, isAcross: boolean): Element | null {
  for (let at: Element | null = element; at; at = at.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(at);
    const room = isAcross ? at.scrollWidth - at.clientWidth : at.scrollHeight - at.clientHeight;
    if (room > 1 && /auto|scroll/.test(isAcross ? overflowX : overflowY)) return at;
  }
  return document.scrollingElement;
}

function centre(element: Element): Spot {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { element, x: left + width / 2, y: top + height / 2 };
}

function expected(isSo: boolean): GhostActed {
  return isSo ? DONE : failed('E_EXPECT_TIMEOUT');
}

function failed(code: GhostErrorCode = 'E_TARGET_NOT_FOUND'): GhostActed {
  return { ok: false, code };
}
