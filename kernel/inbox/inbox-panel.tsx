import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { inboxSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppList } from '@/kernel/ui/lists/app-list';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { countInboxUnread, isUnread } from './live-rows';
import { inboxMarkAllLabel, inboxMetaLine, viewLabel } from './panel/head-texts';
import { InboxBlank } from './panel/inbox-blank';
import { InboxHead } from './panel/inbox-head';
import { InboxRow } from './panel/inbox-row';
import { useInboxRead } from './panel/use-inbox-read';
import { useInboxVerbs } from './panel/use-inbox-verbs';
import { ViewChips } from './panel/view-chips';
import { filterRows, type InboxView } from './panel/views';

interface MessageSheetProps {
  visible: boolean;
  preview: (InboxItem & { stamp: string }) | null;
  onClose: () => void;
  /** The user wants to talk about it. */
  onContinue: () => void;
}

interface InboxPanelProps {
  /** The user leaves for what a message leads to. */
  onOpen: () => void;
  /** Shows one message whole. */
  MessageSheet: ComponentType<MessageSheetProps>;
}

const STEP = 10;
const LEAST_TO_SEARCH = 2;
const NONE: ReadonlySet<string> = new Set();

/** The body of the inbox sheet. */
export function InboxPanel({ onOpen, MessageSheet }: InboxPanelProps) {
  const copy = useTexts();
  const texts = useTexts(INBOX_TEXTS);
  const locale = useLocale();
  const account = useSessionIdentityKey();
  const stampOf = useDayStamps(locale);
  const { rows, marks, reading, failure } = useInboxRead();

  const [view, setView] = useState<InboxView>('all');
  const [query, setQuery] = useState('');
  const [stuck, setStuck] = useState(NONE);
  const [preview, setPreview] = useState<InboxItem | null>(null);
  const [searchedBy, setSearchedBy] = useState(account);
  if (searchedBy !== account) {
    setSearchedBy(account);
    setQuery('');
    setPreview(null);
  }

  const verbs = useInboxVerbs({ rows, onClose: onOpen, onPreview: setPreview });
  const noteHit = useSearchHit(inboxSearchLane, query);

  const pool = rows ?? [];
  const matches = (term: string) => (item: InboxItem) => matchesWords(term, item.title, item.body);
  const needle = searchNeedle(query);
  const found = needle ? pool.filter(matches(needle)) : pool;
  const listed = filterRows(found, view, marks, stuck);
  const clearable = listed.filter((item) => isUnread(item, marks)).map(({ id }) => id);
  const shown = useShownRows(listed, STEP, [view, needle, account, locale].join('|'));
  const offersSearch = pool.length >= LEAST_TO_SEARCH || needle !== '';

  function stick(ids: readonly string[]) {
    if (view === 'unread') setStuck(new Set([...stuck, ...ids]));
  }

  function pickView(next: InboxView) {
    setStuck(NONE);
    setView(next);
  }

  const header = (
    <View style={styles.header}>
      <InboxHead
        meta={inboxMetaLine(texts, needle !== '', countInboxUnread(found, marks))}
        busy={reading}
        onRefresh={verbs.refresh}
        markAllLabel={inboxMarkAllLabel(texts, {
          searching: needle !== '',
          view,
          viewLabel: viewLabel(view, texts),
          count: clearable.length,
        })}
        onMarkAll={() => {
          stick(clearable);
          verbs.markAll(clearable);
        }}
      />
      {offersSearch && (
        <ListFind
          lane={inboxSearchLane}
          query={query}
          onQuery={setQuery}
          hasHits={(term) => rows?.some(matches(term)) ?? null}
          placeholder={texts.placeholder}
          recentTitle={texts.recentTitle}
          recentClear={texts.recentClear}
        />
      )}
      <ViewChips found={found} marks={marks} view={view} onPick={pickView} />
    </View>
  );

  return (
    <>
      <AppList
        label={copy.search.listMessages}
        rows={rows && shown.rows}
        reading={reading}
        failure={failure}
        onRetry={verbs.refresh}
        empty={
          <InboxBlank
            query={query}
            view={view}
            onViewAll={() => pickView('all')}
            onClearQuery={() => setQuery('')}
            onOpen={onOpen}
          />
        }
        rowKey={({ id }) => id}
        renderRow={(item) => (
          <InboxRow
            item={item}
            unread={isUnread(item, marks)}
            stamp={stampOf(item.createdAt, '')}
            onOpen={() => {
              noteHit();
              stick([item.id]);
              verbs.open(item);
            }}
            onUnread={!item.read && marks.has(item.id) ? verbs.unread : undefined}
          />
        )}
        header={rows && header}
        footer={<MoreRows of={shown} more={texts.more} fold={texts.fold} />}
      />
      <MessageSheet
        visible={preview !== null}
        preview={preview && { ...preview, stamp: stampOf(preview.createdAt, '') }}
        onClose={() => setPreview(null)}
        onContinue={() => {
          setPreview(null);
          onOpen();
          openAssistant();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ header: { gap: space.md } });
