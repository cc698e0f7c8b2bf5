/*
 * Checks the report for a thrown text and for an error with and without a component stack.
 */
import { formatErrorReport } from './error-report';

/**
 * Without a stack, the JavaScript section is left out.
 */
const bare = Object.assign(new Error('x'), { stack: undefined });

test.each([
  ['a text', null, ['Message: Error: Unknown error']],
  [bare, null, ['Message: Error: x']],
  [
    bare,
    '\n  at Screen\n',
    ['Message: Error: x', '', '--- React Component Stack ---', 'at Screen'],
  ],
])('the report of %p', (error, componentStack, expected) => {
  // Skips title, time and platform.
  expect(formatErrorReport(error, componentStack).split('\n').slice(3)).toEqual(expected);
});
