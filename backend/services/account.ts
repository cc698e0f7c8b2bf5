/*
 * Answers which membership the signed-in account has, read from its purse; asUser supplies the
 * account to the handler.
 */
import { Hono } from 'hono';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What the account holds. */
export function account(platform: Platform): Hono {
  const service = new Hono();

  service.get(
    '/api/v1/lumekit/membership',
    asUser(platform, (account, context) =>
      found(context, { membership: platform.purses.of(account).membership }),
    ),
  );
  return service;
}
