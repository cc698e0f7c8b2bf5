/*
 * Runs the actions a user can take on a piece in explore, such as hiding, saving, reporting,
 * blocking and withdrawing, against a fake device and a fake server. A test that touches kept data
 * first signs in under a name no other test uses, then performs the action and lets pending work
 * settle. The outcome is read from the kept lists, from the requests the server received and from
 * the toasts. Undo is reached the way a user reaches it, through the action on the last toast.
 */
import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { FEEDBACK_PATH } from '@/kernel/bff/feedback/feedback-rules';
import { PUBLICATIONS_PATH } from '@/kernel/bff/publications/publications-api';
import { writePublishState } from '@/kernel/creation/publish/publish-state';
import { withdrawWithUndo } from '@/kernel/creation/publish/withdraw-with-undo';
import { listBlockedCreators } from '@/kernel/explore/kept/blocked-creators';
import {
  hideDiscoverItems,
  listDiscoverHides,
  loadDiscoverHides,
} from '@/kernel/explore/kept/hidden-items';
import { listSavedContent, toggleSavedContent } from '@/kernel/explore/kept/saved-content';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { lastToast, toasts } from '@/testing/toasts';
import { type DetailVerbsInput, exploreDetailVerbs } from './detail-verbs';
import { putAwayContent } from './put-away';
import { reportPiece } from './report-piece';
import { toggleSavedPiece } from './save-piece';
import { useExplorePutBack } from './use-put-back';
import { useExploreRowActions } from './use-row-actions';

const { feed, detail } = EXPLORE_TEXTS.english;
const publishTexts = PUBLISH_TEXTS.english;
const target = { id: 'p1', title: 'Harbour', saved: true };
const piece = { id: 'cnt:1', title: 'Harbour', meta: '', hot: '', detail: '' };

/**
 * The press isn't awaited, so pending work gets two rounds to finish. Without a toast or an action
 * nothing happens and nothing fails here; the expectations after the call have to notice it.
 */
async function undo(): Promise<void> {
  lastToast()?.action?.onPress();
  await settle();
  await settle();
}

test('what was put away comes back with its star, to its place', async () => {
  signInAs('hides');
  await toggleSavedContent(target);
  // A second star gives the list an order, so the comparison after the undo also proves that the
  // piece returned to its old place.
  await toggleSavedContent({ id: 'p2', title: 'Other' });
  const before = await listSavedContent();
  expect(await putAwayContent(target, detail)).toBe(true);
  // Putting a piece away takes its star off too, which leaves only p2.
  expect(await listSavedContent()).toHaveLength(1);
  await undo();
  expect(lastToast()?.message).toBe(detail.restored);
  expect(await listSavedContent()).toEqual(before);
  expect(await loadDiscoverHides()).toEqual({});
  // An id of 81 characters is refused, and the refusal shows both in the result and in the toast.
  expect(await putAwayContent({ ...target, id: 'x'.repeat(81) }, detail)).toBe(false);
  expect(lastToast()?.message).toBe(detail.hideFailed);
});

test('an undo that is pressed after the account has changed does nothing', async () => {
  signInAs('one');
  await putAwayContent(target, detail);
  signInAs('two');
  // The second account hides the same piece by itself. Had the undo of the first account run
  // against the second, p1 would be gone from this list.
  await hideDiscoverItems([target]);
  await undo();
  expect(await loadDiscoverHides()).toEqual({ p1: true });
});

test('saving shows a hidden piece again; taking the star off can be undone', async () => {
  signInAs('saves');
  await hideDiscoverItems([target]);
  // The saved flag passed in is the state before the press, and the result is the state after it:
  // true once saved, false once the star is off.
  expect(await toggleSavedPiece({ ...target, saved: false }, detail)).toBe(true);
  await settle();
  expect(await loadDiscoverHides()).toEqual({});
  expect(await toggleSavedPiece(target, detail)).toBe(false);
  await undo();
  expect(lastToast()?.message).toBe(detail.saveDone);
  expect(await listSavedContent()).toHaveLength(1);
  // A blank title can't be saved. The false here means failure, and only the toast tells it apart
  // from a star taken off.
  expect(await toggleSavedPiece({ id: 'p3', title: ' ', saved: false }, detail)).toBe(false);
  expect(lastToast()?.message).toBe(detail.saveBackFailed);
});

test('a withdrawn work is published again with all that its job has', async () => {
  signInAs('maker');
  const job = {
    job_id: 'j1',
    status: 'completed',
    kind: 'music',
    title: 'Harbour',
    output: { audio_url: 'https://a.test/song.wav', cover_url: 'https://a.test/cover.png' },
  };
  server.answer(`${PUBLICATIONS_PATH}/c1`, { ok: true });
  // Publishing again gets a new content id, c2, in place of the withdrawn c1.
  server.responders.set(PUBLICATIONS_PATH, () => ({
    body: { ok: true, data: { content_id: 'c2', job_id: 'j1', title: 'x', status: 'published' } },
  }));
  server.answer('/v1/creation/jobs/j1', { ok: true, data: job });
  // The withdrawal below is given only the job and a title; the content id c1 is found in this
  // state.
  await writePublishState('j1', { phase: 'published', contentId: 'c1' });
  expect(await withdrawWithUndo({ jobId: 'j1', title: 'Harbour' }, publishTexts)).toBe(true);
  await undo();
  await settle();
  const sent = server.received.find(({ method }) => method === 'POST');
  expect(sent?.body).toMatchObject({ job_id: 'j1', title: 'Harbour', kind: 'music' });
  // The undo wasn't handed the song's address, so its presence shows that the job was fetched
  // again before publishing.
  expect(JSON.stringify(sent?.body)).toContain('https://a.test/song.wav');
  expect(lastToast()?.message).toBe(publishTexts.published);
});

