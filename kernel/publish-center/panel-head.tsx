/*
 * Draws the head of the publish center: a line with the subtitle and the rules, a refresh button,
 * the search and the filter tabs. The lists come in already worked out, and the query and the
 * chosen bucket belong to the caller, which hears of changes through callbacks. The only state
 * kept here is whether the rules are open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UgcGuidelinesSheet } from '@/kernel/creation/publish/guidelines-sheet';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { publishSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import type { PublishCenterBucket, PublishCenterLists } from './lists';

/**
 * With fewer works than this there is nothing to search among, so the search field stays away.
 */
const PUBLISH_SEARCH_MIN = 2;

interface PublishCenterHeadProps {
  lists: PublishCenterLists;
  query: string;
  onQuery: (query: string) => void;
  /**
   * Has three outcomes, as null is allowed beside yes and no; it is passed to ListFind as it is.
   */
  hasHits: (term: string) => boolean | null;
  onBucket: (bucket: PublishCenterBucket) => void;
  /**
   * Makes the refresh button show that it is working and changes what is read out; it is busy that
   * disables the button.
   */
  reading: boolean;
  /** Something is being done with a publication. */
  busy: boolean;
  onRefresh: () => void;
}

export function PublishCenterHead({
  lists: { size, queuedCount, tabs, bucket },
  query,
  onQuery,
  hasHits,
  onBucket,
  reading,
  busy,
  onRefresh,
}: PublishCenterHeadProps) {
  const { centerSubtitle, centerQueuedCount } = useTexts(PUBLISH_TEXTS);
  const texts = useTexts(PUBLISH_TEXTS).search;
  // If there are tabs, they show the number of waiting works already.
  const isQueued = queuedCount > 0 && tabs.length === 0;
  // This is false when there is nothing to tell, and the filter below drops it. With 3 waiting
  // works and no tabs, the subtitle is followed by a separator and the text with 3 in it; with
  // tabs, the subtitle stands alone.
  const queued = isQueued && interpolate(centerQueuedCount, { count: queuedCount });
  // The size ignores the search, so a search without hits doesn't hide its own field. A query that
  // isn't blank keeps the field there even if only one work is left, so the user can still clear
  // it. The tab labels are looked up by bucket id, so each bucket needs a text of that name among
  // the search texts.
  return (
    <View style={styles.head}>
      <View style={styles.line}>
        <View style={styles.words}>
          <AppText numberOfLines={2} style={styles.meta}>
            {[centerSubtitle, queued].filter(Boolean).join(' · ')}
          </AppText>
          <RulesLine />
        </View>
        <AppIconButton
          name="refresh"
          accessibilityLabel={reading ? texts.refreshing : texts.refresh}
          busy={reading}
          disabled={busy}
          onPress={onRefresh}
        />
      </View>
      {(size >= PUBLISH_SEARCH_MIN || query.trim() !== '') && (
        <ListFind
          lane={publishSearchLane}
          query={query}
          onQuery={onQuery}
          hasHits={hasHits}
          placeholder={texts.placeholder}
          recentTitle={texts.recentTitle}
          recentClear={texts.recentClear}
        />
      )}
      {tabs.length > 0 && (
        <AppFilterRail
          sheetKeys
          options={tabs.map(({ id, count }) => ({ id, count, label: texts[id] }))}
          value={bucket}
          onChange={onBucket}
        />
      )}
    </View>
  );
}

/** What published works must keep to. */
function RulesLine() {
  const { publishComplianceNote } = useTexts(MODERATION_TEXTS);
  // Stays within this line, so opening the rules concerns neither the head nor its caller.
  const [readsRules, setReadsRules] = useState(false);
  return (
    <>
      <Touchable label={publishComplianceNote} onPress={() => setReadsRules(true)}>
        <AppText size="caption" tone="muted" selectable={false}>
          {publishComplianceNote}
        </AppText>
      </Touchable>
      <UgcGuidelinesSheet visible={readsRules} onClose={() => setReadsRules(false)} />
    </>
  );
}

/**
 * The words take the width the refresh button leaves and may shrink, so long text wraps instead of
 * pushing the button off the line.
 */
const styles = StyleSheet.create({
  head: { gap: space.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0, gap: 2 },
  meta: { fontWeight: '600' },
});
