/*
 * Imitates the AI endpoints with ready-made answers: chat, whole or streamed, and generators for
 * pictures, analysis, music, code and video. The generators share one wrapper that demands a
 * prompt. Video alone runs as a job: the request notes a start time, and later questions derive
 * the progress from it.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { type StreamWish, streamReply } from '../chat-stream.ts';
import { answerTo, rewordWish } from '../chat-words.ts';
import { titleOf } from '../creation-jobs.ts';
import { readBody, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { pageForWish } from '../sample-apps.ts';

const GENERATE = '/public/v1/ai/generate';

/** The models of the platform. Nothing thinks here: each answer only has the form of one. */
export function ai(platform: Platform): Hono {
  const service = new Hono();
  // A text answers every chat, but for the rewording before it; a video takes `videoSeconds`.
  const wish = platform.wishes('ai', { reply: null as string | null, videoSeconds: 4 });
  // `whole` answers at once, whatever was asked for.
  const streamWish = platform.wishes('chat', {
    pieceMs: 40,
    chunkBytes: 0,
    breaksBy: null as StreamWish['breaksBy'],
    whole: false,
  });
  // Start times in milliseconds by job id. No timer runs; a job is finished once enough time has
  // passed when somebody asks.
  const videos = new Map<string, number>();

  service.post('/v1/chat/completions', async (context) => {
    const { model, messages, stream } = await readBody(context);
    // Only the last message is answered, and it must be plain text: a list of content parts is
    // refused like an empty conversation.
    const asked = Array.isArray(messages) ? messages.at(-1)?.content : null;
    if (typeof asked !== 'string') return refuse(context, 422, 'There is nothing to answer');
    // A rewording request comes first, so that a fixed reply does not replace it; the fixed reply
    // then goes before the composed answer.
    const content = rewordWish(messages, asked) ?? wish.reply ?? answerTo(asked);
    if (stream === true && !streamWish.whole) {
      const account = platform.accounts.behind(context.req.header('authorization'));
      // The credit is taken in the callback handed to the stream, not before it begins. Without a
      // recognised account the chat still runs and nothing is debited.
      const onWhole = () => void (account && platform.purses.move(account, 'debit', 1, 'chat'));
      return streamReply({ model, text: content, wish: streamWish, onWhole });
    }
    return context.json({
      model,
      choices: [{ message: { role: 'assistant', content }, finish_reason: 'stop' }],
    });
  });

  const generate = (kind: string, answer: (wanted: string, context: Context) => object) =>
    service.post(`${GENERATE}/${kind}`, async (context) => {
      const { prompt } = await readTexts(context);
      if (!prompt) return refuse(context, 422, 'What shall it be?');
      return context.json(answer(prompt, context));
    });

  generate('visual', (prompt, context) => ({
    media_url: addressOf(context, `/covers/${nameOf(prompt)}.png`),
    model: 'sample-image',
  }));
  generate('analysis', () => ({ text: 'A soft gradient with a circle', tags: ['gradient'] }));
  generate('music', (_, context) => ({
    media_url: addressOf(context, '/samples/song.wav'),
    format: 'wav',
  }));
  generate('code', (prompt) => ({
    html: pageForWish(prompt),
    app_id: `app_${randomUUID().slice(0, 8)}`,
    title: titleOf(prompt),
  }));
  generate('video', () => {
    const id = `v-${randomUUID().slice(0, 8)}`;
    videos.set(id, Date.now());
    return { job_id: id };
  });

  service.get('/public/v1/ai/jobs/:id', (context) => {
    const begunAt = videos.get(context.req.param('id'));
    if (begunAt === undefined) return refuse(context, 404, 'There is no such job');
    const seconds = (Date.now() - begunAt) / 1000;
    // With the default of 4 seconds, a question after 1 second gets 25. If videoSeconds is 0 the
    // job is complete at once and the division is not reached.
    return seconds < wish.videoSeconds
      ? context.json({
          status: 'processing',
          progress: Math.floor((seconds / wish.videoSeconds) * 100),
        })
      : context.json({
          status: 'completed',
          progress: 100,
          media_url: addressOf(context, '/samples/clip.webm'),
        });
  });
  return service;
}

function addressOf(context: Context, path: string): string {
  return new URL(path, context.req.url).href;
}

/** Each wish has its own colours. */
function nameOf(prompt: string): string {
  // Hex keeps the prompt's characters from being read as part of the path: "cat" becomes
  // made-636174. The first 20 bytes count, and the same prompt gives the same name.
  return `made-${Buffer.from(prompt).toString('hex').slice(0, 40)}`;
}
