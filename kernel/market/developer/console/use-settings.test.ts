/*
 * Drives the settings hook against a fake server whose update call ends in a 504, so that the list
 * read afterwards has to tell whether the value was taken.
 */
import { act } from '@testing-library/react-native';
import { CREDITS_PATH } from '@/kernel/bff/credits/credits-path';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { useSettings } from './use-settings';

const PATH = `${CREDITS_PATH}/config`;

test.each([
  ['has taken', 60, 'success', null],
  ['has not taken', 50, 'error', 'fee'],
])('a value that the server %s, without an answer, is told so', async (_, kept, type, edited) => {
  const configs = [{ config_key: 'fee', config_name: 'Fee', config_value: 50 }];
  server.answer(PATH, { configs });
  server.answer(`${PATH}/fee`, '<h1>Gateway timeout</h1>', 504);
  const { result, unmount } = await renderHookInApp(() => useSettings(true), { userId: 'ana' });
  await pass(100);
  const [row] = result.current.rows ?? [];
  if (!row) throw new Error('There is no setting');
  await act(() => result.current.edit(row));
  // The list now answers with what the server kept: 60 matches the draft and counts as a success,
  // while 50 differs, so an error is shown and the draft for fee stays open.
  server.answer(PATH, { configs: [{ ...configs[0], config_value: kept }] });
  await act(() => result.current.save(row, '60'));
  expect(lastToast()).toMatchObject({ type });
  expect(result.current.rows?.[0]?.configValue).toBe(kept);
  expect(result.current.edited?.key ?? null).toBe(edited);
  await unmount();
});
