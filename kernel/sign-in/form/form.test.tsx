/*
 * Drives the sign-in form through its hooks, without drawing the sheet: typing, submitting,
 * sign-ups whose answer got lost, and codes. The three hooks run in one component and share one
 * form, while the server calls are mocked. Each test edits fields step by step, submits, and then
 * reads the errors, notices and session calls that come out.
 */
import { act } from '@testing-library/react-native';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import {
  type OtpSendReply,
  registerWithEmailOtp,
  sendEmailOtp,
  signIn,
} from '@/kernel/sign-in/api/auth-api';
import type { AuthResult } from '@/kernel/sign-in/api/auth-failure';
import type { AuthGrant } from '@/kernel/sign-in/api/auth-grant';
import { provisionDidBehind } from '@/kernel/sign-in/api/did-account';
import { renderHookInApp } from '@/testing/render-in-app';
import { type AuthForm, useAuthForm } from './use-auth-form';
import { useCredentialSubmit } from './use-credential-submit';
import { useOtpSend } from './use-otp-send';

// Automatic mocks: each function returns undefined until a test or `beforeEach` gives it an
// answer.
jest.mock('@/kernel/sign-in/api/auth-api');
jest.mock('@/kernel/sign-in/api/did-account');

const copy = AUTH_TEXTS.english;
const user = { id: 'u-new', username: 'new', displayName: null, email: null, accountType: null };
const grant: AuthGrant = {
  accessToken: 'acc-0123456789abcdef',
  refreshToken: null,
  sessionId: null,
  user,
};
const failure = (status: number, reason: string | null = null) =>
  ({ ok: false, failure: { status, reason } }) as const;

const setSession = jest.fn();
const onDone = jest.fn();
/**
 * Always read through `hook.current`: a form kept from an earlier render holds the old fields.
 */
let hook: { current: ReturnType<typeof useSheet> };

function useSheet() {
  const form = useAuthForm(copy);
  return { form, code: useOtpSend(form, copy), submit: useCredentialSubmit(form, copy, onDone) };
}

/**
 * The locale differs from that of the copy, so a test can tell that the locale is what
 * registration receives.
 */
const openSheet = () => renderHookInApp(useSheet, { locale: 'de', actions: { setSession } });

const form = () => hook.current.form;
/**
 * The async `act` also lets promises that are already settled run on, so the outcome of a
 * submission is there when the step ends.
 */
const step = (work: () => void) => act(async () => work());
/** One edit a render, as a person types. */
async function fill(fields: Partial<Pick<AuthForm, 'account' | 'otp' | 'password'>>) {
  // Compared with undefined, so that an empty text still counts as an edit.
  await step(() => fields.account !== undefined && form().editAccount(fields.account));
  await step(() => fields.otp !== undefined && form().editOtp(fields.otp));
  await step(() => fields.password !== undefined && form().editPassword(fields.password));
}
/**
 * The defaults pass every check, so a test overrides just the field it is about. The password
 * starts with a blank to show that it is not trimmed.
 */
async function signUpWith(fields = {}) {
  await step(() => form().switchMode());
  await fill({ account: 'new@example.com', otp: '246810', password: ' secret', ...fields });
  await step(() => hook.current.submit());
}

beforeEach(async () => {
  jest.resetAllMocks();
  jest.mocked(signIn).mockResolvedValue({ ok: true, value: grant });
  jest.mocked(registerWithEmailOtp).mockResolvedValue({ ok: true, value: user });
  hook = (await openSheet()).result;
});

describe('typing', () => {
  test('an account loses blanks and full-width forms, a code all but six digits', async () => {
    // The full-width digit is dropped, not folded: 24681099 remains, and its first six digits are
    // 246810. Folding it would have given 124681.
    await fill({ account: ' ａｎａ＠\u3000example . com\u00a0', otp: '１24-68 10 99' });
    expect(form()).toMatchObject({ account: 'ana@example.com', otp: '246810', mailboxReady: true });
  });

  test('a code does not outlive the address that it was for, even one just typed', async () => {
    // Both functions come from one render, so the account is edited before any render has shown
    // the code "24".
    const { editOtp, editAccount } = form();
    await step(() => {
      editOtp('24');
      editAccount('other@example.com');
    });
    expect(form()).toMatchObject({ otp: '', otpNotice: { tone: 'guide', text: copy.otpDropped } });
    // No code is left to drop this time, so the notice goes.
    await step(() => editAccount('another@example.com'));
    expect(form().otpNotice).toBeNull();
  });

  test('changing the mode keeps what was typed and clears what was said', async () => {
    // A code of two digits stops the submission and leaves an error for the change of mode to
    // clear.
    await signUpWith({ otp: '24' });
    expect(form().otpError).toBe(copy.needOtp);
    await step(() => form().switchMode());
    expect(form()).toMatchObject({
      isSignUp: false,
      account: 'new@example.com',
      password: ' secret',
      otp: '',
      otpError: null,
    });
  });
});

