/*
 * Checks which wish a page's message turns into, and which title a running app gets. The first
 * table sends each message through the parser and the reader together; the second calls runTitle
 * alone.
 */
import { readPageWish } from './page-wish';
import { runTitle } from './run-title';
import { parseRuntimeWireEvent } from './runtime-wire-event';

/**
 * An event that the parser turns down is returned as it is, so a null in the table can come from
 * either step.
 */
const read = (message: object) => {
  const event = parseRuntimeWireEvent(message, 'app_a');
  return event && readPageWish(event);
};

// Two forms may lead to one wish, as close and app.exit both do to leave. Texts are trimmed, and a
// blank message gives null even with another text beside it.
test.each([
  [{ type: 'task.complete' }, { kind: 'haptic', haptic: 'success' }],
  [
    { type: 'data.sync', payload: { n: 1 } },
    { kind: 'save', state: { n: 1 } },
  ],
  [{ type: 'runtime.event', event: 'data.pull' }, { kind: 'load' }],
  [{ type: 'close' }, { kind: 'leave' }],
  [{ type: 'runtime.event', event: 'app.exit' }, { kind: 'leave' }],
  [
    { type: 'haptic', style: 'success' },
    { kind: 'haptic', haptic: 'success' },
  ],
  [
    { type: 'runtime.event', event: 'app.haptic.light' },
    { kind: 'haptic', haptic: 'light' },
  ],
  [
    { type: 'toast', message: ' Saved ' },
    { kind: 'toast', text: 'Saved' },
  ],
  [{ type: 'toast', message: '  ', text: 'Other' }, null],
  [
    { type: 'runtime.event', event: 'title', payload: 'Tips' },
    { kind: 'title', titles: { title: 'Tips' } },
  ],
  [{ type: 'runtime.event', event: 'app.title', payload: { title: ' ', i18n: [] } }, null],
  [{ type: 'runtime.event', event: 'anything' }, null],
  [{ type: 'runtime.ready' }, null],
])('a page that sends %j asks for %j', (message, wish) => {
  expect(read(message)).toEqual(wish);
});

// A title for the locale wins over the base name. Blank ones count as missing, so ' ' with an
// empty title ends at the fallback.
test.each([
  ['Tip Splitter', null, 'en', 'Tip Splitter'],
  ['Tip Splitter', { title_zh: '小费分摊' }, 'zh', '小费分摊'],
  ['Tip Splitter', { i18n: { de: { title: 'Trinkgeld teilen' } } }, 'de', 'Trinkgeld teilen'],
  [undefined, null, 'en', 'Running app'],
  [' ', { title: '' }, 'zh', 'Running app'],
])('an app named %j, with the names %j, is called in %s: %s', (base, titles, locale, title) => {
  expect(runTitle(base, titles, { locale, fallback: 'Running app' })).toBe(title);
});
