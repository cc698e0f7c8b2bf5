/*
 * Performs a single step: finds the element with the pointer, asks for consent where the step
 * touches something, shows the gesture, and then has the page act. Core operations go through a
 * table, the rest through the plugin that registered them. The step ends as 'done' or 'skipped',
 * or throws, and the run's counters are left to the caller.
 */
import { interpolate } from '@/kernel/ghost/script/interpolate';
import { EXPECT_POLL_MS, EXPECT_TIMEOUT_MS } from '@/kernel/ghost/script/limits';
import { type CoreOp, capOf, isCoreOp } from '@/kernel/ghost/script/operations';
import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostStep, GhostTarget, GhostText } from '@/kernel/ghost/script/script-types';
import { isGhostText } from '@/kernel/ghost/script/validate-target';
import { GhostError, isGhostErrorCode } from '@/kernel/ghost/wire/ghost-error';
import { isConfirmTap, mayTouch } from './ask-first';
import type { Drive } from './drive';
import { flyTo } from './find-target';
import { dwell, type Gesture, press, pressLong, pressTwice, show } from './gestures';
import { pollUntil } from './poll-until';
import type { GhostRect } from './run-types';

export type StepOutcome = 'done' | 'skipped';

type StepAction = (drive: Drive, step: GhostStep) => Promise<StepOutcome>;

/**
 * Keyed by `CoreOp`, so a new core operation doesn't compile until it has an action here.
 */
const ACTIONS: Readonly<Record<CoreOp, StepAction>> = {
  wait: async ({ clock, life }, { ms = 0 }) => {
    // The signal lets a stopped run leave a long wait at once.
    await clock.sleep(ms, life.signal);
    return 'done';
  },
  // The state is set last, so a 'hidden' written on an `expect` has no effect.
  expect: (drive, step) => waitFor(drive, { ...step, state: 'visible' }, '期望元素未出现'),
  wait_for: (drive, step) =>
    waitFor(drive, step, `等待元素 ${step.state === 'hidden' ? '消失' : '出现'} 超时`),
  tap: async (drive, step) =>
    drive.mode === 'showcase' && isConfirmTap(step) ? 'skipped' : touch(drive, step, press),
  // The text is settled before `touch`, so the consent check and the page get the same words.
  type: (drive, step) => touch(drive, { ...step, text: spoken(drive, step.text) }, press),
  swipe: (drive, step) => touch(drive, step),
  flick: (drive, step) => touch(drive, step),
  double_tap: (drive, step) => touch(drive, step, pressTwice),
  long_press: (drive, step) => touch(drive, step, pressLong),
  drag,
  pinch: (drive, step) => touch(drive, step),
  hover: (drive, step) => touch(drive, step, dwell),
  clear: (drive, step) => touch(drive, step, press),
  toggle: (drive, step) => touch(drive, step, press),
  select: (drive, step) => touch(drive, { ...step, ...picked(drive, step) }, press),
  scroll_to: scrollTo,
  assert_text: (drive, step) => look(drive, { ...step, text: spoken(drive, step.text) }),
  assert_value: look,
};

/** Rejects with a `GhostError` where the step fails. */
export async function driveStep(drive: Drive, step: GhostStep): Promise<StepOutcome> {
  const { op } = step;
  const ownCap = isCoreOp(op) ? undefined : drive.ops.get(op)?.cap;
  // `caps` is empty when the drive is made, so until it is filled only `wait` gets past this
  // check; that one asks nothing of the page.
  if (op !== 'wait' && !drive.caps.includes(ownCap ?? capOf(op))) {
    throw new GhostError('E_CAP_UNSUPPORTED', op);
  }
  const outcome = await (isCoreOp(op)
    ? ACTIONS[op](drive, aimed(step))
    : pluginAction(drive, step));
  // The run may have been stopped while the page was acting. Without this check the step would
  // still be counted as executed.
  drive.life.checkAlive();
  return outcome;
}

async function touch(drive: Drive, step: GhostStep, gesture?: Gesture): Promise<StepOutcome> {
  const rect = await flyTo(drive, startOf(step), step.optional);
  // Consent comes after the flight, because the question depends on the element found, and before
  // the gesture, so nothing is played that the user refused.
  if (!rect || !(await mayTouch(drive, step, [rect]))) return 'skipped';
  await show(drive, step, gesture);
  return act(drive, step);
}

/** For a step that only looks at the page. It needs no consent. */
async function look(drive: Drive, step: GhostStep): Promise<StepOutcome> {
  const rect = await flyTo(drive, startOf(step), step.optional);
  return rect ? act(drive, step) : 'skipped';
}

