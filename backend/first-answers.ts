import type { MiddlewareHandler } from 'hono';

const KEPT_ANSWERS = 200;

/**
 * A browser whose line breaks before the answer sends a POST again by itself, with the same `x-request-id`. It gets the
 * first answer, and nothing is done twice. What the app sends anew has a new id.
 */
export function giveFirstAnswers(): MiddlewareHandler {
  const answers = new Map<string, Promise<() => Response>>();
  return async (context, next) => {
    const { method, path } = context.req;
    const id = context.req.header('x-request-id');
    // By its token: the account itself may be gone, if that was what it asked for. Without one anybody could ask for
    // the answer to a sign-in, which is a session.
    const token = context.req.header('authorization');
    if (method !== 'POST' || !id || !token) return next();
    const name = [token, path, id].join(' ');
    const known = answers.get(name);
    const answer = known ?? next().then(() => share(context.res, () => answers.delete(name)));
    if (!known) answers.set(name, answer);
    const [oldest] = answers.keys();
    if (oldest && answers.size > KEPT_ANSWERS) answers.delete(oldest);
    context.res = (await answer)();
  };
}

/**
 * Gives all of an answer to each who asks, also while it is still coming. A chat's reply that everybody leaves half-way
 * is broken off, which costs nothing, and forgotten.
 */
function share(answer: Response, forget: () => void): () => Response {
  const canStop = answer.headers.get('content-type') === 'text/event-stream';
  const source = answer.body?.getReader();
  const parts: Uint8Array[] = [];
  const listeners = new Set<ReadableStreamDefaultController<Uint8Array>>();
  let isWhole = false;

  async function read(from: NonNullable<typeof source>): Promise<void> {
    for (let part = await from.read(); !part.done; part = await from.read()) {
      parts.push(part.value);
      for (const listener of listeners) listener.enqueue(part.value);
    }
    isWhole = true;
    for (const listener of listeners) listener.close();
  }
  if (source) {
    read(source).catch((error) => {
      forget();
      for (const listener of listeners) listener.error(error);
    });
  }

  function listen(): ReadableStream<Uint8Array> {
    let own: ReadableStreamDefaultController<Uint8Array>;
    return new ReadableStream({
      start(controller) {
        own = controller;
        for (const part of parts) controller.enqueue(part);
        if (isWhole) controller.close();
        else listeners.add(controller);
      },
      cancel() {
        listeners.delete(own);
        if (!canStop || isWhole || listeners.size > 0) return;
        forget();
        return source?.cancel();
      },
    });
  }
  return () => new Response(source ? listen() : null, answer);
}
