/*
 * Feeds raw messages to the parser and compares the whole result: first the accepted spellings,
 * then what is refused, then how the app's id is chosen. A fixed request id keeps the first table
 * independent of the clock.
 */
import { parseRuntimeWireEvent } from './runtime-wire-event';

const event = (name: string, payload: unknown = {}) => ({
  type: 'runtime.event',
  event: name,
  payload,
});

// The rows cover upper case, underscores for dots, an empty type that yields to the event, and
// fields beside or below `payload`. A list is no record, so `data: [1]` ends as an empty payload.
test.each([
  [
    { type: 'DATA.SYNC', payload: { n: 1 } },
    { type: 'data.sync', payload: { n: 1 } },
  ],
  [
    { type: 'data_sync', data: [1] },
    { type: 'data.sync', payload: {} },
  ],
  [{ type: '', event: 'toast', message: 'Hi' }, event('app.toast', { message: 'Hi' })],
  [{ type: 'runtime.event', event: 'toast', payload: 'Hi' }, event('app.toast', 'Hi')],
  [{ type: 'app.title', title: 'A', payload: { title: 'B' } }, event('app.title', { title: 'B' })],
  [{ type: 'haptic', style: 'success' }, event('app.haptic', { style: 'success' })],
  [{ type: 'runtime_event', event: 'expense_split_updated' }, event('expense.split_updated')],
  [
    { type: 'runtime_event', event: 'exit', user: 'ana', tenant_id: 't' },
    { ...event('app.close'), user: 'ana', tenantId: 't' },
  ],
  [{ type: 'runtime.error' }, { type: 'runtime.error', code: 'runtime' }],
  [{ type: 'task.complete', protocol_version: 'a2ui.runtime.v9' }, { type: 'task.complete' }],
])('the message %j', (message, expected) => {
  expect(parseRuntimeWireEvent({ ...message, request_id: 'r1' }, 'app_a')).toEqual({
    appId: 'app_a',
    requestId: 'r1',
    ...expected,
  });
});

test.each([
  null,
  ['toast'],
  'toast',
  { type: 5, event: 'toast' },
  { type: 'a2ui.action' },
  { type: 'toast', protocol_version: 'other.v1' },
])('%j is no event', (message) => {
  expect(parseRuntimeWireEvent(message, 'app_a')).toBeNull();
});

// An id that can't be public falls back to the route's, and if that fails too, to 'app_default'.
test.each([
  ['app_b', 'app_a', 'app_b'],
  ['../x', 'app_a', 'app_a'],
  [undefined, 'x', 'app_default'],
])('a page that calls itself %j in the run of %j is %s', (app_id, route, appId) => {
  const read = parseRuntimeWireEvent({ type: 'toast', app_id }, route);
  expect(read).toMatchObject({ appId, requestId: expect.stringMatching(/^req_wire_\w+$/) });
});