async function drag(drive: Drive, step: GhostStep): Promise<StepOutcome> {
  const start = await flyTo(drive, startOf(step), step.optional);
  if (!start) return 'skipped';
  await show(drive, step, press);
  const end = step.to ? await flyTo(drive, step.to, step.optional) : start;
  // One question covers both ends, so it has to wait until the second is found. Without a `to`,
  // the start stands for both.
  if (!end || !(await mayTouch(drive, step, [start, end]))) return 'skipped';
  return act(drive, step);
}

async function scrollTo(drive: Drive, step: GhostStep): Promise<StepOutcome> {
  // The reverse of `touch`: the page scrolls first, since the element may be out of view until
  // then.
  if ((await act(drive, step)) === 'skipped') return 'skipped';
  return (await flyTo(drive, startOf(step), step.optional)) ? 'done' : 'skipped';
}

async function pluginAction(drive: Drive, step: GhostStep): Promise<StepOutcome> {
  const plugin = drive.ops.get(step.op);
  if (!plugin?.validate(step)) {
    throw new GhostError('E_SCRIPT_INVALID', `插件 op 校验失败：${step.op}`);
  }
  const target = (step as unknown as Record<string, unknown>)[plugin.pointerField ?? ''];
  // Stays empty when the step points at nothing; `mayTouch` is asked even so.
  const found: GhostRect[] = [];
  if (target) {
    const rect = await flyTo(drive, target as GhostTarget, step.optional);
    if (!rect) return 'skipped';
    found.push(rect);
  }
  return (await mayTouch(drive, step, found)) ? act(drive, step) : 'skipped';
}

/**
 * The condition compares two booleans: an element that isn't found gives true, which matches
 * 'hidden' and fails any other state.
 */
async function waitFor(drive: Drive, step: GhostStep, fault: string): Promise<StepOutcome> {
  const { driver, clock, life } = drive;
  const target = startOf(step);
  // If the page doesn't answer, the element may still be there.
  const holds = async () => ((await driver.resolve(target)) === null) === (step.state === 'hidden');
  const seen = await pollUntil(
    async () => (await holds()) || null,
    step.timeoutMs ?? EXPECT_TIMEOUT_MS,
    EXPECT_POLL_MS,
    clock,
    life.signal,
  );
  if (seen) return 'done';
  if (step.optional) return 'skipped';
  // A stop during the poll has to surface as a stop and not as a timeout.
  life.checkAlive();
  throw new GhostError('E_EXPECT_TIMEOUT', fault, { target });
}

async function act({ driver, life }: Drive, step: GhostStep): Promise<StepOutcome> {
  // The last check before the page changes, as the run may have ended during the flight, the
  // question or the gesture.
  life.checkAlive();
  const { ok, code, skipped } = await driver.act(step);
  if (ok) return skipped ? 'skipped' : 'done';
  if (step.optional) return 'skipped';
  // The page may send any string, so a code that isn't known is replaced and callers see only
  // `GhostErrorCode` values.
  const known = isGhostErrorCode(code) ? code : 'E_TARGET_NOT_FOUND';
  throw new GhostError(known, `act 失败：${step.op}`);
}

/**
 * Removes the places that this operation doesn't use. They were never checked, and the page must act only on the
 * element that the user was asked about.
 */
function aimed(step: GhostStep): GhostStep {
  if (step.op === 'drag') return step;
  const isSweep = step.op === 'swipe' || step.op === 'flick';
  const { from, target, to, ...rest } = step;
  // `startOf` prefers `from`. A tap with a stray `from` would otherwise point at that place and
  // ask about it, while the page could act on `target`.
  return isSweep ? { ...rest, from } : { ...rest, target };
}

function startOf({ from, target }: GhostStep): GhostTarget {
  // A swipe written with only a `target` has lost it in `aimed`, so it arrives here with neither
  // and gets the empty target.
  return from ?? target ?? {};
}

/** The text in the run's language. In a task, placeholders are filled with the results of earlier steps. */
function spoken({ mode, locale, ctx }: Drive, text: GhostText | undefined): string {
  const picked = pickLocalized(text, locale);
  // A showcase shows placeholders as they are written.
  return mode === 'task' ? interpolate(picked, ctx) : picked;
}

/** The value of a step in the run's language. A number needs no translation, so the step's own value stays. */
function picked({ locale }: Drive, { value }: GhostStep): Pick<GhostStep, 'value'> {
  // The result is spread over the step, so an empty object leaves its `value` untouched.
  return isGhostText(value) ? { value: pickLocalized(value as GhostText, locale) } : {};
}
