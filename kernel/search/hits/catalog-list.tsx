/*
 * Shows the catalog apps that a search found as rows of a card, and opens the app whose row is
 * pressed. The port's hits, loading and answered decide between no card at all, a card with rows
 * or a working caption, and a card that says nothing was found. In that last case a button puts a
 * request for such an app into the assistant.
 */
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { openApp } from '@/kernel/apps/open-app';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import type { SearchHit } from './catalog-hits';
import { HitRow } from './hit-row';
import { LaneCard } from './lane-card';
import type { HitPort } from './use-hit-lane';

const STEP = 6;

interface SearchHitListProps {
  port: HitPort<SearchHit>;
  onOpen: () => void;
}

/** The apps that were found, or the offer to have one made. */
export function SearchHitList({ port, onOpen }: SearchHitListProps) {
  const texts = useTexts(SEARCH_TEXTS);
  const { hits, loading, answered } = port;
  // No hits count as an empty result only when a term has been answered, so nothing is offered
  // before the first search. The null check in here also lets the button below pass answered to
  // askForApp as a string.
  const isEmpty = !loading && answered !== null && hits.length === 0;
  if (hits.length === 0 && !loading && !isEmpty) return null;

  function open({ appId, title, cdnUrl }: SearchHit) {
    hapticLight();
    onOpen();
    // The run screen takes the place of the search. When there is none to open, the search stays.
    void openApp(appId, title, cdnUrl);
  }

  return (
    <LaneCard
      title={texts.hitTitle}
      caption={loading ? texts.hitWorking : isEmpty ? texts.hitNone : undefined}
      rows={hits}
      rowKey={({ id }) => id}
      step={STEP}
      listKey={answered ?? ''}
      renderRow={(hit) => (
        <HitRow
          picture={
            <MicroAppBadge appId={hit.appId} title={hit.title} uri={hit.iconUrl} size={36} />
          }
          title={hit.title}
          body={hit.subtitle}
          notes={[hit.domainLabel, hit.kindLabel]}
          onPress={() => open(hit)}
        />
      )}
    >
      {isEmpty && (
        <AppButton
          variant="ghost"
          feedback="light"
          label={texts.hitCreateCustom}
          onPress={() => askForApp(answered)}
        />
      )}
    </LaneCard>
  );
}

/** It stands in the assistant's field, and the user sends it. */
export function askForApp(term: string): void {
  // Read at the press with textsNow, because this runs outside rendering, where the useTexts hook
  // can't be called.
  const { customAppPrompt } = textsNow(SEARCH_TEXTS);
  openAssistant(interpolate(customAppPrompt, { q: term }));
}
