import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, readBody, refuse } from '../http.ts';
import type { OrchRun, Platform } from '../platform.ts';
import { branchOf } from '../request-words.ts';

const MEDIA = ['music', 'video', 'visual'];

/** Runs that the platform plans and a device carries out. It hears how each step went. */
export function orch(platform: Platform): Hono {
  const service = new Hono();
  // Unasked, media are made and all else goes to the assistant.
  const wish = platform.wishes('orch', { actions: null as object[] | null });

  service.post(
    '/v1/orch/runs',
    asUser(platform, async ({ username }, context) => {
      const { goal, kind: wanted, stepIds } = await readBody(context);
      if (typeof goal !== 'string' || !goal) return refuse(context, 422, 'What is the goal?');
      const medium = MEDIA.find((branch) => branch === branchOf(goal));
      const kind = typeof wanted === 'string' ? wanted : (medium ?? 'general');
      const action = MEDIA.includes(kind) ? { type: 'create.job', kind } : { type: 'im.send' };
      const ids = Array.isArray(stepIds) ? stepIds.map(String) : ['s1'];
      const run: OrchRun = {
        runId: `run_${randomUUID().slice(0, 8)}`,
        username,
        goal,
        kind,
        steps: ids.map((id) => ({ id, kind: action.type, title: goal })),
        startedAt: Date.now(),
        receipts: [],
      };
      platform.runs.unshift(run);
      return context.json({
        ok: true,
        runId: run.runId,
        playbookId: 'pb_1',
        kind,
        mode: 'plan',
        fingerprint: kind,
        compiled: true,
        steps: run.steps,
        actions: wish.actions ?? [action],
      });
    }),
  );

  service.post('/v1/orch/runs/:id/steps', async (context) => {
    const { stepId, status, durationMs } = await readBody(context);
    if (typeof stepId !== 'string' || typeof status !== 'string') {
      return refuse(context, 400, 'Which step?');
    }
    const run = platform.runs.find(({ runId }) => runId === context.req.param('id'));
    run?.receipts.push({ stepId, status, durationMs: Number(durationMs) || 0 });
    return context.json({ ok: true });
  });

  service.post('/v1/orch/runs/:id/cancel', (context) => context.json({ ok: true }));

  return service;
}
