/*
 * Checks the accessibility props twice: first as a phone gets them, without any aria attributes,
 * then as `ariaOf` translates them for a page. The second part calls `ariaOf` directly, because
 * the phone's props carry no aria output to compare.
 */
import { a11yButton, a11yInput, a11yProgress, a11ySwitch, a11yTab } from './a11y-props';
import { ariaOf } from './aria-of';

test('on a phone a control carries only what it was told', () => {
  expect(a11yButton('Save')).toEqual({
    accessibilityRole: 'button',
    accessibilityLabel: 'Save',
    accessibilityState: { disabled: false, busy: false },
  });
  // Unlike `toEqual`, `toStrictEqual` fails on a key that is present but undefined, so `disabled`
  // must be absent until it is given.
  expect(a11ySwitch(true)).toStrictEqual({
    accessibilityRole: 'switch',
    accessibilityState: { checked: true },
  });
  expect(a11ySwitch(true, { disabled: false }).accessibilityState).toStrictEqual({
    checked: true,
    disabled: false,
  });
  expect(a11yProgress(40)).toStrictEqual({
    accessibilityRole: 'progressbar',
    accessibilityValue: { min: 0, max: 100, now: 40 },
  });
  expect(a11yInput({ labelledBy: 'x' })).toStrictEqual({});
});

// Each row pairs props with their translation: a progress of 3 with a max of 5 takes the default
// min of 0.
test.each([
  [a11yButton('Save', { busy: true }), { 'aria-busy': true, 'aria-disabled': false }],
  [a11yTab('All', true), { 'aria-selected': true }],
  [a11ySwitch(false), { 'aria-checked': false }],
  [
    a11yProgress(3, { max: 5, valueText: '3 of 5' }),
    { 'aria-valuemin': 0, 'aria-valuemax': 5, 'aria-valuenow': 3, 'aria-valuetext': '3 of 5' },
  ],
  // "selected" is no state of a button in a page; axe refuses it.
  [
    { accessibilityRole: 'button', accessibilityState: { selected: true } } as const,
    { 'aria-pressed': true },
  ],
])('a page hears the same as the phone (%#)', (props, aria) => {
  expect(ariaOf(props)).toEqual(aria);
});
