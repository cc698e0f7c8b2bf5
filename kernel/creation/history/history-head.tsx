/*
 * Draws what stands above the rows: the title, the search field, the tabs and the button that
 * retries many jobs. It keeps no state of its own. Word, tab and progress come from the caller,
 * and changes go back through the callbacks. Apart from the title, each part is left out when it
 * has nothing to offer.
 */
import { StyleSheet } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';
import type { CreateHistoryBucket, CreateHistoryTab } from './buckets';

interface CreateHistoryHeadProps {
  /**
   * The caller keeps this true while a word is set, so the word can still be cleared when few
   * works or none are left.
   */
  offersSearch: boolean;
  query: string;
  onQuery: (query: string) => void;
  hasHits: (term: string) => boolean | null;
  /**
   * Empty when there is nothing to choose between, which hides the rail. The ids also serve as
   * keys of the labels in the texts.
   */
  tabs: readonly CreateHistoryTab[];
  bucket: CreateHistoryBucket;
  onBucket: (bucket: CreateHistoryBucket) => void;
  /** How many jobs can be run again in one go; one alone has its own button. */
  retryCount: number;
  /** While that is being done. */
  batch: { total: number; done: number } | null;
  /**
   * Only opens the question; the jobs run after it is confirmed.
   */
  onRetryAll: () => void;
}

export function CreateHistoryHead({
  offersSearch,
  query,
  onQuery,
  hasHits,
  tabs,
  bucket,
  onBucket,
  retryCount,
  batch,
  onRetryAll,
}: CreateHistoryHeadProps) {
  const { create } = useTexts(CREATION_TEXTS);
  const texts = useTexts(CREATION_TEXTS).history;
  // While a batch runs, its progress alone keeps the button there, even if `retryCount` drops to 0
  // as jobs leave the failed tab. The button is disabled then and carries the `working` label.
  const { action, working } = useTexts(CREATION_TEXTS).retryBatch;
  return (
    <AppSection flush title={create.historyTitle} subtitle={create.historySub}>
      {offersSearch && (
        <ListFind
          lane={createSearchLane}
          query={query}
          onQuery={onQuery}
          hasHits={hasHits}
          placeholder={texts.searchPlaceholder}
          recentTitle={texts.recentTitle}
          recentClear={texts.recentClear}
        />
      )}
      {tabs.length > 0 && (
        <AppFilterRail
          bleed
          // The rail already has space below for its touch area, so the gap is made smaller.
          style={styles.tabs}
          options={tabs.map(({ id, count }) => ({ id, count, label: texts[id] }))}
          value={bucket}
          onChange={onBucket}
        />
      )}
      {(batch || retryCount > 1) && (
        <AppButton
          variant="ghost"
          feedback="light"
          label={
            batch ? interpolate(working, { ...batch }) : interpolate(action, { count: retryCount })
          }
          disabled={batch !== null}
          onPress={onRetryAll}
        />
      )}
    </AppSection>
  );
}

const styles = StyleSheet.create({ tabs: { marginBottom: -space.sm } });
