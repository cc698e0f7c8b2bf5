/*
 * Runs the calls of the sign-in service against a fake server, from the checks before sending to
 * the reading of the answer. Input that breaks a rule must fail with 422 and leave no request
 * behind. Further tables cover which bodies count as a grant, a user or an issued code, and which
 * words of the server are passed on as a reason.
 */
import { server } from '@/testing/fake-server';
import {
  AUTH_EMAIL_OTP_SEND_PATH,
  AUTH_LOGIN_PATH,
  AUTH_REGISTER_EMAIL_OTP_PATH,
  AUTH_REGISTER_PATH,
  register,
  registerWithEmailOtp,
  sendEmailOtp,
  signIn,
} from './auth-api';

/**
 * The blanks around the name are deliberate: a grant is expected to come out with the username
 * "ana".
 */
const user = { id: 'u-ana', username: ' ana ', display_name: 'Ana', email: null };
/**
 * A refresh token of null counts as absent, so this grant is whole. The three-letter token further
 * down is present but unreadable, and that spoils the grant.
 */
const grant = { access_token: 'acc-0123456789abcdef', refresh_token: null, user };

// Each row lies just past a rule: 129 characters where 128 are allowed, five where a new password
// needs six, and digits that are not ASCII.
test.each([
  ['blanks as a name', () => signIn({ username: '  ', password: 'secret' })],
  ['a name of 129 signs', () => signIn({ username: 'a'.repeat(129), password: 'secret' })],
  ['a new password of five signs', () => register({ username: 'ana', password: '12345' })],
  ['an address without a domain', () => sendEmailOtp({ email: 'ana@example' })],
  [
    'full-width digits as a code',
    () => registerWithEmailOtp({ email: 'a@b.co', password: 'secret', otp: '１２３４５６' }),
  ],
])('%s is refused without asking the server', async (_, call) => {
  expect(await call()).toEqual({ ok: false, failure: { status: 422, reason: null } });
  expect(server.received).toEqual([]);
});

test('names, addresses and codes go out trimmed, a password as it was typed', async () => {
  await signIn({ username: ' ana ', password: ' 123 ' });
  await registerWithEmailOtp({
    email: ' a@b.co ',
    password: ' 1234 ',
    otp: ' 246810 ',
    locale: '',
  });
  await sendEmailOtp({ email: 'a@b.co', locale: 'de' });
  // Comparing the JSON text also proves that a key is absent: the empty locale of the second call
  // must not be sent at all.
  expect(server.received.map(({ body }) => JSON.stringify(body))).toEqual([
    '{"username":"ana","password":" 123 "}',
    '{"email":"a@b.co","password":" 1234 ","otp":"246810"}',
    '{"email":"a@b.co","locale":"de"}',
  ]);
});

test.each([
  ['bare', grant, true],
  ['wrapped', { ok: true, data: grant }, true],
  ['with a number as the shown name', { ...grant, user: { ...user, display_name: 7 } }, true],
  ['that denies itself', { success: false, error: 'No', data: grant }, false],
  ['without a token', { user }, false],
  ['with an empty session id', { ...grant, session_id: '' }, false],
  ['with a refresh token of three letters', { ...grant, refresh_token: 'abc' }, false],
  ['without a user id', { ...grant, user: { username: 'ana' } }, false],
])('a grant %s', async (_, body, isGrant) => {
  server.answer(AUTH_LOGIN_PATH, body);
  const result = await signIn({ username: 'ana', password: 'x' });
  // A refused grant keeps the status 200 it came with and has no reason, since the words in a
  // successful answer do not explain a failure.
  expect(result).toMatchObject(
    isGrant
      ? { ok: true, value: { accessToken: grant.access_token, user: { username: 'ana' } } }
      : { ok: false, failure: { status: 200, reason: null } },
  );
});

test('a registered user with a broken detail is no user', async () => {
  server.answer(AUTH_REGISTER_PATH, { ...user, display_name: 7 });
  expect((await register({ username: 'ana', password: 'secret' })).ok).toBe(false);
});

// By this point the account may exist, so an unreadable record still counts as success. Only an
// explicit refusal in the body turns the 201 into a failure.
test.each([
  ['with a broken detail', { ...user, display_name: 7 }, true],
  ['that says nothing', {}, true],
  ['that says no', { ok: false, user }, false],
])('an account is made by an answer %s', async (_, body, made) => {
  server.answer(AUTH_REGISTER_EMAIL_OTP_PATH, body, 201);
  const account = { email: 'a@b.co', password: 'secret', otp: '246810' };
  expect((await registerWithEmailOtp(account)).ok).toBe(made);
});

// Only the first sentence is fit to show. The others are one character over the limit of 160, a
// bare code name, an address, markup, a bearer token and an empty text.
test.each([
  ['This address is taken', 'This address is taken'],
  ['x'.repeat(161), null],
  ['AUTH.USER_NOT_FOUND', null],
  ['See https://api.example/help', null],
  ['<h1>Bad gateway</h1>', null],
  ['Bearer abc is invalid', null],
  ['', null],
])('the server says "%s"', async (error, reason) => {
  server.answer(AUTH_LOGIN_PATH, { error }, 418);
  const result = await signIn({ username: 'ana', password: 'x' });
  // toEqual ignores keys that are undefined, so the unset transport in the failure does not
  // disturb the comparison.
  expect(result).toEqual({ ok: false, failure: { status: 418, reason } });
});

test('why no code can be sent is known also where the server itself is at fault', async () => {
  const reason = 'The mail service is not configured';
  server.answer(AUTH_EMAIL_OTP_SEND_PATH, { error: reason }, 503);
  const result = await sendEmailOtp({ email: 'a@b.co' });
  expect(result).toEqual({ ok: false, failure: { status: 503, reason } });
});

// The life is rounded down, 90.7 to 90, and a text such as '90' is no number, so the default of
// 600 applies. Likewise 'yes' is no true flag, and issued: 1 makes the whole reply unreadable.
test.each([
  [
    { issued: true, delivered: 'yes', ttlSeconds: 90.7 },
    { delivered: false, ttlSeconds: 90 },
  ],
  [
    { issued: true, delivered: true, ttlSeconds: '90' },
    { delivered: true, ttlSeconds: 600 },
  ],
  [{ issued: 1 }, null],
])('the answer %j to a request for a code', async (body, expected) => {
  server.answer(AUTH_EMAIL_OTP_SEND_PATH, body);
  const result = await sendEmailOtp({ email: 'a@b.co' });
  // A row with null expects a failed call. For the others objectContaining leaves devCode out of
  // the comparison.
  expect(result.ok ? result.value : null).toEqual(expected && expect.objectContaining(expected));
});
