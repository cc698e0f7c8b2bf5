/*
 * Runs the script's text as a function and checks that quotes and spaces go from both ends but
 * stay inside.
 */
import { SLOGAN_SCRIPT } from './slogan-script';

const cleanSlogan = new Function(`${SLOGAN_SCRIPT} return cleanSlogan;`)();

test.each([
  [`"Don't stop"`, `Don't stop`],
  ['“Hi”\n', 'Hi'],
  ['« Bonjour, l’été »', 'Bonjour, l’été'],
  ['「今日を」', '今日を'],
  ['<b>Say "yes" today</b>', '<b>Say "yes" today</b>'],
  [' "” ', ''],
])('the reply %p stands on the poster as %p', (reply, slogan) => {
  expect(cleanSlogan(reply)).toBe(slogan);
});
