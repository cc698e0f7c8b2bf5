import { act } from '@testing-library/react-native';
import { applyModuleRemote } from '@/kernel/modules/module-remote';
import { device } from '@/testing/fake-device';
import { currentAddress } from '@/testing/fake-router';
import { renderHookInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { useCreateCategoryLane } from './use-category-lane';

const KEY = 'orvanta.create.lane.u.ana';

test('the last choice stands until there is a new one, and gives way when it is not offered', async () => {
  device.values.set(KEY, 'video');
  const { result } = await renderHookInApp(() => useCreateCategoryLane('ana'), {
    userId: 'ana',
    address: '/create',
  });
  await act(settle);
  expect(result.current.category.id).toBe('video');
  expect(currentAddress()).toContain('category=video');

  await act(async () => applyModuleRemote({ 'create.catVideo': false, 'create.catCoding': false }));
  await act(settle);
  expect(result.current.categories.map(({ id }) => id)).not.toContain('video');
  expect([result.current.category.id, device.values.get(KEY)]).toEqual(['music', 'music']);
  expect(currentAddress()).toContain('category=music');

  await act(async () => result.current.choose('manga'));
  expect(device.values.get(KEY)).toBe('manga');
  await act(async () => applyModuleRemote(null));
});
