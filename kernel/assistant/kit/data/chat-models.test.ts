/*
 * Checks how a list of chat models is cleaned, when the store tells its listeners, and how an
 * index finds a model.
 */
import {
  chatModelIdAt,
  createChatModelStore,
  FALLBACK_CHAT_MODELS,
  nextChatModelIndexIn,
  normalizeChatModels,
} from './chat-models';

const general = (id: string) => ({ id, kind: 'general' });

test.each([
  ['the first of one id', [general(' a '), { id: 'a', kind: 'reasoning' }], ['a']],
  ['at most eight', Array.from({ length: 10 }, (_, at) => general(`${at}`)), [...'01234567']],
  ['no id that is too long', [general('x'.repeat(129)), general('b')], ['b']],
  ['none of an unknown kind', [{ id: 'a', kind: 'fast' }, null], undefined],
  ['none without a list', { 0: general('a') }, undefined],
])('a list of models keeps %s', (_, list, ids) => {
  expect(normalizeChatModels(list)?.map(({ id }) => id)).toEqual(ids);
});

test('a list is told once, and an equal or a bad one not at all', () => {
  const store = createChatModelStore('none');
  const told = jest.fn();
  store.subscribe(told);
  expect(store.snapshot()).toBe(FALLBACK_CHAT_MODELS);
  // The second list equals the first once its id is trimmed, and the empty one names no model, so
  // listeners hear of two changes in four tries.
  const tries = [[general('a')], [general(' a ')], [], [general('b')]];
  expect(tries.map((list) => store.set(list))).toEqual([true, false, false, true]);
  expect(told).toHaveBeenCalledTimes(2);
});

// Indexes are cut towards zero, so -0.5 still means the first model, and NaN counts as 0.
test.each([
  [1.9, 'b'],
  [-0.5, 'a'],
  [2, 'deepseek-chat'],
  [Number.NaN, 'a'],
])('the model at %s is %s', (index, id) => {
  const models = normalizeChatModels([general('a'), general('b')]) ?? [];
  expect(chatModelIdAt(models, index)).toBe(id);
});

// For 3 models and -5 the next is -4, whose remainder is -1; adding the count gives 2.
test.each([
  [0, 5, 0],
  [3, 2, 0],
  [3, -5, 2],
  [3, Number.NaN, 1],
])('of %i models the one after %s is %i', (count, index, next) => {
  expect(nextChatModelIndexIn(count, index)).toBe(next);
});
