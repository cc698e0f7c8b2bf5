/*
 * Answers three probes with fixed replies that ask nothing of the platform.
 */
import { Hono } from 'hono';

export function health(): Hono {
  const service = new Hono();
  service.get('/healthz', (context) => context.json({ ok: true }));
  service.get('/livez', (context) => context.json({ status: 'ok' }));
  service.get('/generate_204', (context) => context.body(null, 204));
  return service;
}
