/*
 * Renders the store section for a guest and for an account, and counts the rows that lead to the
 * subscription: none and one.
 */
import { screen } from '@testing-library/react-native';
import { billing as mockBilling } from '@/testing/fake-store';
import { pass, renderInApp } from '@/testing/render-in-app';
import { SettingsStoreSection } from './store-section';

// Jest hoists this call above the imports and lets the factory use outer variables only if their
// names begin with "mock", hence the alias.
jest.mock('@/kernel/platform/optional-modules', () => ({
  safeRequire: (name: string) => (name === 'expo-iap' ? mockBilling : null),
}));

test.each([
  ['not to a guest, who has none', undefined, 0],
  ['to an account that may have one', 'ana', 1],
])('the way to one’s subscription is offered %s', async (_, userId, count) => {
  await renderInApp(<SettingsStoreSection deleting={false} />, { userId });
  await pass(100);
  expect(screen.queryAllByText('Manage subscription')).toHaveLength(count);
});
