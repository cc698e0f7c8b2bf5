/*
 * Checks which steps are planned for a given set of slots, written as short strings so that a
 * whole tour can be compared at a glance.
 */
import { AUTOTOUR_DEFAULT_SAMPLE, planAutoTour } from './auto-tour';
import { CORE_SLOT_LIST } from './script/slots';
import { validateScript } from './script/validate-script';

/** As "tap main.input" or "tap? item.toggle #0" for an optional step. */
function tourOf(...slots: string[]) {
  const tour = planAutoTour({ appId: 'app_a', slots });
  return tour?.steps.map(({ op, optional, ms, target, from }) => {
    // A drag has "from" in place of a target. A wait has neither, so its place is undefined and
    // its milliseconds are printed, as in "wait 350".
    const { slot, nth } = target ?? from ?? {};
    const place = nth === undefined ? slot : `${slot} #${nth}`;
    return `${op}${optional ? '?' : ''} ${place ?? ms}`;
  });
}

// The extra brackets are needed because a row is spread into arguments: [[]] hands the test one
// empty list.
test.each([[[]], [['danger', 'item.delete']], [['nav.tab']], [['main.input', 'status']]])(
  '%j is nothing to show',
  (slots) => {
    expect(tourOf(...slots)).toBeUndefined();
  },
);

test.each([
  [
    ['main.input', 'main.submit', 'list.item', 'item.delete'],
    [
      'wait 350',
      'tap main.input',
      'clear? main.input',
      'type main.input',
      'wait 250',
      'tap main.submit',
      'wait 350',
      'double_tap? list.item #0',
      'expect? list.item #0',
      'wait 1000',
    ],
  ],
  [['run.toggle'], ['wait 350', 'tap run.toggle', 'wait 1200', 'tap? run.toggle', 'wait 1000']],
  [
    ['picker', 'option', 'like.btn'],
    ['wait 350', 'select? option #1', 'wait 1000'],
  ],
  [['like.btn'], ['wait 350', 'double_tap? like.btn', 'wait 1000']],
])('the tour of %j', (slots, steps) => {
  expect(tourOf(...slots)).toEqual(steps);
});

test('a page with everything has a tour that may run, and nothing is deleted', () => {
  const tour = planAutoTour({ appId: 'app_a', slots: CORE_SLOT_LIST });
  // The opening wait 1, tab 2, card 3, sample 7, toggle 3, counter 3, choice 1, run 2, result 1
  // and closing wait 1 make 24. The like is left out, as there is more to show.
  expect(tour?.steps).toHaveLength(24);
  expect(tour?.steps).toContainEqual(expect.objectContaining({ text: AUTOTOUR_DEFAULT_SAMPLE }));
  expect(validateScript(tour).ok).toBe(true);
  expect(JSON.stringify(tour)).not.toMatch(/danger|item\.delete/);
});
