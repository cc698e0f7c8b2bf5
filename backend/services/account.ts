import { Hono } from 'hono';
import { describeAccount } from '../accounts.ts';
import { asUser, found } from '../http.ts';
import type { Platform } from '../platform.ts';

/** Who the account is and what it holds. */
export function account(platform: Platform): Hono {
  const service = new Hono();

  service.get(
    '/api/v1/auth/me',
    asUser(platform, (account, context) => found(context, describeAccount(account))),
  );

  service.get(
    '/api/v1/lumekit/membership',
    asUser(platform, (account, context) =>
      found(context, { membership: platform.purses.of(account).membership }),
    ),
  );
  return service;
}
