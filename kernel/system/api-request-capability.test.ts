/*
 * Checks where a page's requests may go and what travels with them. A fake page asks through the
 * capability, and the fake server records what really left the device. A refusal therefore has to
 * show in the answer and in an empty record.
 */
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';

const page = openPage('app_a');
const call = (request: object) => page.ask('system.api.request', request);

// The prefix ends in a slash, so "v10" doesn't pass for "v1". Encoded slashes survive address
// parsing and are caught after decoding, while a lone percent sign makes decoding throw, which
// refuses too.
test.each([
  '/v1/notes',
  '/public/v1/../../v1/notes',
  '/public/v1/%2e%2e/%2E./v1/notes',
  '/public/v1/..%2f..%2fv1/notes',
  '/public\\v1\\..\\..\\v1\\notes',
  '/public/v10/x',
  '//elsewhere.example/public/v1/x',
  '/public/v1/%',
  'public/v1/x',
  'file:///data/orvanta/session',
])('no page reaches %s', async (url) => {
  signInAs('ana');
  expect(await call({ url })).toEqual({
    ok: false,
    reason: 'permission_denied',
  });
  expect(server.received).toEqual([]);
});

test("the backend gets the user's session, and everybody else the page's headers", async () => {
  signInAs('ana');
  const headers = { 'X-Page': '1' };
  const path = '/public/v1/ai/jobs/1?full=1';
  server.answer(path, { n: 1 });
  // "options" is not among the known methods, so it is sent as a GET.
  const request = { url: path, method: 'options', headers };
  expect(await call(request)).toEqual({
    ok: true,
    status: 200,
    data: { n: 1 },
  });
  expect(server.received[0]).toMatchObject({
    method: 'GET',
    headers: { Authorization: expect.stringContaining('ana') },
  });
  expect(server.received[0]?.headers).not.toHaveProperty('X-Page');

  server.responders.set('/tips', () => ({ status: 404, html: '<p>Gone' }));
  const outside = { url: 'https://a.example/tips', method: 'post', headers, body: { n: 1 } };
  expect(await call(outside)).toEqual({
    ok: false,
    status: 404,
    data: '<p>Gone',
  });
  const sent = new Headers(server.received[1]?.headers);
  expect([...sent.keys()].sort()).toEqual(['content-type', 'x-page']);
});
