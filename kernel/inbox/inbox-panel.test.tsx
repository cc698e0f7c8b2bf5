import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { INBOX_PATH } from '@/kernel/bff/inbox/read-inbox';
import { server } from '@/testing/fake-server';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { InboxPanel } from './inbox-panel';

const message = (id: string, title: string, more = {}) => ({
  id,
  title,
  body: `About ${title}`,
  category: 'system',
  createdAt: '2026-01-01T09:00:00Z',
  read: false,
  ...more,
});

const Preview = ({ preview }: { preview: { title: string } | null }) => (
  <Text>{preview ? `Preview of ${preview.title}` : 'No preview'}</Text>
);

async function openInbox(userId: string) {
  await renderInApp(<InboxPanel onOpen={jest.fn()} MessageSheet={Preview} />, { userId });
  await act(settle);
}
const press = (name: RegExp | string) => fireEvent.press(screen.getByRole('button', { name }));
const pick = (name: RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
const UNREAD = /unread|caught up/i;

test('a message read among the unread stays under the finger, until the view is picked anew', async () => {
  server.answer(INBOX_PATH, [message('m1', 'Rain'), message('m2', 'Snow', { read: true })]);
  await openInbox('ana');
  await pick(UNREAD);
  expect(screen.queryByText('Snow')).toBeNull();
  await press(/Rain/);
  await act(settle);
  expect(screen.getByText('Preview of Rain')).toBeOnTheScreen();
  expect(screen.getByText('Rain')).toBeOnTheScreen();

  await pick(/^All, /);
  await pick(UNREAD);
  expect(screen.queryByText('Rain')).toBeNull();
  await press('View all');
  expect(screen.getByText('Snow')).toBeOnTheScreen();
  // Only what was read on this device can be taken back.
  expect(screen.getAllByRole('button', { name: 'Mark unread' })).toHaveLength(1);
});

test('an inbox out of reach says so and is read again; an empty one offers no search', async () => {
  server.answer(INBOX_PATH, {}, 500);
  await openInbox('ben');
  server.answer(INBOX_PATH, []);
  await press('Try again');
  await act(settle);
  expect(screen.getByText('No messages yet')).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Search your messages')).toBeNull();
});
