/*
 * Checks how inputs and the field around them work together, and when a delayed focus takes place.
 * Inputs are found by the value they show, so each needs its own value within a test. The field's
 * context is read through a hook rendered inside a real field, and the delay is tested on the hook
 * alone with a counted callback.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { notifyInputFocus } from '@/kernel/keyboard/keyboard';
import { pass } from '@/testing/render-in-app';
import { AppField } from './app-field';
import { AppInput } from './app-input';
import { useFieldA11y } from './field-context';
import { useDelayedFocus } from './use-delayed-focus';

const input = (value: string) => screen.getByDisplayValue(value).props;
/**
 * The style is a nested list in which later entries win; flattened, it gives the edge that is
 * really painted.
 */
const edge = (value: string) => StyleSheet.flatten(input(value).style).borderColor;

test('an input takes its name and its fault from the field, unless it has its own', async () => {
  await render(
    <AppField label="Mail" error="Not a mail address">
      <AppInput value="plain" />
      <AppInput value="fine" invalid={false} label="Second" />
      <AppInput value="nameless" label="" />
    </AppField>,
  );
  expect(input('plain').accessibilityLabel).toBe('Mail');
  expect(input('fine').accessibilityLabel).toBe('Second');
  // An empty label is a label of its own, so "Mail" must not step in.
  expect(input('nameless').accessibilityLabel).toBeUndefined();
  // Neither of these two says anything about invalid, so both take the field's fault and its edge.
  // "fine" refuses it with false.
  expect(edge('plain')).toBe(edge('nameless'));
  expect(edge('plain')).not.toBe(edge('fine'));
});

test.each([
  [undefined, '', undefined],
  ['Hint', '', /^\S+-hint$/],
  ['Hint', 'Wrong', /^\S+-hint \S+-error$/],
])('with the hint %s and the error "%s" the input is described by %s', async (hint, error, ids) => {
  const { result } = await renderHook(useFieldA11y, {
    wrapper: ({ children }) => (
      <AppField label="Name" hint={hint} error={error}>
        {children}
      </AppField>
    ),
  });
  expect(result.current?.invalid).toBe(error !== '');
  // Without hint and error the key has to be missing altogether, not merely undefined.
  if (ids) expect(result.current?.describedBy).toMatch(ids);
  else expect(result.current).not.toHaveProperty('describedBy');
});

test('the return key reads what happens on it', async () => {
  const submit = jest.fn();
  await render(
    <>
      <AppInput value="a" submitKey="go" />
      <AppInput value="b" submitKey="go" onSubmitEditing={submit} />
    </>,
  );
  // Without a handler the key would do nothing, so the wish for "go" is passed over.
  expect(input('a').returnKeyType).toBe('done');
  expect(input('b').returnKeyType).toBe('go');
  await fireEvent(screen.getByDisplayValue('b'), 'submitEditing');
  expect(submit).toHaveBeenCalledTimes(1);
});

test('a wish for the focus is met once, a moment later, and not at all when it is dropped', async () => {
  const focus = jest.fn();
  const { rerender } = await renderHook(
    ({ wanted }: { wanted: boolean }) => useDelayedFocus(wanted, 250, () => focus()),
    { initialProps: { wanted: true } },
  );
  await pass(200);
  // Only 200 of the 250 ms are over, so dropping the wish clears the timer before it fires.
  await rerender({ wanted: false });
  await pass(1000);
  expect(focus).not.toHaveBeenCalled();
  await rerender({ wanted: true });
  await pass(200);
  // Each render brings a new callback, yet the running timer neither restarts nor doubles, since
  // the effect depends on the wish and not on the callback.
  await rerender({ wanted: true });
  await pass(1000);
  expect(focus).toHaveBeenCalledTimes(1);

  // Somebody is quicker, and taps another field.
  await rerender({ wanted: false });
  // A wish arises anew only by way of false: true after true leaves the effect as it was.
  await rerender({ wanted: true });
  // Comes after the hook has noted the count of focuses, so the count differs when the timer ends
  // and the callback is left out.
  notifyInputFocus();
  await pass(1000);
  expect(focus).toHaveBeenCalledTimes(1);
});
