/*
 * Follows one store from its built-in prices through an answered `hydrate` to one that brings
 * nothing new, reading the same three figures at each stage.
 */
import { server } from '@/testing/fake-server';
import { economicConfigStore } from './economy/config-store';
import { pricingStore } from './task-pricing-store';

const CREDITS = '/api/v1/lumekit/credits';
const pricing = pricingStore.get;

test('the built-in prices are shown, but not asked for, until the server has named its own', async () => {
  await pricingStore.hydrate();
  const uses = () => [
    pricing().getCostPerUse('image_generation'),
    pricingStore.getEnforcedCostPerUse('image_generation'),
    pricing().getRemainingUses(25, 'image_generation'),
  ];
  // Shown is 10, but 1 is enforced while the source is "empty"; 25 credits give floor(25 / 10) = 2
  // uses.
  expect(uses()).toEqual([10, 1, 2]);
  expect(pricing().getCreditUnitName('en')).toBe('credits');

  server.answer(`${CREDITS}/task-pricing`, {
    items: [
      { task_type: 'b', cost_per_use: 0, display_order: 2 },
      { taskType: 'image_generation', costPerUse: 6, displayOrder: 1 },
      { taskType: 'c', costPerUse: 1, currency: 'USD' },
      { taskType: '', costPerUse: 1 },
    ],
  });
  server.answer(`${CREDITS}/platform-naming`, {
    creditUnitEn: 'ZELK',
    creditUnitZh: '点',
    creditUnitSymbol: '⚡'.repeat(99),
  });
  server.answer(`${CREDITS}/config`, { items: [{ key: 'checkin.reward_credits', value: 7 }] });
  await pricingStore.hydrate();
  // Once loaded, the shown and the enforced price agree, and floor(25 / 6) = 4.
  expect(uses()).toEqual([6, 6, 4]);
  // The row in USD and the one without a type are dropped, and the rest follow their display
  // order.
  expect(pricing().items.map(({ taskType }) => taskType)).toEqual(['image_generation', 'b']);
  // A price of 0 can't be divided by, so the balance itself comes back.
  expect(pricing().getRemainingUses(25, 'b')).toBe(25);
  expect(['en', 'zh-CN', 'zh-TW'].map(pricing().getCreditUnitName)).toEqual([
    'Compute',
    '点',
    '算力',
  ]);
  expect(pricing().getCreditUnitSymbol()).toBe('⚡');
  expect(economicConfigStore.getNumber('checkin.reward_credits')).toBe(7);

  server.reset();
  await pricingStore.hydrate();
  // Without new items or naming, the held record stays.
  expect(uses()).toEqual([6, 6, 4]);
});
