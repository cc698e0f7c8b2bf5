/*
 * Draws a card whose press opens the assistant and sends a prompt at once, built around the
 * current search if there is one.
 */
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { MarketWayCard } from './screen/way-card';

/** Hands what somebody looks for to the assistant, who knows more words for it than the search. */
export function MarketAssistantStrip({ search }: { search: string }) {
  const copy = useTexts(MARKET_TEXTS);
  const strip = useTexts(MARKET_TEXTS).strip;

  function ask() {
    // With an empty search the plain prompt goes out and the spread adds no subtitle; with "chess"
    // the text fills q and ends the subtitle.
    openAssistant(search ? interpolate(copy.ctaPromptSearch, { q: search }) : copy.ctaPrompt, {
      send: true,
      context: {
        title: copy.ctaTitle || strip.defaultTitle,
        prompts: strip.prompts,
        ...(search && { subtitle: strip.searchPrefix + search }),
      },
    });
  }

  return <MarketWayCard icon="robot" label={copy.ctaButton} hint={copy.ctaBody} onPress={ask} />;
}