test('a report names the reason by its id; only one that was taken hides the piece', async () => {
  signInAs('reports');
  const busy: boolean[] = [];
  const report = () =>
    reportPiece({
      copy: detail,
      piece: { ...piece, title: 'x'.repeat(3000) },
      reason: 'spam',
      onBusy: (flag) => busy.push(flag),
    });
  // No answer has been set for the feedback path yet, so this report fails and must leave the
  // piece visible.
  await report();
  expect(lastToast()?.message).toBe(detail.reportFail);
  expect(await loadDiscoverHides()).toEqual({});
  server.answer(FEEDBACK_PATH, { ok: true, data: { reference: 'FB-1' } });
  await report();
  await settle();
  expect(lastToast()?.message).toBe(detail.reportOk);
  // Busy goes on and off once per report, also for the one that failed.
  expect(busy).toEqual([true, false, true, false]);
  // Skips the failed first request and splits the message off the second, so that the remaining
  // body can be compared exactly.
  const [, { message, ...body }] = server.received.map(
    (sent) => sent.body as { message: string },
  ) as [unknown, { message: string }];
  expect(body).toEqual({ category: 'other' });
  expect(message).toMatch(/^content_report cnt:1\nreason: spam\nx+$/);
  // The 3000-letter title is cut to fit: the two header lines take 34 characters with their line
  // breaks, which leaves 1966 of the x.
  expect(message).toHaveLength(2000);
  expect(await loadDiscoverHides()).toEqual({ 'cnt:1': true });
});

test('from the menu of a row its creator is blocked, if there is one, and only then it is said', async () => {
  signInAs('blocks');
  // Maps the ids of the user's own pieces to their state; a card whose id is in it counts as own.
  const owned = new Map([['mine', 'published']]);
  const { result } = await renderHook(() => useExploreRowActions(feed, owned));
  const card = { id: 'p1', title: 'Harbour', body: '', tag: 'Music' };
  const keys = () => result.current.rows.map(({ key }) => key);
  await act(() => result.current.openMenu(card));
  // Without an author there is nobody to block, so that row is absent.
  expect(keys()).toEqual(['hide', 'report']);
  await act(() => result.current.openMenu({ ...card, id: 'mine', author: 'lea' }));
  // An own piece can be neither reported nor its creator blocked, even though this card names an
  // author.
  expect(keys()).toEqual(['hide']);
  await act(() => result.current.openMenu({ ...card, author: 'mira' }));
  // Looks the row up at the moment of the call, so it uses the rows of the latest render. The
  // second press further down relies on them still being there after the menu has closed.
  const block = () => result.current.rows.find(({ key }) => key === 'block')?.onPress();
  await act(async () => {
    block();
    await settle();
  });
  expect(result.current).toMatchObject({ menuOpen: false, busy: false });
  expect(await listBlockedCreators()).toMatchObject([{ id: 'mira', name: 'mira' }]);
  expect(toasts()).toEqual(['Creator blocked']);

  signInAs('blocks too');
  // With reads refused the block can't be stored, and the failure text must appear in place of a
  // second "Creator blocked".
  device.refuses = (operation) => operation === 'read';
  await act(async () => {
    block();
    await settle();
  });
  expect(lastToast()?.message).toBe(detail.hideFailed);
});

test('a list gives back what was hidden of it, but no blocked creator', async () => {
  signInAs('returns');
  await hideDiscoverItems([{ id: 'a' }, { id: 'b' }, { id: 'elsewhere' }]);
  // Holds hidden pieces and a blocked creator, mira, side by side; only the first three were
  // written to the kept hides above.
  const hidden = new Set(['a', 'b', 'elsewhere', 'mira']);
  const pools = [
    [{ id: 'b' }, { id: 'c' }],
    [{ id: 'a' }, { id: 'b' }, { id: 'mira' }],
  ];
  const { result } = await renderHook(() => useExplorePutBack({ copy: feed, hidden, pools }));
  // Goes through the pools in order and keeps each hidden id once: b from the first, then a and
  // mira from the second. The piece c isn't hidden, and elsewhere is in no pool.
  expect(result.current.ids).toEqual(['b', 'a', 'mira']);
  await result.current.putBack();
  expect(await listDiscoverHides()).toEqual([{ id: 'elsewhere' }]);
  // The count is 2 and not 3, because mira is blocked rather than hidden and so isn't put back.
  expect(lastToast()?.message).toBe('Back in your feed: 2');
});

// A null owner entry stands for a piece of somebody else. The last column lists only the verbs
// that follow the four common ones.
test.each([
  ['the own piece that is looked at', { phase: 'queued' }, ['queued', 'withdraw']],
  ['an own piece', { phase: 'published' }, ['withdraw']],
  ["somebody else's piece", null, ['hide', 'block', 'report']],
])('%s has its own verbs, which wait while one is at work', (_, own, keys) => {
  const input = {
    ...{ piece, copy: detail, publishLane: publishTexts, busy: true, saved: false },
    ...{ channel: 'Music', goChannel: 'music', own: own && { jobId: 'j1', ...own } },
    onAskBlock: () => undefined,
  } as unknown as DetailVerbsInput;
  const verbs = exploreDetailVerbs(input);
  expect(verbs.map(({ key }) => key)).toEqual(['channel', 'save', 'share', 'link', ...keys]);
  // With busy set, just the verbs that depend on ownership are disabled; channel, save, share and
  // link stay usable.
  expect(verbs.filter(({ disabled }) => disabled).map(({ key }) => key)).toEqual(keys);
});
