/*
 * Runs toProductEvent over a table of names, props and expected events, with the time fixed so
 * that whole objects can be compared.
 */
import { toProductEvent } from './product-event';

const at = '2026-01-01T10:00:00.000Z';

test.each([
  ['locale_set', { locale: 'fr' }, null],
  [
    ' open_app ',
    { app_id: ' app_demo ' },
    { eventName: 'app_open_intent_received', appId: 'app_demo' },
  ],
  [
    'runtime_ready',
    { appId: ' ', app_id: 'b', durationMs: 12.5, result: 'Success' },
    { eventName: 'runtime_ready', appId: 'b', durationMs: 13 },
  ],
  [
    'task_complete',
    { durationMs: -1, duration_ms: 7, result: ' failure ', reason_code: 'x', extra: 1 },
    { eventName: 'task_complete', durationMs: 7, result: 'failure', reasonCode: 'x' },
  ],
  ['ghost_handover', { durationMs: '9', requestId: 4 }, { eventName: 'ghost_handover' }],
])('%j with %j is %j', (name, props, event) => {
  // toStrictEqual also fails on a key that is present but undefined, so an unreadable field has to
  // be left out altogether.
  expect(toProductEvent(name, props, at)).toStrictEqual(event && { ...event, occurredAt: at });
});
