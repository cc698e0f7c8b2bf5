/*
 * Renders the sheet with a routed request, changes its words in some cases, and checks which
 * branch and words the main button hands to `onPick`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { pass, renderInApp } from '@/testing/render-in-app';
import { KernelHomeIntentSheet } from './intent-sheet';

// Each row holds the routed branch, the request, its new words or null, and the expected branch.
// "Draw a cat" names the picture and is no longer a question, so it goes to visual. "The first
// steps, for a beginner" does not name an app, so it stays with writing.
test.each([
  ['coding', 'Hi, how do I make an app?', null, 'writing'],
  ['visual', 'How do I draw a cat?', null, 'writing'],
  ['visual', 'How do I draw a cat?', 'Draw a cat', 'visual'],
  ['coding', 'How do I make an app?', 'The first steps, for a beginner', 'writing'],
  ['visual', 'A cat', null, 'visual'],
  ['analysis', 'Why do cats purr?', null, 'analysis'],
] as const)(
  'the main button takes the %s request %j, changed to %j, for %s',
  async (branch, prompt, changed, expected) => {
    const onPick = jest.fn<void, [IntentBranch, string]>();
    const candidates = [{ id: branch }, { id: 'video' as const }];
    const route = { branch, confidence: 0.9, candidates, missing: [], restated: '' };
    const rest = { busy: false, busyLabel: null, onClose() {}, onRefine() {}, onStop() {} };
    await renderInApp(
      <KernelHomeIntentSheet state={{ prompt, route }} visible onPick={onPick} {...rest} />,
    );
    // The last case's sheet is still on its way out.
    await pass(500);
    if (changed) await fireEvent.changeText(screen.getByDisplayValue(prompt), changed);
    await fireEvent.press(screen.getByRole('button', { name: 'Refine and resubmit' }));
    expect(onPick).toHaveBeenCalledWith(expected, changed ?? prompt);
  },
);
