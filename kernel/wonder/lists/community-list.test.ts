/*
 * Checks which answers the shared leaders list takes in and which it drops, with a fake server and
 * a change of account midway. The steps build on each other, as the list lives for the whole
 * module.
 */
import { WONDER_BOARD_PATH } from '@/kernel/bff/wonderland/wonderland';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { wonderLeaders } from './community-list';

const page = (...ids: string[]) => ({
  leaders: ids.map((id, at) => ({
    id,
    rank: at + 1,
    handle: id,
    initial: 'x',
    avatar_colors: ['a', 'b'],
    earnings: 1,
  })),
});
/**
 * Account first, then the ids in order; null before the first good answer.
 */
const shown = () => {
  const told = wonderLeaders.get();
  return told && [told.account, ...told.rows.map(({ id }) => id)];
};

test('what the server has told stays until it tells something else to the same account', async () => {
  server.answer(WONDER_BOARD_PATH, page('mira', 'jonas'));
  await wonderLeaders.read();
  expect(shown()).toEqual(['guest', 'mira', 'jonas']);

  server.answer(WONDER_BOARD_PATH, { error: 'down' }, 503);
  await wonderLeaders.read();
  expect(shown()).toEqual(['guest', 'mira', 'jonas']);

  server.answer(WONDER_BOARD_PATH, page('ida'));
  // Not awaited yet: the read has noted the guest, and by its end the session is ana's, so its
  // rows are dropped.
  const late = wonderLeaders.read();
  signInAs('ana');
  await late;
  expect(shown()).toEqual(['guest', 'mira', 'jonas']);
  await wonderLeaders.read();
  expect(shown()?.slice(1)).toEqual(['ida']);
});
