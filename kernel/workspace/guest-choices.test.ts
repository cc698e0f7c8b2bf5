/*
 * Checks what an account ends up with when a guest's choice meets its own, through the loaders
 * that the features themselves use. Each row stores both copies, signs in and loads, once straight
 * away and once after two seconds, and both times the result must be the same. For automatic
 * publishing and saving, "off" on either side wins. The polishing preference and the mode take the
 * guest's choice, and lists are joined.
 */
import { loadRefinePref } from '@/kernel/assistant/prompts/refine/refine-pref';
import { settledAutoPublish } from '@/kernel/creation/publish/publish-intents';
import { createKeptLane } from '@/kernel/nav/kept-lane';
import { loadFeedbackReceipts } from '@/kernel/settings/feedback/feedback-receipts';
import { noteAutoSave } from '@/kernel/today/note-chat/auto-save-pref';
import { loadWonderTrail } from '@/kernel/wonder/sparks/trail/trail';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { bindRecordCarry } from './carry-records';

const isSaving = async () => (await noteAutoSave.load()).enabled;
const isPolishing = async () => (await loadRefinePref()).enabled;
/**
 * Refuses `odd`, so the row in which the guest left that text falls back to the account's
 * `history`.
 */
const loadMode = createKeptLane('orvanta.create.mode', (text) =>
  text === 'odd' ? null : text,
).load;
const listSteps = async () => (await loadWonderTrail()).map(({ label }) => label);
const listReferences = async () =>
  (await loadFeedbackReceipts()).map(({ reference }) => reference).join(' ');
const step = (label: string, at: number) =>
  JSON.stringify([{ id: label, kind: 'make', label, at }]);
/**
 * `receipts(20, 10)` gives FB-20 to FB-29. With the guest's FB-10 joined in front, ten remain and
 * FB-29 drops out.
 */
const receipts = (from: number, count: number) =>
  JSON.stringify(Array.from({ length: count }, (_, at) => ({ reference: `FB-${from + at}` })));

bindRecordCarry();

/** The key up to the workspace; what the account has, and what the guest has chosen since. */
test.each<[string, string, string, () => Promise<unknown>, unknown]>([
  ['orvanta.publish.auto.', '1', '0', settledAutoPublish, false],
  ['orvanta.publish.auto.', '0', '1', settledAutoPublish, false],
  ['orvanta.publish.auto.', '1', '1', settledAutoPublish, true],
  ['orvanta.pref.note_chat_auto_save.', '{"enabled":true}', 'false', isSaving, false],
  ['orvanta.pref.note_chat_auto_save.', 'false', '{"enabled":true}', isSaving, false],
  ['orvanta.refine.pref.', '{"enabled":true}', '{"enabled":false}', isPolishing, false],
  ['orvanta.refine.pref.', '{"enabled":false}', '{"enabled":true}', isPolishing, true],
  ['orvanta.create.mode.', 'history', 'create', loadMode, 'create'],
  ['orvanta.create.mode.', 'history', 'odd', loadMode, 'history'],
  ['orvanta.wonder.trail.', step('old', 1), step('new', 2), listSteps, ['new', 'old']],
  [
    'orvanta.feedback.receipt.',
    receipts(20, 10),
    receipts(10, 1),
    listReferences,
    'FB-10 FB-20 FB-21 FB-22 FB-23 FB-24 FB-25 FB-26 FB-27 FB-28',
  ],
])('a guest’s choice after the sign-in, %s %#', async (key, own, guests, load, joined) => {
  // Months count from zero, so this is noon on 1 May 2026. The trail's key ends in the day and
  // must match `20260501` below.
  jest.setSystemTime(new Date(2026, 4, 1, 12));
  const end = key.includes('trail') ? '.en.20260501' : '';
  // Each round has its own account, so what the first has joined can't help the second.
  for (const userId of ['at-once', 'later']) {
    device.values.set(`${key}u.${userId}${end}`, own).set(`${key}guest${end}`, guests);
    signInAs(userId);
    if (userId === 'later') await jest.advanceTimersByTimeAsync(2000);
    await settle();
    expect(await load()).toEqual(joined);
  }
});
