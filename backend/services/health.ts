import { Hono } from 'hono';

export function health(): Hono {
  const service = new Hono();
  service.get('/healthz', (context) => context.json({ ok: true }));
  return service;
}
