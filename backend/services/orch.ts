import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const MEDIA = { music: /song|music|melody/i, video: /video|clip/i, visual: /poster|logo|banner/i };

/** Runs that the platform plans and a device carries out. It hears how each step went. */
export function orch(platform: Platform): Hono {
  const service = new Hono();
  // Unasked, media are made and all else goes to the assistant.
  const wish = platform.wishes('orch', { actions: null as object[] | null });

  service.post(
    '/v1/orch/runs',
    asUser(platform, async (_, context) => {
      const { goal = '', kind: wanted } = await readTexts(context);
      if (!goal) return refuse(context, 422, 'What is the goal?');
      const medium = Object.entries(MEDIA).find(([, words]) => words.test(goal))?.[0];
      const kind = wanted ?? medium ?? 'general';
      const action = kind in MEDIA ? { type: 'create.job', kind } : { type: 'im.send' };
      return context.json({
        ok: true,
        runId: `run_${randomUUID().slice(0, 8)}`,
        playbookId: 'pb_1',
        kind,
        mode: 'plan',
        fingerprint: kind,
        compiled: true,
        steps: [{ id: 's1', kind: action.type, title: goal }],
        actions: wish.actions ?? [action],
      });
    }),
  );

  service.post('/v1/orch/runs/:id/steps', async (context) => {
    const { stepId, status } = await readTexts(context);
    return stepId && status ? context.json({ ok: true }) : refuse(context, 400, 'Which step?');
  });

  service.post('/v1/orch/runs/:id/cancel', (context) => context.json({ ok: true }));
  return service;
}
