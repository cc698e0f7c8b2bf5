import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useCurrency } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import type { AntomMethodType } from '@/kernel/payments/antom/channels';
import { getSmartDefaultAntomChannel } from '@/kernel/payments/antom/default-channel';
import type { PayChannel } from '@/kernel/payments/pay-run/pay-order';
import { useGooglePlayCapability } from '@/kernel/payments/store/play-availability';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { chromeCheckoutSeed, subscribeChromeSeeds } from '@/kernel/surfaces/chrome/chrome-sheets';
import { readAntomMethod } from './antom-method';
import { useBuyersChoice } from './use-buyers-choice';

interface PayWaySeed {
  channel?: PayChannel;
  /** By any of its names. */
  method?: string;
}

export interface PayWayChoice {
  channel: PayChannel;
  method: AntomMethodType;
  chooseChannel: (channel: PayChannel) => void;
  chooseMethod: (method: AntomMethodType) => void;
}

interface MethodPick {
  opening: object;
  /** The method that was the default when the user chose another one. */
  over: AntomMethodType;
  method: AntomMethodType;
}

/** The channel and its method. They stay chosen while the checkout is away, unless whoever opens it names others. */
export function usePayWay(seed: PayWaySeed, dropTicket: () => void): PayWayChoice {
  const opening = useSyncExternalStore(subscribeChromeSeeds, chromeCheckoutSeed);
  const asked = seed.channel;
  const [chosen, setChosen] = useBuyersChoice({ opening, asked, channel: asked ?? 'stripe' });
  if (asked !== chosen.asked || opening !== chosen.opening) {
    setChosen({ opening, asked, channel: asked ?? chosen.channel });
  }
  const { googlePlayAvailable } = useGooglePlayCapability();
  // The store may turn out to take no payments only when somebody has tried to pay there.
  const isClosed = chosen.channel === 'store' && (IS_HARMONY || !googlePlayAvailable);

  const smart = getSmartDefaultAntomChannel(useLocale(), useCurrency());
  const named = readAntomMethod(seed.method);
  const byDefault = named ?? smart;
  const [picked, setPicked] = useBuyersChoice<MethodPick | null>(null);
  // The user's choice holds while the default is still the one that it replaced, unless whoever opened the checkout
  // again has named a method.
  const holds = picked?.over === byDefault && (!named || picked.opening === opening);
  const method = holds ? picked.method : byDefault;
  const channel = isClosed ? 'antom' : chosen.channel;
  const drop = useEffectEvent(dropTicket);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was begun another way is no longer asked for.
  useEffect(() => drop(), [channel, method]);

  return {
    channel,
    method,
    chooseChannel(next) {
      setChosen({ opening, asked, channel: next });
      dropTicket();
    },
    chooseMethod(next) {
      setPicked({ opening, over: byDefault, method: next });
      dropTicket();
    },
  };
}
