/*
 * Follows ana's category through a choice kept in the older form, its withdrawal by the remote
 * modules, and a new choice, comparing the hook, the address and the device.
 */
import { act } from '@testing-library/react-native';
import { applyModuleRemote } from '@/kernel/modules/module-remote';
import { device } from '@/testing/fake-device';
import { currentAddress } from '@/testing/fake-router';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { useCreateCategoryLane } from './use-category-lane';

/**
 * Without a kept prompt the text "null" is parsed, so the result is undefined and not an error.
 */
const kept = () => JSON.parse(device.values.get('orvanta.create.prompt.u.ana') ?? 'null')?.category;

test('the last choice stands until there is a new one, and gives way when it is not offered', async () => {
  // As earlier releases kept it.
  device.values.set('orvanta.create.lane.u.ana', 'video');
  const { result } = await renderHookInApp(() => useCreateCategoryLane('ana'), {
    userId: 'ana',
    address: '/create',
  });
  await act(settle);
  expect(result.current.category.id).toBe('video');
  expect(currentAddress()).toContain('category=video');

  // Coding is switched off too, because it comes first among the categories. The choice therefore
  // falls to music, the next one.
  await act(async () => applyModuleRemote({ 'create.catVideo': false, 'create.catCoding': false }));
  await act(settle);
  expect(result.current.categories.map(({ id }) => id)).not.toContain('video');
  expect([result.current.category.id, kept()]).toEqual(['music', 'music']);
  expect(currentAddress()).toContain('category=music');

  await act(async () => result.current.choose('manga'));
  await act(settle);
  expect(kept()).toBe('manga');
  // The remote switches outlive the hook, so they are put back.
  await act(async () => applyModuleRemote(null));
});
