/*
 * Runs the channel hook on a real form hook, with the provider step, the account provisioning and
 * both parking modules mocked, so that what a test sees is the effect on the form and on onDone. A
 * test opens a sheet, presses a channel inside act and then reads the form from result.current.
 * The session and the noted social return are not mocked.
 */
import { act } from '@testing-library/react-native';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import { provisionDidBehind } from '@/kernel/sign-in/api/did-account';
import { useAuthForm } from '@/kernel/sign-in/form/use-auth-form';
import { renderHookInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { noteSocialReturn } from './social-attempt';
import { signInWithSocial } from './social-sign-in';
import { useChannelSignIn } from './use-channel-sign-in';

jest.mock('@/kernel/sign-in/api/did-account');
jest.mock('./social-sign-in', () => ({ signInWithSocial: jest.fn() }));
jest.mock('@/kernel/surfaces/chrome/chrome-sheets', () => ({
  parkChromeIntentForPageHop: jest.fn(),
  releaseChromeIntentPageHop: jest.fn(),
}));
jest.mock('@/kernel/surfaces/links/hop-return', () => ({
  parkHopReturn: jest.fn(),
  releaseHopReturn: jest.fn(),
}));

const copy = AUTH_TEXTS.english;
const email = 'gail@example.com';
const user = { id: 'u-1', username: 'gail', displayName: null, email, accountType: null };
const value = { accessToken: 'acc-0123456789abcdef', refreshToken: null, sessionId: null, user };
const onDone = jest.fn();

/**
 * The form and the action come from one render, so result.current shows the form as the action has
 * left it.
 */
function useSheet() {
  const form = useAuthForm(copy);
  return { form, signInThrough: useChannelSignIn(form, copy, onDone) };
}

async function openSheet() {
  const { result } = await renderHookInApp(useSheet);
  // result.current is read at the press, so the function of the latest render runs, not one that
  // still holds an older form.
  const press = (channel: string) => act(async () => result.current.signInThrough(channel));
  return { result, press };
}

beforeEach(() => {
  // Without this the onDone call of one test would still count in the toHaveBeenCalledTimes(1) of
  // the next.
  jest.clearAllMocks();
});

test('what stands in the password field never becomes the password of a provider account', async () => {
  jest.mocked(signInWithSocial).mockResolvedValue({ ok: true, value });
  const { result, press } = await openSheet();
  await act(async () => result.current.form.editPassword('typed before'));
  // Apple is not a wired channel, so the press returns before any run starts.
  await press('apple');
  expect(signInWithSocial).not.toHaveBeenCalled();
  await press('google');
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(provisionDidBehind).not.toHaveBeenCalled();
  expect(result.current.form).toMatchObject({ password: '', busy: false });
});

test('turning away leaves the sheet open, unless the sign-in has landed elsewhere meanwhile', async () => {
  jest.mocked(signInWithSocial).mockResolvedValue({ ok: false, cancelled: true });
  const { result, press } = await openSheet();
  await press('microsoft');
  expect(onDone).not.toHaveBeenCalled();
  expect(result.current.form).toMatchObject({ submitNotice: null, busy: false });
  // The provider step still answers with a cancel; what differs now is the session, and that alone
  // leads to onDone.
  await act(async () => signInAs('u-1'));
  await press('microsoft');
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('the next sheet tells once how a sign-in that left it has failed', async () => {
  noteSocialReturn({ kind: 'failed', failure: { status: 409, reason: null } });
  const first = await openSheet();
  expect(first.result.current.form.submitNotice?.text).toBe(copy.failedChannelTaken);
  // The first sheet has taken the note while mounting, so nothing is left for this one.
  const second = await openSheet();
  expect(second.result.current.form.submitNotice).toBeNull();
});
