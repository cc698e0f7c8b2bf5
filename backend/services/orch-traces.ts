import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { streamText } from 'hono/streaming';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { OrchRun, Platform } from '../platform.ts';

/** What the lab shows of runs: how long their steps took, new runs from old ones, and a run as it is played. */
export function orchTraces(platform: Platform): Hono {
  const service = new Hono();
  const runsOf = (username: string) => platform.runs.filter((run) => run.username === username);

  service.get(
    '/v1/orch/tracing/runs',
    asUser(platform, ({ username }, context) => {
      const { limit = 20, offset = 0 } = context.req.query();
      const shown = runsOf(username).slice(Number(offset), Number(offset) + Number(limit));
      return found(context, { traces: shown.map(summaryOf) });
    }),
  );

  service.get(
    '/v1/orch/tracing/runs/:id',
    asUser(platform, ({ username }, context) => {
      const id = context.req.param('id');
      const run = runsOf(username).find(({ runId }) => runId === id);
      if (!run) return refuse(context, 404, 'No such run');
      return found(context, { traceId: id, summary: summaryOf(run), flameGraph: flameOf(run) });
    }),
  );

  service.post(
    '/v1/orch/checkpoint/fork',
    asUser(platform, async ({ username }, context) => {
      const { baseRunId, forkFromStepId } = await readBody(context);
      const base = runsOf(username).find(({ runId }) => runId === baseRunId);
      const at = base?.steps.findIndex(({ id }) => id === forkFromStepId) ?? -1;
      if (!base || at < 0) return refuse(context, 404, 'No such step');
      const steps = base.steps.slice(at);
      const runId = `run_${randomUUID().slice(0, 8)}`;
      platform.runs.unshift({ ...base, runId, steps, startedAt: Date.now(), receipts: [] });
      const states = steps.map(({ id }) => [id, { stepId: id, status: 'pending' }]);
      return found(context, { snapshot: { runId, steps: Object.fromEntries(states) } });
    }),
  );

  // Nobody learns here from what has helped: the first advice is always to try again.
  service.post('/v1/orch/evolution/recommend', (context) =>
    found(context, { recommendation: { recommendedStrategy: 'retry_backoff' } }),
  );
  service.post('/v1/orch/evolution/feedback', (context) => context.json({ ok: true }));

  service.post('/v1/orch/stream/workflow-events', async (context) => {
    const { workflowId, runId, steps, simulateDelayMs } = await readBody(context);
    if (!Array.isArray(steps)) return refuse(context, 400, 'Which steps?');
    context.header('content-type', 'text/event-stream');
    return streamText(context, async (stream) => {
      const tell = (type: string, done: number, stepId?: string) => {
        const progressPercent = steps.length ? Math.round((done / steps.length) * 100) : 100;
        const event = { type, workflowId, runId, stepId, timestamp: Date.now(), progressPercent };
        return stream.write(`data: ${JSON.stringify(event)}\n`);
      };
      await tell('workflow.started', 0);
      for (const [at, { id }] of steps.entries()) {
        await tell('step.started', at, id);
        await stream.sleep(Number(simulateDelayMs) || 100);
        await tell('step.completed', at + 1, id);
      }
      await tell('workflow.completed', steps.length);
    });
  });
  return service;
}

function summaryOf(run: OrchRun) {
  const { durationMs, status, children } = flameOf(run);
  return {
    traceId: run.runId,
    rootSpanName: 'run',
    status,
    totalDurationMs: durationMs,
    spanCount: children.length,
    startTime: run.startedAt,
    endTime: run.startedAt + durationMs,
    attributes: { goal: run.goal, kindId: run.kind },
  };
}

function flameOf({ runId, steps, receipts }: OrchRun) {
  const children = steps.map(({ id, title, kind }) => {
    const receipt = receipts.findLast(({ stepId }) => stepId === id);
    const durationMs = receipt?.durationMs ?? 0;
    return {
      spanId: id,
      name: title,
      durationMs,
      selfTimeMs: durationMs,
      status: receipt?.status === 'failed' ? 'error' : 'ok',
      attributes: { stepId: id, kind },
      children: [],
    };
  });
  return {
    spanId: runId,
    name: 'run',
    durationMs: children.reduce((sum, { durationMs }) => sum + durationMs, 0),
    selfTimeMs: 0,
    status: children.some(({ status }) => status === 'error') ? 'error' : 'ok',
    attributes: { traceId: runId },
    children,
  };
}
