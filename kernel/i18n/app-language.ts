import { joinSources } from '@/kernel/signals/joined-source';
import { activeLocale, subscribeActiveLocale } from './active-locale';
import { languageArrivals } from './language-arrivals';
import { textsNow } from './texts';

/** The language of the app, for values in words that live outside of views. A new one once its texts have come, too. */
export const appLanguage = joinSources(
  { get: activeLocale, subscribe: subscribeActiveLocale },
  {
    get: () => textsNow(),
    subscribe: (listener) => languageArrivals.subscribe(() => listener(textsNow())),
  },
  (locale, texts) => ({ locale, texts }),
);
