/*
 * Checks the gateway's line from raw answer to final words, since says runs gatewayAnswer and
 * gatewayLine in turn.
 */
import type { MobileBootstrap } from '@/kernel/bff/bootstrap';
import { en } from '@/kernel/i18n/english/shared/index';
import { gatewayAnswer, gatewayLine } from './gateway-line';

const says = (live: boolean, bootstrap: Partial<MobileBootstrap> | null) =>
  gatewayLine(gatewayAnswer(live, bootstrap as MobileBootstrap | null), { ...en, live: 'alive' });

const runs = { apiVersion: 'mobile.v1', configRevision: 'r'.repeat(64) };

test('the gateway is alive only when it says so', () => {
  expect(gatewayLine(null, { ...en, live: 'alive' })).toBe('Loading…');
  expect(says(true, runs)).toBe(`Live · mobile.v1 · ${runs.configRevision}`);
  // A revision may have 64 characters. At 65 it is refused, the details are dropped with it, and
  // the plain words for a live gateway remain.
  expect(says(true, { ...runs, configRevision: 'r'.repeat(65) })).toBe('alive');
  expect(says(true, null)).toBe('alive');
  expect(says(true, { ...runs, maintenance: true })).toBe('Samples');
  expect(says(false, runs)).toBe('Samples');
});
