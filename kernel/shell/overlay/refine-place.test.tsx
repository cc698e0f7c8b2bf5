/*
 * Checks when the improvement card and the assistant are shown together, and what the card's note
 * does to the conversation. The card is mocked so that a test can call its callbacks, and
 * ownership is fixed to yes. The running app and the open state are set through their real setters
 * before each render.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { setAppRefineOpen } from '@/kernel/apps/app-refine';
import { threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { AppRefineCardProps } from '@/kernel/builtin-apps/evolution/refine-card/use-app-refine-card';
import { subscribeAssistantSend } from '@/kernel/surfaces/overlay/overlay-store';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { RefinePlace } from './refine-place';

const mockCard = { props: {} as AppRefineCardProps };
jest.mock('@/kernel/apps/use-app-ownership', () => ({
  useAppOwnership: () => ({ isOwner: true, loading: false }),
}));
// Keeps the props of the latest render, through which a test plays the card's part.
jest.mock('@/kernel/builtin-apps/evolution/refine-card/app-refine-card', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    AppRefineCard: (props: AppRefineCardProps) => {
      mockCard.props = props;
      return <Text>card</Text>;
    },
  };
});

const place = (keyboardUp: boolean) => (
  <RefinePlace keyboardUp={keyboardUp}>
    <Text>chat</Text>
  </RefinePlace>
);
/**
 * The query passes over what is hidden by display none, so a side that is still mounted but put
 * away is left out.
 */
const shown = () => ['card', 'chat'].filter((words) => screen.queryByText(words));

test('above a keyboard there is whichever of both is written in, until the keyboard is gone', async () => {
  setActiveRunApp({ appId: 'app_a', title: 'A' });
  setAppRefineOpen(true);
  const { rerender } = await renderInApp(place(false));
  // The card is loaded lazily and needs this time to arrive.
  await pass(100);
  expect(shown()).toEqual(['card', 'chat']);
  await rerender(place(true));
  // Nobody has reported writing in the card, so the keyboard is taken to belong to the chat.
  expect(shown()).toEqual(['chat']);
  await rerender(place(false));

  await act(async () => mockCard.props.onWriting?.(true));
  await rerender(place(true));
  expect(shown()).toEqual(['card']);
  await act(async () => mockCard.props.onWriting?.(false));
  // The field loses its focus while the keyboard is still up. The choice made when the keyboard
  // rose holds, or the chat would flash in before the keyboard is gone.
  expect(shown()).toEqual(['card']);
  await rerender(place(false));
  expect(shown()).toEqual(['card', 'chat']);
});

test('an improvement is told in the conversation, where nobody is asked to answer', async () => {
  setActiveRunApp({ appId: 'app_a', title: 'A' });
  setAppRefineOpen(true);
  await renderInApp(place(false));
  await pass(100);
  const sent = jest.fn();
  const unsubscribe = subscribeAssistantSend(sent);
  await act(async () => mockCard.props.onSend('Done'));
  unsubscribe();
  expect(threadsStore.get().threads.chat.at(-1)).toMatchObject({ role: 'assistant', text: 'Done' });
  // The note is written straight into the thread as the assistant's line. It neither passes
  // through the send channel nor reaches the server.
  expect([sent.mock.calls, server.received]).toEqual([[], []]);
});

test('what is made up while the platform is out of reach can’t be improved', async () => {
  // Ownership and the open state both allow the card here, so the flag on the app alone keeps it
  // away.
  setActiveRunApp({ appId: 'app_a', title: 'A', isStandIn: true });
  setAppRefineOpen(true);
  await renderInApp(place(false));
  await pass(100);
  expect(shown()).toEqual(['chat']);
});
