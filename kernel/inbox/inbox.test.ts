import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { INBOX_PATH } from '@/kernel/bff/inbox/read-inbox';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { inboxDestination, inboxJobId } from './destination';
import { inboxUnreadCount, reloadInboxUnread, subscribeInboxUnread } from './inbox-unread';
import { newestFirst } from './live-rows';
import { markInboxRead, unmarkInboxRead } from './read-marks';

const item = (fields: Partial<InboxItem> = {}): InboxItem => ({
  id: 'm1',
  category: 'system',
  title: 'Title',
  body: 'Body',
  createdAt: '',
  read: false,
  ...fields,
});

test('newest first; what has no time follows in its own order', () => {
  const rows = [
    item({ id: 'undated' }),
    item({ id: 'old', createdAt: '2026-01-01' }),
    item({ id: 'odd', createdAt: 'soon' }),
    item({ id: 'new', createdAt: '2026-02-01' }),
    item({ id: 'as new', createdAt: '2026-02-01' }),
  ];
  expect(newestFirst(rows).map(({ id }) => id)).toEqual(['new', 'as new', 'old', 'undated', 'odd']);
});

test.each([
  ['a job before an app', { jobId: 'j1', appId: 'app_123' }, 'job'],
  ['a job named in the text', { body: 'Done [job:abc123:video]' }, 'job'],
  ['a tag with two qualifiers', { body: '[job:a:b:c]' }, 'preview'],
  ['an app before a route', { appId: 'app_123', actionRoute: '/today' }, 'app'],
  ['the source in place of no app', { appId: ' ', sourceApp: 'app_123' }, 'app'],
  ['an app that is none, whatever the source', { appId: 'x y', sourceApp: 'app_123' }, 'preview'],
  ['a route', { actionRoute: '/today' }, 'route'],
  ['nothing', {}, 'preview'],
])('%s', (_, fields, destination) => {
  expect(inboxDestination(item(fields))).toBe(destination);
});

test('only the first tag of a text counts, then the title', () => {
  const tooLong = `[job:${'x'.repeat(129)}]`;
  expect(inboxJobId(item({ body: `${tooLong} [job:b]`, title: '[job:t]' }))).toBe('t');
  expect(inboxJobId(item({ jobId: 'a b', body: '[job:b]' }))).toBe('b');
});

test('the bell counts what neither the server nor this device has read, for each account apart', async () => {
  const heard: (number | null)[] = [];
  const leave = subscribeInboxUnread((count) => heard.push(count));
  await settle();
  expect(inboxUnreadCount()).toBe(1);
  await markInboxRead(['showcase-inbox-welcome']);
  expect(inboxUnreadCount()).toBe(0);

  server.answer(INBOX_PATH, [item(), item({ id: 'm2' }), item({ id: 'm3', read: true })]);
  signInAs('ana');
  await settle();
  expect(inboxUnreadCount()).toBe(2);
  await markInboxRead(['m1']);
  expect(inboxUnreadCount()).toBe(1);
  await unmarkInboxRead(['m1']);
  server.responders.clear();
  await reloadInboxUnread();
  expect(inboxUnreadCount()).toBe(2);

  server.answer(INBOX_PATH, { ok: true, data: { items: [] } });
  signInAs('ben');
  await settle();
  expect(inboxUnreadCount()).toBe(0);
  expect(heard).toEqual([1, 0, null, 2, 1, 2, null, 0]);
  leave();
});
