/*
 * Renders the visible note and the one for screen readers side by side, and checks that both give
 * the same reason and that the right buttons are there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import { AssistantHostProvider } from '@/kernel/assistant/workbench/host-provider';
import { renderInApp } from '@/testing/render-in-app';
import { AssistantThreadLiveNote } from './live-note';
import { UnansweredNote } from './unanswered-note';

// Each case has a name, the fields of its turn, the words expected, and the label of the extra
// button, null for none.
test.each<[string, Partial<UnansweredTurn>, string, string | null]>([
  ['nobody signed in', { status: 401, error: 'Sign in first' }, 'Sign in first', 'Sign in'],
  ['no credits', { status: 402, error: 'Not enough' }, 'Not enough', 'Top up'],
  ['a reply that broke off', { ending: 'cut' }, 'Incomplete answer', null],
  [
    'an answer of the device',
    { ending: 'offline' },
    'The assistant can’t be reached right now',
    null,
  ],
])(
  '%s: says why there is no whole reply, to those who listen too, and offers what helps',
  async (_, turn, words, help) => {
    const unanswered = { thread: 'chat', questionId: 'q', ...turn } as UnansweredTurn;
    const onRetry = jest.fn();
    const view = (phase: 'waiting' | 'idle') => (
      <AssistantHostProvider>
        <AssistantThreadLiveNote phase={phase} unanswered={phase === 'idle' ? unanswered : null} />
        {phase === 'idle' && <UnansweredNote turn={unanswered} busy={false} onRetry={onRetry} />}
      </AssistantHostProvider>
    );
    // The live note stays silent until it has seen a phase other than `idle`. Starting with `idle`
    // would leave its text out, and the words would be found once instead of twice.
    const shown = await renderInApp(view('waiting'));
    await shown.rerender(view('idle'));
    expect(screen.getAllByText(words)).toHaveLength(2);
    // The button to try again is there in each case; status 401 or 402 adds a second one.
    expect(screen.getAllByRole('button')).toHaveLength(help ? 2 : 1);
    if (help) screen.getByRole('button', { name: help });
    await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(onRetry).toHaveBeenCalledTimes(1);
  },
);
