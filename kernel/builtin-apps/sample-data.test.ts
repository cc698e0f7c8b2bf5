/*
 * Checks that the sample data has no gaps in any supported language and that callers cannot change
 * each other's records.
 */
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import {
  getInitialExpenses,
  getInitialFamilyMembers,
  getInitialSplitMembers,
  getInitialVoiceTodos,
} from './sample-data';

test.each(SUPPORTED_LOCALES)('the samples are whole in %s', (locale) => {
  const members = getInitialSplitMembers(locale);
  const expenses = getInitialExpenses(locale);
  // A language with fewer than three members would give a payer such as "Member 3", which is not
  // in its list.
  expect(expenses.map(({ payer }) => payer)).toEqual(members);
  // 840 + 1200 + 480. The amounts are not translated.
  expect(expenses.reduce((sum, { amount }) => sum + amount, 0)).toBe(2520);
  const records = [
    ...expenses,
    ...getInitialFamilyMembers(locale),
    ...getInitialVoiceTodos(locale),
  ];
  expect(records).toHaveLength(9);
  // The getters fall back to an empty text where a language has too few entries, so one found here
  // is a gap in the texts.
  expect(records.flatMap(Object.values)).not.toContain('');
});

test('each call gives records of its own, in English without a language', () => {
  const [first] = getInitialExpenses();
  if (first) first.title = 'changed';
  expect(getInitialExpenses('')[0]?.title).toBe('Train Tickets');
  expect(getInitialExpenses('zh-TW')[0]?.title).toBe('高鐵車票');
});
