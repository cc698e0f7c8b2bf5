/*
 * Checks which apps a search finds and how its words are widened, with small made-up apps in
 * English and Chinese.
 */
import { appMatcher, getQueryTokens } from './match-query';

const garden = {
  appId: 'app_g1',
  title: 'Balcony Garden',
  subtitle: 'What to water',
  kindLabel: 'App',
};
/**
 * Has no English title, so "Business" can find it only through the synonym "汇率".
 */
const rates = { appId: 'app_r1', title: '汇率换算' };
const lineage = { appId: 'app_l1', title: 'The Tree', subtitle: 'Of your family' };

// "garden party" needs just one of its words, but "a" and "the" do not count as one.
test.each([
  [' ', garden, true],
  ['GARDEN', garden, true],
  ['garden balcony', garden, true],
  ['garden party', garden, true],
  ['a tea timer', garden, false],
  ['the zebra', lineage, false],
  ['商业', rates, true],
  ['Business', rates, true],
  ['族谱', lineage, true],
  ['app', rates, true],
  ['happy', rates, false],
  ['happy', garden, false],
  ['創作', { title: '海報設計' }, true],
  ['创作', { title: '海報設計' }, true],
])('"%s" finds %j: %s', (query, app, found) => {
  expect(appMatcher(query)(app)).toBe(found);
});

test('a search widens to what people call the same, each word once', () => {
  expect(getQueryTokens(' Tree ')).toEqual(expect.arrayContaining(['tree', '族谱', 'family']));
  // "dev" meets the same list twice, under its own key and under "developer", which contains it.
  const tokens = getQueryTokens('Dev');
  expect(new Set(tokens).size).toBe(tokens.length);
  expect(getQueryTokens(' ')).toEqual([]);
});
