import type { HttpCall } from './http-attempt';
import type { HttpResult } from './http-result';

const HEDGE_MS = 300;
/** Sent again after a time-out too: to repeat one of these does no harm. */
const REPEATABLE_PATHS = ['/auth/login', '/auth/refresh', '/health'];

export interface Reply {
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

function maySendAgain({ path, options }: HttpCall, result: HttpResult): boolean {
  if (result.ok || options.signal?.aborted) return false;
  if (result.transport === 'timeout') return REPEATABLE_PATHS.some((part) => path.includes(part));
  return result.status === 0 || result.status >= 502;
}
