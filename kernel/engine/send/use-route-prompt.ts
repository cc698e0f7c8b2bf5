import { useEffect, useEffectEvent } from 'react';
import { clearScreenParam } from '@/kernel/nav/go-screen';
import { useAppSearchParams } from '@/kernel/nav/route-hooks';
import { firstParam } from '@/kernel/nav/route-param';

const NAMES = ['prompt', 'q', 'auto'];

/** Takes the request that a link brings, once: a reload of the page must not bring it again. */
export function useRoutePrompt(take: (prompt: string, asks: boolean) => void): void {
  const params = useAppSearchParams();
  const prompt = (firstParam(params.prompt) ?? firstParam(params.q) ?? '').trim();
  const asks = ['1', 'true'].includes(firstParam(params.auto) ?? '');
  const onPrompt = useEffectEvent(() => {
    for (const name of NAMES) if (params[name] !== undefined) clearScreenParam(name);
    take(prompt, asks);
  });
  useEffect(() => {
    if (prompt) onPrompt();
  }, [prompt]);
}
