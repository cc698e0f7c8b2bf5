/*
 * Checks how a chat answer is read, streamed or whole, and how a stop or a time-out ends it.
 * `streamOf` serves a text in byte chunks of a chosen size, because the result must not depend on
 * where the network cuts. Broken streams go through both `readSseResponse` and `finishSseText`,
 * which have to agree. The test of linked signals moves the clock by hand, so it needs jest's fake
 * timers.
 */
import { closedResult, linkAbortTimeout } from './abort-link';
import { unwrapOpenAiChatCompletion } from './completion-reply';
import { finishSseText, readSseResponse } from './read-event-stream';

const upstream = { ok: false, retryable: true, reason: 'upstream' };
const delta = (content: string, more: object = {}) =>
  `data: ${JSON.stringify({ ...more, choices: [{ delta: { content } }] })}\n`;

/** Answers with the text in network chunks of so many bytes. */
function streamOf(text: string, size: number): { response: Response; cancel: jest.Mock } {
  const bytes = new TextEncoder().encode(text);
  const cancel = jest.fn(async () => undefined);
  let at = 0;
  // `at` lives outside the function, so each read goes on where the last one stopped. Past the end
  // the slice is empty, which is reported as done.
  const read = async () => {
    const value = bytes.slice(at, at + size);
    at += size;
    return value.length > 0 ? { done: false, value } : { done: true };
  };
  const body = { getReader: () => ({ read, cancel }) };
  return { response: { body } as unknown as Response, cancel };
}

// A size of 1 splits "é" into two chunks and "✓" and "好" into three each, so the decoder has to
// carry unfinished characters over. At 10,000 the whole text comes at once.
test.each([1, 2, 7, 10_000])('a reply that comes in chunks of %i bytes', async (size) => {
  const text = [
    ': hello\r\nevent: message\r\n\r\n',
    delta('Café', { model: 'a' }),
    delta(' '),
    'data:not json\n  data:{"model":"b"}\n',
    'data: {"choices":[{"delta":{"content":"\\n"}},{"text":"✓ 好"}]}\r\n',
    'data: [DONE]\n',
    // The last line without its end.
    delta('overflow').trimEnd(),
  ].join('');
  const pieces: string[] = [];
  const onDelta = (piece: string) => pieces.push(piece);
  const result = await readSseResponse(streamOf(text, size).response, { onDelta });
  // Model "b" comes from an event without words and replaces "a". The line after `[DONE]` still
  // counts, so that mark doesn't end the reading.
  expect(result).toEqual({ ok: true, text: 'Café \n✓ 好overflow', model: 'b' });
  // Two choices in one event make one piece. Pieces keep their blanks, even a lone one.
  expect(pieces).toEqual(['Café', ' ', '\n✓ 好', 'overflow']);
});

// In the third row 4 + 32,000 characters pass the limit of 32,000, so the second piece is never
// heard. In the last row the blanks are heard, but nothing is left of the reply once it is
// trimmed.
test.each([
  [
    'an error as a text',
    `${delta('Half')}data: {"error":"Busy"}\n${delta(' more')}`,
    'Half',
    'Busy',
  ],
  ['an error as a record', `${delta('Half')}data: {"error":{"message":"Busy"}}\n`, 'Half', 'Busy'],
  ['too long a text', delta('Half') + delta('x'.repeat(32_000)), 'Half', undefined],
  ['only the end', 'data: [DONE]\n', '', undefined],
  ['only blanks', delta(' \n '), ' \n ', undefined],
])('a stream is no reply when it brings %s', async (_, text, pieces, error) => {
  const { response, cancel } = streamOf(text, 50);
  const onDelta = jest.fn();
  const result = { ...upstream, ...(error && { error }) };
  expect(await readSseResponse(response, { onDelta })).toEqual(result);
  expect(finishSseText(text)).toEqual(result);
  expect(onDelta.mock.calls.join('')).toBe(pieces);
  // Holds for every row, including those whose stream runs to its own end.
  expect(cancel).toHaveBeenCalled();
});

test('a reply may be as long as the limit', () => {
  const text = 'x'.repeat(32_000);
  expect(finishSseText(delta(text))).toMatchObject({ ok: true, text });
});

test('a stop wins over what has come, and other faults reach the caller', async () => {
  const stop = new AbortController();
  // Each line has 46 bytes with its end, so the first chunk of 45 completes none. The second chunk
  // completes "a", whose piece triggers the stop while "b" is still unfinished.
  const { response, cancel } = streamOf(delta('a') + delta('b'), 45);
  const onDelta = () => stop.abort();
  const timeoutSignal = AbortSignal.abort();
  const aborted = { ok: false, retryable: true, reason: 'aborted' };
  expect(await readSseResponse(response, { onDelta, signal: stop.signal })).toEqual(aborted);
  expect(cancel).toHaveBeenCalled();
  expect(closedResult(stop.signal, timeoutSignal)).toEqual(aborted);
  expect(closedResult(undefined, timeoutSignal)).toEqual(upstream);
  // A read that rejects is not turned into a `ChatFailure`; the error itself reaches the caller.
  const broken = { read: () => Promise.reject(new Error('cut')), cancel: async () => undefined };
  const cut = { body: { getReader: () => broken } } as unknown as Response;
  await expect(readSseResponse(cut)).rejects.toThrow('cut');
});

test('a linked signal fires with the caller or in time, and not after its request', () => {
  const stop = new AbortController();
  const links = [linkAbortTimeout(stop.signal, 100), linkAbortTimeout(undefined, 100)] as const;
  const over = linkAbortTimeout(stop.signal, 100);
  // Disposed before the stop, this link must miss both the caller's abort and its own timer, as
  // the last expectation shows.
  over.dispose();
  stop.abort();
  expect(links.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  // A signal that has already fired sends no further event, so the link has to look at its state
  // when it is made.
  expect(linkAbortTimeout(stop.signal, 100).signal.aborted).toBe(true);
  jest.advanceTimersByTime(100);
  expect(links[1].signal.aborted).toBe(true);
  expect(over.signal.aborted).toBe(false);
});

/**
 * The first choice has no words, so the reader must go on to the second, where they stand under
 * `delta` and get trimmed to "Hi".
 */
const choices = [{ message: null }, { delta: { content: ' Hi ' } }];

// A model beside `data` is used when the data names none. A `detail` that isn't text is ignored,
// so the words next to it still count.
test.each([
  ['choices', { model: ' m ', choices }, { ok: true, text: 'Hi', model: 'm' }],
  ['choices below data', { data: { choices, model: 'm' } }, { ok: true, text: 'Hi', model: 'm' }],
  ['a bare text', { text: 'Hi', model: 'm' }, { ok: true, text: 'Hi', model: 'm' }],
  ['a text below data', { model: 'm', data: { text: 'Hi' } }, { ok: true, text: 'Hi', model: 'm' }],
  ['an error beside words', { error: ' Busy ', choices }, { ...upstream, error: 'Busy' }],
  ['a detail', { detail: 'Busy' }, { ...upstream, error: 'Busy' }],
  ['a detail that is a list', { detail: ['x'], choices }, { ok: true, text: 'Hi', model: null }],
  ['no words', { choices: [{ message: { content: ' ' } }] }, upstream],
  ['a list', [choices], upstream],
])('an answer that came whole, with %s', (_, body, result) => {
  expect(unwrapOpenAiChatCompletion(body)).toEqual(result);
});
