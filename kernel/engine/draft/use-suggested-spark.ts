import { useEffect, useState } from 'react';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { createLateCode } from '@/kernel/surfaces/screens/late-code';
import { useAfterInteractions } from '@/kernel/ui/state/use-after-interactions';

const code = createLateCode(async () => (await import('./suggested-sparks')).SUGGESTED_SPARKS);

/** An idea of the platform's for the composer; null while there is none in this language. */
export function useSuggestedSpark() {
  const locale = useLocale();
  const [spark, setSpark] = useState<{ locale: LocaleCode; title: string | null } | null>(null);
  const isReady = useAfterInteractions();
  useEffect(() => {
    if (!isReady) return;
    let isCurrent = true;
    let leave: (() => void) | undefined;
    const hear = (title: string | null) =>
      setSpark((held) =>
        (held?.locale === locale ? held.title : null) === title ? held : { locale, title },
      );
    const follow = ({ follow }: typeof import('./suggested-sparks').SUGGESTED_SPARKS) => {
      if (isCurrent) leave = follow(locale, hear);
    };
    // Without it the app's own suggestions do.
    code.load().then(follow, () => undefined);
    return () => {
      isCurrent = false;
      leave?.();
    };
  }, [isReady, locale]);
  return {
    title: spark?.locale === locale ? spark.title : null,
    /** The prompts stand in where the platform has nothing. */
    roll: (prompts: readonly string[]) => void code.peek()?.roll(prompts),
  };
}
