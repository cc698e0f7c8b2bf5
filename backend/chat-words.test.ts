/*
 * Checks which sort of reply answerTo gives to English and Chinese questions: a sample that fits,
 * or else the plain answer.
 */
import { answerTo } from './chat-words.ts';

// The `s` flag on the "Say hello" row lets `.*` run across line breaks.
test.each([
  ['Write me a poem about rain', /^It came before the street/],
  ['写一首关于雨的诗', /^它来的时候/],
  ['Translate “good morning” into French', /Bonjour/],
  ['Thank you!', /welcome/],
  ['Write a function that sorts names', /```python/],
  ['写一段排序的代码', /```python/],
  // Whatever no sample fits says so, and the question with it.
  ['I need a discount code', /^In short/],
  ['Write a short script for a birthday video', /^In short/],
  ['优惠代码在哪里用？', /没有连接模型/],
  ['Say hello', /^In short: Say hello\n.*no model runs here/s],
  ['Which is the best month for a trip to Norway?', /^In short: Which/],
  ['今天天气怎么样？', /没有连接模型/],
])('"%s" is answered', (question, answer) => {
  expect(answerTo(question)).toMatch(answer);
});