describe('submitting', () => {
  test.each([
    ['sign-in', { account: '' }, 'accountError', copy.needUsernameSignIn],
    ['sign-in', { account: 'ana', password: '' }, 'passwordError', copy.needPassword],
    ['sign-up', { account: '' }, 'accountError', copy.needUsername],
    ['sign-up', { account: 'ana' }, 'accountError', copy.needMailbox],
    ['sign-up', { password: '12345' }, 'passwordError', copy.needPasswordLength(6)],
    ['sign-up', { password: 'x'.repeat(257) }, 'passwordError', copy.needPassword],
  ] as const)('%s with %j stops at its %s', async (mode, fields, field, message) => {
    if (mode === 'sign-up') await signUpWith(fields);
    else {
      await fill(fields);
      await step(() => hook.current.submit());
    }
    expect(form()[field]).toBe(message);
    expect(signIn).not.toHaveBeenCalled();
    expect(registerWithEmailOtp).not.toHaveBeenCalled();
  });

  test('two quick taps send one request, and the session is the one granted', async () => {
    await fill({ account: 'ana', password: '1' });
    // Both taps use the `submit` of one render, so a busy state that shows after the next render
    // could not stop the second.
    const { submit } = hook.current;
    await step(() => {
      submit();
      submit();
    });
    expect(signIn).toHaveBeenCalledTimes(1);
    // The grant's null fields must not turn up in the session as nulls, or this comparison fails.
    expect(setSession).toHaveBeenCalledWith({
      kind: 'signed-in',
      token: grant.accessToken,
      userId: 'u-new',
      username: 'new',
    });
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(provisionDidBehind).not.toHaveBeenCalled();
    expect(form()).toMatchObject({ password: '', busy: false });
  });

  test('a sign-in whose sheet was closed gives way to a later one', async () => {
    // Becomes the `resolve` of the first sign-in, which hangs until the test answers it. Later
    // sign-ins get the usual answer.
    let answerLate = (_: AuthResult<AuthGrant>) => {};
    jest.mocked(signIn).mockReturnValueOnce(
      new Promise((resolve) => {
        answerLate = resolve;
      }),
    );
    await fill({ account: 'ana', password: '1' });
    await step(() => hook.current.submit());
    hook = (await openSheet()).result;
    await fill({ account: 'new', password: '2' });
    await step(() => hook.current.submit());
    // The first sign-in succeeds last, for another user, and must not replace the session of the
    // second.
    await step(() => answerLate({ ok: true, value: { ...grant, user: { ...user, id: 'u-ana' } } }));
    expect(setSession.mock.calls).toMatchObject([[{ userId: 'u-new' }]]);
  });

  test('a wrong password is told at the password, any other failure below the form', async () => {
    await fill({ account: 'ana', password: '1' });
    jest.mocked(signIn).mockResolvedValue(failure(401));
    await step(() => hook.current.submit());
    expect(form()).toMatchObject({ passwordError: copy.failedCredentials, submitNotice: null });
    jest.mocked(signIn).mockResolvedValue(failure(500));
    // The password is still there after the 401, so this passes the field checks and reaches the
    // server. Starting anew also clears the error at the password.
    await step(() => hook.current.submit());
    expect(form()).toMatchObject({
      passwordError: null,
      submitNotice: { tone: 'error', text: copy.failedGeneric },
    });
  });

  test('a sign-up registers, signs in and makes the identity with the accepted password', async () => {
    await signUpWith();
    const account = { email: 'new@example.com', password: ' secret' };
    // The blank in front of the password is sent as typed, to both calls.
    expect(registerWithEmailOtp).toHaveBeenCalledWith({ ...account, otp: '246810', locale: 'de' });
    expect(provisionDidBehind).toHaveBeenCalledWith(account.email, account.password);
    expect(onDone).toHaveBeenCalled();
  });

  test.each([
    ['refuses', () => Promise.resolve(failure(500))],
    ['breaks', () => Promise.reject(new Error('down'))],
  ])('a created account is never reported as a failure when the sign-in %s', async (_, answer) => {
    // One answer is a failed result and the other a rejected promise. Both must end on the sign-in
    // form with the password kept, since the account exists by then.
    jest.mocked(signIn).mockImplementation(answer);
    await signUpWith();
    expect(form()).toMatchObject({
      isSignUp: false,
      busy: false,
      password: ' secret',
      submitNotice: { tone: 'guide', text: copy.createdNotSignedIn },
    });
  });

  test('a taken address leads to the sign-in, a refused code to another code', async () => {
    jest.mocked(registerWithEmailOtp).mockResolvedValue(failure(422, 'Wrong verification code'));
    await signUpWith();
    expect(form()).toMatchObject({ otp: '', otpRejected: true, otpError: copy.failedOtp });
    jest.mocked(registerWithEmailOtp).mockResolvedValue(failure(409));
    // The refusal emptied the code alone, so typing it again is enough to submit.
    await fill({ otp: '246810' });
    await step(() => hook.current.submit());
    expect(form()).toMatchObject({
      isSignUp: false,
      password: '',
      submitNotice: { tone: 'guide', text: copy.takenSoSignIn },
    });
    // 422 and 409 are clear answers, so there is no reason to try whether the account opens.
    expect(signIn).not.toHaveBeenCalled();
  });
});

