/*
 * Opens the assistant bubble as owner and as visitor, asks one question, and checks what reaches
 * the assistant and whether refining is switched on.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getAppRefineOpen } from '@/kernel/apps/app-refine';
import { takeAssistantSeed, takeAssistantSend } from '@/kernel/surfaces/overlay/overlay-store';
import { renderInApp } from '@/testing/render-in-app';
import { RunAssistantFab } from './run-assistant-fab';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// Each row holds the question, the props, a part of the expected prompt, and whether refining is
// open. `$&` is in a title because a plain string replacement would put the matched placeholder
// there. A visitor who asks for an improvement still sends the prompt, but without refining.
test.each<[string, { title: string; appId?: string; isOwner?: boolean }, string, boolean]>([
  ['How do I use it?', { title: 'Cash $& Co' }, 'use Cash $& Co (app ID: current)', false],
  ['How do I use it?', { title: ' ', appId: 'app_a' }, 'use this app (app ID: app_a)', false],
  ['Make it better', { title: 'Tips' }, 'make Tips better', false],
  ['Make it better', { title: 'Tips', isOwner: true }, 'make Tips better', true],
])('“%s” about %j', async (question, { isOwner = false, ...app }, message, refines) => {
  await renderInApp(<RunAssistantFab {...app} isOwner={isOwner} />);
  await press(isOwner ? 'Improve app' : 'Help with this app');
  await press(question);
  expect(takeAssistantSeed()).toContain(message);
  expect(takeAssistantSend()).toBe(true);
  expect(getAppRefineOpen()).toBe(refines);
  expect(screen.queryByText('Assistant', { exact: false })).toBeNull();
});
