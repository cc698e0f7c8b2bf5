/*
 * Each row puts one failure through `tellUnbought` with the connection up or down, then compares
 * the newest toast with the words expected.
 */
import { ORDERS_TEXTS } from '@/kernel/i18n/english/orders';
import { en } from '@/kernel/i18n/english/shared/index';
import type { Failure } from '@/kernel/net/result';
import { deviceIsOffline } from '@/kernel/signals/online';
import { tellConnection } from '@/testing/fake-connection';
import { toasts } from '@/testing/toasts';
import { UNREAD } from './spend-once';
import { tellUnbought } from './spend-words';

const REFUSED = 'The order didn’t go through';
const { unheard } = ORDERS_TEXTS.english;
/**
 * Equal to `UNREAD` field by field but another object. `tellUnbought` compares by identity, so
 * this one counts as an order without an answer.
 */
const lost: Failure = { reason: 'offline', status: 0, error: 'network' };
const no = (status: number, error = 'http'): Failure => ({ reason: 'refused', status, error });

// It follows the connection from the first question on.
beforeEach(() => void deviceIsOffline());

// The 503 row carries words of its own, yet `unheard` is shown: whether the order may have been
// paid is settled before `serverWords` is asked.
test.each([
  ['nothing was sent', true, UNREAD, REFUSED],
  ['nothing was sent', false, UNREAD, en.common.unreachedBody],
  ['the server broke', true, no(503, 'Out of memory'), unheard],
  ['the answer got lost', true, lost, unheard],
  ['the answer got lost', false, lost, unheard],
  ['the server said no', true, no(409), REFUSED],
  ['the server said why', true, no(409, 'It is not sold any more.'), 'It is not sold any more.'],
])('%s, with a network: %s', (_, isOnline, failure, words) => {
  tellConnection(isOnline);
  tellUnbought(failure, REFUSED);
  // Back online before the check, so that a failing row can't leave the next one offline.
  tellConnection(true);
  expect(toasts().at(-1)).toBe(words);
});