describe('a sign-up whose answer got lost', () => {
  // Queues one failed registration for each status. Every case needs an address of its own:
  // unanswered addresses are remembered for as long as the module lives, and resetting the mocks
  // does not forget them.
  const signUpAs = async (name: string, ...answers: number[]) => {
    for (const status of answers) {
      jest.mocked(registerWithEmailOtp).mockResolvedValueOnce(failure(status));
    }
    await signUpWith({ account: `${name}@example.com` });
  };

  // Status 0 and those from 500 up leave open whether the account was made. The sign-in tried next
  // succeeds here, which proves that it was.
  test.each([0, 504])('(%s) signs in if the account was made', async (status) => {
    await signUpAs(`made-${status}`, status);
    expect(setSession).toHaveBeenCalledWith(expect.objectContaining({ userId: 'u-new' }));
    expect(onDone).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['opens with what was typed', { ok: true, value: grant } as const, null, 1],
    ['does not open with it', failure(401), copy.takenSoSignIn, 0],
    ['can’t be asked', failure(0), copy.failedNetwork, 0],
  ])('and is then told that its address is taken: the account %s', async (_, entry, told, done) => {
    // The first submission gets the 504, tries to sign in, is refused with 401 and reports the
    // 504.
    jest.mocked(signIn).mockResolvedValue(failure(401));
    await signUpAs(`late-${told}`, 504, 409);
    expect(form()).toMatchObject({ isSignUp: true, password: ' secret' });
    expect(form().submitNotice?.text).toBe(copy.failedGeneric);
    jest.mocked(signIn).mockResolvedValue(entry);
    // This one gets the 409. As the address is remembered, sign-in is tried again: a grant enters,
    // a 401 means that the address is taken, and a status 0 replaces the 409, since nobody can
    // tell whose account it is.
    await step(() => hook.current.submit());
    expect(onDone).toHaveBeenCalledTimes(done);
    expect(form().submitNotice?.text ?? null).toBe(told);
  });
});

describe('asking for a code', () => {
  const reply = { issued: true, delivered: false, ttlSeconds: 600, devCode: null } as const;
  // Gives the number of requests sent since the test began, so an unchanged number means that the
  // wait held this one back.
  const ask = async (account: string) => {
    await fill({ account });
    await step(() => hook.current.code.request());
    return jest.mocked(sendEmailOtp).mock.calls.length;
  };

  test('the wait belongs to one address', async () => {
    jest.mocked(sendEmailOtp).mockResolvedValue({ ok: true, value: reply });
    expect(await ask('a@example.com')).toBe(1);
    expect(form().otpNotice?.text).toBe(copy.otpReady);
    expect(await ask('A@Example.com')).toBe(1);
    // The same mailbox but for its case, so the wait applies. It lasts 60,000 ms and is rounded
    // up, so a few milliseconds later it still reads 60.
    expect(form().otpNotice?.text).toBe(copy.otpCooling(60));
    expect(await ask('b@example.com')).toBe(2);
  });

  test.each([
    ['sent', { ok: true, value: reply } as const, 0],
    ['refused', failure(422, 'Use a lasting mailbox'), 0],
    ['refused, like any other now,', failure(429), 1],
  ])('a code %s is no news of the address typed meanwhile', async (_, result, notices) => {
    // Keeps the request open so that the address can change before the answer comes.
    let answer = (_: AuthResult<OtpSendReply>) => {};
    jest.mocked(sendEmailOtp).mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await ask('a@example.com');
    await fill({ account: 'b@example.com' });
    await step(() => answer(result));
    // A result for the first address is not shown at the second, nor does it start a wait there. A
    // 429 is shown and does, as it holds for every address.
    expect(form().otpNotice ? 1 : 0).toBe(notices);
    expect(hook.current.code.cooldownUntil > 0).toBe(notices === 1);
  });

  test('after "too many" it holds every address, after another failure none', async () => {
    jest.mocked(sendEmailOtp).mockResolvedValue(failure(503));
    // A 503 starts no wait, so the same address may ask again at once and the count reaches 2.
    expect(await ask('a@example.com')).toBe(1);
    jest.mocked(sendEmailOtp).mockResolvedValue(failure(429));
    expect(await ask('a@example.com')).toBe(2);
    // Still 2: the wait after the 429 also stops an address that has never asked.
    expect(await ask('b@example.com')).toBe(2);
    expect(hook.current.code.cooldownUntil).toBeGreaterThan(Date.now());
  });
});
