import { useEffect, useEffectEvent, useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useAfterInteractions } from '@/kernel/ui/state/use-after-interactions';
import { type EngineLive, loadEngineLive } from './engine-live';

/** What the platform says in this language and to this account; null until then. */
export function useEngineLive(onNews: () => void): EngineLive | null {
  const asker = `${useLocale()} ${useSessionIdentityKey()}`;
  const [live, setLive] = useState<{ asker: string; texts: EngineLive } | null>(null);
  const tell = useEffectEvent((texts: EngineLive) => {
    setLive({ asker, texts });
    onNews();
  });
  const isReady = useAfterInteractions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each asker has an answer of its own.
  useEffect(() => {
    if (!isReady) return;
    let isCurrent = true;
    void loadEngineLive().then((texts) => {
      if (isCurrent && texts) tell(texts);
    });
    return () => {
      isCurrent = false;
    };
  }, [isReady, asker]);
  return live?.asker === asker ? live.texts : null;
}
