import { cors } from 'hono/cors';

/** The app's page and this server have different origins; sandboxed micro-apps have the origin "null". */
export const allowOrigins = cors({
  origin: (origin) => origin || '*',
  allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
  allowHeaders: [
    'accept-language',
    'authorization',
    'cache-control',
    'content-type',
    'idempotency-key',
    'if-modified-since',
    'if-none-match',
    'pragma',
    'range',
    'traceparent',
    'x-host-app-id',
    'x-pay-tenant',
    'x-pay-user',
    'x-request-id',
    'x-user-id',
  ],
  exposeHeaders: ['content-disposition', 'etag'],
  maxAge: 600,
});
