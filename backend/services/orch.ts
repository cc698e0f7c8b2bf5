import { Hono } from 'hono';
import { readTexts, refuse } from '../http.ts';

/** Runs that the platform plans and a device carries out. It hears how each step went. */
export function orch(): Hono {
  const service = new Hono();

  service.post('/v1/orch/runs/:id/steps', async (context) => {
    const { stepId, status } = await readTexts(context);
    return stepId && status ? context.json({ ok: true }) : refuse(context, 400, 'Which step?');
  });

  service.post('/v1/orch/runs/:id/cancel', (context) => context.json({ ok: true }));
  return service;
}
