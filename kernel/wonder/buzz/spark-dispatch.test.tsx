/*
 * Types a thought, unmounts the field and mounts it again for the same user to show that the draft
 * outlives the component, then changes the account while the field is on screen and expects it to
 * be empty.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { WonderSparkDispatch } from './spark-dispatch';

test('a thought that is being written is still there after a look elsewhere, but not for the next account', async () => {
  const view = <WonderSparkDispatch onDropSpark={() => undefined} />;
  const { unmount } = await renderInApp(view, { userId: 'ana' });
  await fireEvent.changeText(screen.getByLabelText('Drop a spark'), 'Of Ana’s alone');
  await unmount();
  await renderInApp(view, { userId: 'ana' });
  expect(screen.getByLabelText('Drop a spark').props.value).toBe('Of Ana’s alone');
  await act(() => void signInAs('ben'));
  expect(screen.getByLabelText('Drop a spark').props.value).toBe('');
});
