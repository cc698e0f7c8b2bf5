/*
 * Renders the whole sheet inside the app, with the provider step and the leaving for a link
 * mocked, and works it through what is on the screen: labels, roles and texts. The tests cover how
 * the controls are held during a provider sign-in, where the legal links lead, and the filling in
 * of test accounts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AUTH_TEXTS } from '@/kernel/i18n/english/auth';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { signInWithSocial } from '@/kernel/sign-in/provider/social-sign-in';
import { leaveForLink } from '@/kernel/surfaces/links/leave-for-link';
import { renderInApp } from '@/testing/render-in-app';
import { toasts } from '@/testing/toasts';
import { KernelAuthSheet } from './auth-sheet';

jest.mock('@/kernel/sign-in/provider/social-sign-in');
jest.mock('@/kernel/surfaces/links/leave-for-link');

const copy = AUTH_TEXTS.english;

const open = (locale?: LocaleCode) =>
  renderInApp(<KernelAuthSheet onDone={jest.fn()} />, { locale });

// Runs after a failed test as well, so the accounts can't show up in the sheet of another one.
afterEach(() => {
  delete process.env.EXPO_PUBLIC_DEV_TEST_ACCOUNTS;
});

test('while a provider signs in, every control that is held says why', async () => {
  // A promise runs its executor at once, so settle is the real resolver before the sheet opens.
  // The sign-in then stays pending until the test ends it.
  let settle = (_: Awaited<ReturnType<typeof signInWithSocial>>) => {};
  jest.mocked(signInWithSocial).mockReturnValue(
    new Promise((resolve) => {
      settle = resolve;
    }),
  );
  await open();
  const states = () =>
    [copy.oauthGoogle, copy.oauthMicrosoft, copy.switchToSignUp].map((label) => {
      // A held control has the reason after its label, so an exact match would miss it; the slice
      // below leaves just that addition.
      const { accessibilityLabel, accessibilityState } = screen.getByLabelText(label, {
        exact: false,
      }).props;
      return [accessibilityLabel.slice(label.length), accessibilityState];
    });
  const atRest = states();
  await fireEvent.press(screen.getByLabelText(copy.oauthMicrosoft));
  // The pressed button is busy and gives no reason, while the two others name what holds them.
  expect(states()).toEqual([
    [`, ${copy.holdSubmitting}`, { busy: false, disabled: true }],
    ['', { busy: true, disabled: true }],
    [`, ${copy.holdSubmitting}`, { busy: false, disabled: true }],
  ]);
  expect(screen.getByText(copy.oauthBusy)).toBeTruthy();
  await act(async () => settle({ ok: false, cancelled: true }));
  expect(states()).toEqual(atRest);
});

test('the legal pages open in the language of the app, or it says why not', async () => {
  jest.mocked(leaveForLink).mockResolvedValue('It would not open');
  await open('zh-Hant');
  // The presses are awaited one by one, which keeps the calls in the order of the links: terms,
  // then privacy.
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(jest.mocked(leaveForLink).mock.calls.map(([page]) => page)).toEqual([
    expect.stringMatching(/\/terms\.html\?lang=zh-Hant$/),
    expect.stringMatching(/\/privacy\.html\?lang=zh-Hant$/),
  ]);
  expect(toasts()).toContain('It would not open');
});

test('test accounts fill the form of a development build, and only its sign-in', async () => {
  // The comma parts the accounts and the first colon parts name from password, so the second one
  // is noah with the password two:three.
  process.env.EXPO_PUBLIC_DEV_TEST_ACCOUNTS = 'mira:one,noah:two:three';
  await open();
  await fireEvent.press(screen.getByText('Account 2 (noah)'));
  expect(screen.getByDisplayValue('noah')).toBeTruthy();
  expect(screen.getByDisplayValue('two:three')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText(copy.switchToSignUp));
  expect(screen.queryByText(copy.testAccountQuickFill)).toBeNull();
});
