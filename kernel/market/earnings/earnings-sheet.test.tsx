/*
 * Renders the earnings sheet against a fake server and checks which tier it proposes to someone
 * who is a member already.
 */
import { screen } from '@testing-library/react-native';
import { MEMBERSHIP_PATH } from '@/kernel/bff/membership';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { CreatorEarningsSheet } from './earnings-sheet';

// A Pro member could pay for either tier with 20,000, but Plus, the first in the list, would lower
// them. So Pro is checked, and its button for 2,990 can be pressed.
test('what is offered first is no step down', async () => {
  server.answer('/api/v1/lumekit/credits/balance', { balance: 5 });
  server.answer('/api/v1/lumekit/credits/creator-earnings', { available_balance: 20_000 });
  server.answer(MEMBERSHIP_PATH, { tier: 'pro' });
  await renderInApp(<CreatorEarningsSheet visible onClose={() => {}} />, { userId: 'ana' });
  await pass(500);
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/^Pro/);
  expect(screen.getByRole('button', { name: /2,990/ })).toBeEnabled();
});
