/*
 * Tests drafts, receipts and sending together, against a fake device store and a fake server. Most
 * of it is about ownership: what a guest wrote moves to the account that signs in, while anything
 * else stays with the account it was written or sent from. Writes to the store are not awaited by
 * their callers, so the tests call settle before they depend on them.
 */
import { FEEDBACK_PATH } from '@/kernel/bff/feedback/feedback-rules';
import { clearSession } from '@/kernel/session/session-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { loadFeedbackDraft, resumeFeedbackDraft, saveFeedbackDraft } from './feedback-draft';
import { keepFeedbackReceipt, loadFeedbackReceipts } from './feedback-receipts';
import { sendFeedback } from './send-feedback';

const idea = { category: 'ux', message: 'Bigger buttons' } as const;
const references = async () => (await loadFeedbackReceipts()).map(({ reference }) => reference);

test('a draft goes along with a guest who signs in, and to nobody else', async () => {
  saveFeedbackDraft(idea, '2026-01-01T00:00:00.000Z');
  await settle();
  signInAs('ana');
  expect(await loadFeedbackDraft()).toMatchObject(idea);
  signInAs('ben');
  // The third argument names ana's bucket, so the draft goes to her although ben is signed in, and
  // he still finds none.
  saveFeedbackDraft({ ...idea, message: 'Still of ana' }, undefined, 'u.ana');
  expect(await loadFeedbackDraft()).toBeNull();
});

// The first column is both the test's name and the user id; in the storage key its spaces become
// underscores.
test.each([
  ['an older draft', '2020-01-01T00:00:00.000Z', 'Bigger buttons'],
  ['a later draft', '2999-01-01T00:00:00.000Z', 'Smaller ones'],
])('a guest signs in to an account that has %s', async (has, at, left) => {
  const own = { ...idea, message: 'Smaller ones', at };
  device.values.set(`orvanta.feedback.draft.u.${has.replaceAll(' ', '_')}`, JSON.stringify(own));
  // Saved without a time, the guest's draft counts as written now. That is after 2020, so it wins
  // over the first account's draft, and before 2999, so it loses to the second's.
  saveFeedbackDraft(idea);
  await settle();
  signInAs(has);
  expect((await loadFeedbackDraft())?.message).toBe(left);
});

test('a longer message that gave way to a guest’s is there once that is sent', async () => {
  // As earlier releases kept it, and joined twice: a guest's copy may outlast the first time.
  const long = { category: 'bug', message: 'All that went wrong on my journey' };
  // This draft has no time at all, so the guest's dated one takes precedence when the two are
  // joined.
  device.values.set('orvanta.feedback.draft.u.lou', JSON.stringify(long));
  for (const _ of [1, 2]) {
    const short = { ...idea, at: '2026-01-01T00:00:00.000Z' };
    device.values.set('orvanta.feedback.draft.guest', JSON.stringify(short));
    signInAs('lou');
    await settle();
    expect(await resumeFeedbackDraft()).toMatchObject(idea);
    clearSession();
  }
  signInAs('lou');
  server.answer(FEEDBACK_PATH, { ok: true, data: { reference: 'FB-2B' } });
  // Sending drops the draft with these words, and the longer one that had given way comes forward.
  await sendFeedback(idea, () => true);
  expect(await resumeFeedbackDraft()).toMatchObject(long);
  await sendFeedback({ category: 'bug', message: long.message }, () => true);
  // Null shows that joining twice did not leave a second copy of the long message behind.
  expect(await resumeFeedbackDraft()).toBeNull();
});

test('what was sent leaves a receipt in place of the draft', async () => {
  signInAs('cleo');
  server.answer(FEEDBACK_PATH, null, 500);
  // The form counts as closed here, so the failure is told by a toast.
  expect(await sendFeedback(idea, () => false)).toBe(false);
  expect(toasts()).toEqual(['Your feedback wasn’t sent. It’s kept as a draft.']);
  await settle();
  expect(await loadFeedbackDraft()).toMatchObject(idea);

  server.answer(FEEDBACK_PATH, { ok: true, data: { reference: 'FB-1A' } });
  expect(await sendFeedback(idea, () => true)).toBe(true);
  await settle();
  expect(await loadFeedbackDraft()).toBeNull();
  expect(await references()).toEqual(['FB-1A']);
});

test('what is sent again because no answer came goes out under its first key', async () => {
  signInAs('eva');
  const keys: unknown[] = [];
  // The first try fails with 504 and the second repeats it, so both carry one key. The second gets
  // through, which ends that key: the third try, though its words are the same, goes out under a
  // new one.
  const statuses = [504, 200, 200];
  server.responders.set(FEEDBACK_PATH, ({ headers }) => {
    keys.push(headers['Idempotency-Key']);
    return { status: statuses.shift(), body: { reference: 'FB-1' } };
  });
  const sent = [];
  for (const _ of [1, 2, 3]) sent.push(await sendFeedback(idea, () => true));
  expect(sent).toEqual([false, true, true]);
  expect([keys[0] === keys[1], keys[1] === keys[2]]).toEqual([true, false]);
});

test('the last ten receipts are kept, each once', async () => {
  // A single object instead of a list, which parse has to accept as a list of one.
  device.values.set('orvanta.feedback.receipt.u.dan', JSON.stringify({ reference: 'FB-0' }));
  signInAs('dan');
  for (let at = 1; at <= 10; at += 1) keepFeedbackReceipt(`FB-${at}`);
  // FB-1 to FB-10 have filled the ten places and pushed FB-0 out. Keeping FB-5 again moves it to
  // the front without a second entry, so the list starts FB-5, FB-10.
  keepFeedbackReceipt('FB-5');
  // Not a valid reference in this spelling, so it is left out; otherwise it would stand first.
  keepFeedbackReceipt('fb-11');
  await settle();
  const kept = await references();
  expect(kept).toHaveLength(10);
  expect(kept.slice(0, 2)).toEqual(['FB-5', 'FB-10']);
  expect(kept).not.toContain('FB-0');
});

test.each([
  ['a guest who signs in while it is on its way', null, 'gina', 'gina'],
  ['another account', 'hal', 'ian', 'hal'],
])('what was sent is told to whom it belongs: %s', async (_, sender, next, owner) => {
  if (sender) signInAs(sender);
  saveFeedbackDraft(idea);
  // The session changes while the request is being answered, after sendFeedback has noted the
  // bucket it sends from.
  server.responders.set(FEEDBACK_PATH, () => {
    signInAs(next);
    return { body: { reference: 'FB-7' } };
  });
  expect(await sendFeedback(idea, () => true)).toBe(true);
  await settle();
  expect(toasts()).toEqual([
    owner === next
      ? expect.stringContaining('FB-7')
      : 'Your feedback was sent from the account you used before',
  ]);
  // The account now signed in sees the receipt only if it took over from the guest. Ian gets none,
  // and hal finds his on coming back.
  expect(await references()).toEqual(owner === next ? ['FB-7'] : []);
  signInAs(owner);
  expect(await references()).toEqual(['FB-7']);
  expect(await loadFeedbackDraft()).toBeNull();
});

test('what has been written since it was sent stays a draft', async () => {
  signInAs('kim');
  // A new draft is saved before the answer arrives. Only a draft with the words that were sent is
  // dropped, so this one stays.
  server.responders.set(FEEDBACK_PATH, () => {
    saveFeedbackDraft({ ...idea, message: 'And another thing' });
    return { body: { reference: 'FB-8' } };
  });
  await sendFeedback(idea, () => true);
  await settle();
  expect(await loadFeedbackDraft()).toMatchObject({ message: 'And another thing' });
});
