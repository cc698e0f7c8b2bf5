import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrency, useLocale } from '@/kernel/hooks';
import type { AntomMethodType } from '@/kernel/payments/antom/channels';
import { getSmartDefaultAntomChannel } from '@/kernel/payments/antom/default-channel';
import type { PayChannel } from '@/kernel/payments/pay-run/pay-order';
import { useGooglePlayCapability } from '@/kernel/payments/store/play-availability';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { readAntomMethod } from './antom-method';

export interface PayWaySeed {
  initialChannel?: PayChannel;
  forceStripe?: boolean;
  forceAntom?: boolean;
  initialAntomMethod?: string;
}

export interface PayWayChoice {
  channel: PayChannel;
  method: AntomMethodType;
  chooseChannel: (channel: PayChannel) => void;
  chooseMethod: (method: AntomMethodType) => void;
}

/** The channel and its method. They stay chosen while the checkout is away, unless it is opened with others. */
export function usePayWay(seed: PayWaySeed, dropTicket: () => void): PayWayChoice {
  const asked = askedChannel(seed);
  const [chosen, setChosen] = useState({ asked, channel: asked ?? 'stripe' });
  if (asked !== chosen.asked) setChosen({ asked, channel: asked ?? chosen.channel });
  const { googlePlayAvailable } = useGooglePlayCapability();
  // The store may turn out to take no payments only when somebody has tried to pay there.
  const isClosed = chosen.channel === 'store' && (IS_HARMONY || !googlePlayAvailable);

  const smart = getSmartDefaultAntomChannel(useLocale(), useCurrency());
  const byDefault = readAntomMethod(seed.initialAntomMethod) ?? smart;
  /** Holds as long as the default is the one that it took the place of. */
  const [picked, setPicked] = useState<{ over: AntomMethodType; method: AntomMethodType } | null>(
    null,
  );
  const method = picked?.over === byDefault ? picked.method : byDefault;
  const drop = useEffectEvent(dropTicket);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was begun with another method is no longer asked for.
  useEffect(() => drop(), [byDefault]);

  return {
    channel: isClosed ? 'antom' : chosen.channel,
    method,
    chooseChannel(channel) {
      setChosen({ asked, channel });
      dropTicket();
    },
    chooseMethod(next) {
      setPicked({ over: byDefault, method: next });
      dropTicket();
    },
  };
}

function askedChannel({ forceStripe, forceAntom, initialChannel }: PayWaySeed): PayChannel | null {
  if (forceStripe) return 'stripe';
  return forceAntom ? 'antom' : (initialChannel ?? null);
}
