/*
 * Runs askForSure against a scripted server, where each entry of a list is the fate of one
 * request: a status, or a connection that breaks. Besides the outcome, the number of requests is
 * checked, because a write may be repeated after a lost answer only.
 */
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { askForSure } from './ask-for-sure';

const LOST = 'lost';
const call = { path: '/x', method: 'delete' } as const;

test.each([
  ['an answer', [200], { ok: true, value: 'done' }],
  ['a lost answer', [LOST, 200], { ok: true, value: 'done' }],
  ['a gateway that gave up', [504, 200], { ok: true, value: 'done' }],
  ['a lost answer, and nothing left to act on', [LOST, 404], { ok: true, value: 'gone' }],
  ['nothing to act on from the beginning', [404], { ok: false, failure: { status: 404 } }],
  ['a refusal', [403], { ok: false, failure: { status: 403 } }],
  ['no network', [LOST, LOST], { ok: false, failure: { reason: 'offline' } }],
])('%s', async (_, answers, outcome) => {
  signInAs('ana');
  const left = [...answers];
  server.responders.set('/x', () => {
    const status = left.shift();
    if (typeof status !== 'number') throw new TypeError('Network request failed');
    return { status, body: {} };
  });
  expect(await askForSure(call, () => 'done', 'gone')).toMatchObject(outcome);
  // Every scripted answer must be used up: [403] allows one request, while [LOST, 404] takes two.
  expect(server.received).toHaveLength(answers.length);
});

test('what one account has asked for is not sent again for the next', async () => {
  signInAs('ana');
  server.responders.set('/x', () => {
    // The user changes while the first request is under way, so its failure is returned without a
    // second.
    signInAs('ben');
    throw new TypeError('Network request failed');
  });
  expect(await askForSure(call, () => 'done')).toMatchObject({ failure: { reason: 'offline' } });
  expect(server.received).toHaveLength(1);
});
