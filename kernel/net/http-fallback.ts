import type { HttpCall } from './http-attempt';
import type { HttpResult } from './http-result';

const HEDGE_MS = 300;
/** "Not now": the request was turned away before anything came of it. */
const UNTAKEN = 503;
/** To repeat one of these does no harm, whether or not the first has arrived. */
const REPEATABLE_PATHS = ['/auth/login', '/auth/refresh', '/health'];

interface Reply {
  baseUrl: string;
  result: HttpResult;
}

type Ask = (baseUrl: string) => Promise<Reply>;

export function isAnswer({ ok, status }: HttpResult): boolean {
  return ok || (status >= 200 && status < 500);
}

/** Asks a second base when the first is slow or silent, as far as the method allows. */
export async function askInTurn(
  call: HttpCall,
  ask: Ask,
  first: string,
  second: string | undefined,
): Promise<Reply> {
  if (second === undefined || call.options.signal?.aborted) return ask(first);
  if (call.method === 'GET') return hedge(ask, first, second);
  const reply = await ask(first);
  return maySendAgain(call, reply.result) ? ask(second) : reply;
}

async function hedge(ask: Ask, first: string, second: string): Promise<Reply> {
  const asked = ask(first);
  const early = await withinHedge(asked);
  if (early) return isAnswer(early.result) ? early : ask(second);

  const other = ask(second);
  const winner = await Promise.race([asked, other]);
  if (isAnswer(winner.result)) return winner;
  const [one, two] = await Promise.all([asked, other]);
  return isAnswer(one.result) ? one : two;
}

async function withinHedge(asked: Promise<Reply>): Promise<Reply | null> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<null>((resolve) => {
    timer = setTimeout(() => resolve(null), HEDGE_MS);
  });
  const reply = await Promise.race([asked, late]);
  clearTimeout(timer);
  return reply;
}

/** A write whose answer got lost may have been done: sent again, it would be paid or posted twice. */
function maySendAgain({ path, options }: HttpCall, result: HttpResult): boolean {
  if (result.ok || options.signal?.aborted) return false;
  if (result.status === UNTAKEN) return true;
  const isLost = result.status === 0 || result.status >= 502;
  return isLost && REPEATABLE_PATHS.some((part) => path.includes(part));
}
