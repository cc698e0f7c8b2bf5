/*
 * Checks the code field and the password field by themselves, with plain props in place of a form.
 * The code field is tested through the label and state of its send button, through a cooldown that
 * runs on fake timers, and through a pasted text. The password field is tested for its mask and
 * for the line below it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AuthOtpField } from './otp-field';
import { AuthPasswordField } from './password-field';

/**
 * getByRole throws unless exactly one button is on the screen. The props are fetched at each call,
 * since a former result would be out of date after a rerender.
 */
const button = () => screen.getByRole('button').props;

describe('the code', () => {
  const typed = jest.fn();
  // The given props are spread last, so a test names just what differs from a field at rest.
  const field = (props: Partial<ComponentProps<typeof AuthOtpField>>) => (
    <AuthOtpField
      label="Code"
      value=""
      placeholder="6 digits"
      fieldHint="From the e-mail"
      editable
      invalid={false}
      error={null}
      inputRef={null}
      onChangeText={typed}
      onSubmitEditing={jest.fn()}
      cooldownUntil={0}
      sending={false}
      onSend={jest.fn()}
      sendLabel="Get code"
      resendLabel="Resend"
      sendingLabel="Sending…"
      holdReason="Wait"
      {...props}
    />
  );

  // The hold reason joins the label when the form holds the button, but not while the code is
  // being sent, as the label tells that already.
  test.each([
    ['can be asked for', {}, 'Get code', { busy: false, disabled: false }],
    ['is being sent', { sending: true }, 'Sending…', { busy: true, disabled: true }],
    ['waits for the form', { editable: false }, 'Get code, Wait', { busy: false, disabled: true }],
  ])('%s', async (_, props, label, state) => {
    await render(field(props));
    expect(button()).toMatchObject({ accessibilityLabel: label, accessibilityState: state });
  });

  test('can be asked for again when the minute is over, or at once for another address', async () => {
    // A deadline, not a duration: the fake timers move Date.now along, and the seconds left follow
    // from it.
    const cooldownUntil = Date.now() + 60_000;
    const { rerender } = await render(field({ cooldownUntil }));
    expect(button().accessibilityLabel).toBe('Resend 60s');
    // 60 s less 18 s leaves 42 s.
    await act(async () => jest.advanceTimersByTime(18_000));
    expect(button()).toMatchObject({
      accessibilityLabel: 'Resend 42s',
      accessibilityState: { disabled: true },
    });
    // A cooldown of 0 stands for none, so the button is free at once, although 42 s of the former
    // one remain.
    await rerender(field({ cooldownUntil: 0 }));
    expect(button().accessibilityLabel).toBe('Get code');
    await rerender(field({ cooldownUntil }));
    // The old deadline is back and its last 42 s pass, as 18 + 42 = 60. The label then returns to
    // the first wording, not to Resend.
    await act(async () => jest.advanceTimersByTime(42_000));
    expect(button()).toMatchObject({
      accessibilityLabel: 'Get code',
      accessibilityState: { disabled: false },
    });
  });

  test('can be pasted as it stands in the e-mail', async () => {
    await render(field({}));
    const input = screen.getByPlaceholderText('6 digits');
    // A limit of 6 would cut the pasted text to 'Code: ' before its digits could be picked out.
    expect(input.props.maxLength).toBeUndefined();
    await fireEvent.changeText(input, 'Code: 246 810.');
    expect(typed).toHaveBeenCalledWith('246810');
  });
});

test('a password can be looked at, even while the form is busy, and shows one line at a time below', async () => {
  const field = (error: string | null) => (
    <AuthPasswordField
      label="Password"
      value="secret"
      placeholder=""
      error={error}
      hint="Long enough"
      hintMet
      editable={false}
      inputRef={null}
      onChangeText={jest.fn()}
      onSubmitEditing={jest.fn()}
      newPassword
      showLabel="Show"
      hideLabel="Hide"
    />
  );
  const { rerender } = await render(field(null));
  const isMasked = () => screen.getByDisplayValue('secret').props.secureTextEntry;
  expect(isMasked()).toBe(true);
  // The field is not editable here, and the toggle has to work all the same.
  await fireEvent.press(screen.getByLabelText('Show'));
  expect(isMasked()).toBe(false);
  await fireEvent.press(screen.getByLabelText('Hide'));
  expect(isMasked()).toBe(true);

  expect(screen.getByText('Long enough')).toBeTruthy();
  // hintMet is still set, yet the error takes the place of the hint.
  await rerender(field('Too short'));
  expect(screen.queryByText('Long enough')).toBeNull();
});
