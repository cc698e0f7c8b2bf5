/*
 * Lists the account's drafts with a search, a confirmation before removal and a save button. The
 * rows are derived from the drafts store on each render, narrowed by the query and then shown in
 * part. Opening, saving and removing go through the draft lane, which talks to the server and
 * calls back into the composer. The panel itself holds just the query and the id of the draft that
 * is about to be removed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromptOffer } from '@/kernel/creation/create-tab/prompt-lane';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { createDraftSearchLane } from '@/kernel/surfaces/search/lanes';
import { ListFind } from '@/kernel/surfaces/search/list-find';
import { matchesWords, searchNeedle } from '@/kernel/surfaces/search/match-words';
import { useSearchHit } from '@/kernel/surfaces/search/use-recent-terms';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { NoHits } from '@/kernel/ui/empty/no-hits';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { AT_FREE_SIDE } from '@/kernel/ui/layout/use-scroller';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CreateDraftRow } from './draft-row';
import { type CreateDraftItem, draftRow } from './draft-rows';
import { createDrafts } from './drafts-store';
import { useCreateDraftLane } from './use-draft-lane';

/**
 * All of these go on to the draft lane together with the list from the store.
 */
interface CreateDraftPanelProps {
  /** What stands in the composer. */
  body: string;
  /** The number of the text in the composer. It changes with each new text, not with each edit. */
  writing: number;
  /**
   * Saved with the draft, and put back by Undo after another draft has brought its own.
   */
  category: CreateCategory;
  /**
   * Gets the draft's text when one is loaded, and the earlier text on Undo.
   */
  onEdit: (text: string) => void;
  /** Asks whether the text may replace what has been written since it was chosen. */
  onAsk: (offer: PromptOffer) => void;
  /**
   * Called right before `onEdit`, both on loading and on Undo, so that text and category change
   * together.
   */
  onCategory: (category: CreateCategory) => void;
}

/**
 * A single draft needs no search field. With a query typed the field stays even below this number,
 * or the user could not change what still filters the list.
 */
const LEAST_TO_SEARCH = 2;
const STEP = 10;

/** The saved drafts. One can be put into the composer, and the composer's text can be saved as one. */
export function CreateDraftPanel(props: CreateDraftPanelProps) {
  const { draft: copy } = useTexts(CREATION_TEXTS);
  const locale = useLocale();
  const account = useSessionIdentityKey();
  // Null means not known yet, which is not the same as an empty list. Retry is offered only for
  // null with a failure: a failed reread keeps the rows that are there.
  const { value: drafts, failure } = useValue(createDrafts);
  // The lane needs the list to tell whether the loaded draft still exists. Once that is removed,
  // the next save makes a new one.
  const lane = useCreateDraftLane({ drafts, ...props });
  const [query, setQuery] = useQuery(account);
  // The id that the confirmation asks about. Null keeps the dialog closed.
  const [removing, setRemoving] = useState<string | null>(null);
  const noteHit = useSearchHit(createDraftSearchLane, query);

  // Rows are compared with the needle, while the field keeps the query as it was typed.
  const needle = searchNeedle(query);
  const rows = (drafts ?? []).map((draft) => draftRow(draft, locale));
  // Undefined when nothing is being removed, or when a reread has dropped the row meanwhile. The
  // dialog then leaves the title out.
  const leaving = rows.find(({ id }) => id === removing);
  // Filtering comes before the list is shortened, so a hit far down is found although its row was
  // not on show.
  const found = rows.filter((row) => isHit(row, needle));
  const shown = useShownRows(found, STEP, `${account} ${needle}`);
  // Follows the same id that decides in the lane between an update and a new draft, so the label
  // says what the press will do.
  const saveLabel = lane.editingId ? copy.update : copy.save;

  return (
    <AppSection flush title={copy.title} subtitle={copy.subtitle}>
      {(rows.length >= LEAST_TO_SEARCH || needle !== '') && (
        <DraftFind
          query={query}
          onQuery={setQuery}
          hasHits={(term) => (drafts ? rows.some((row) => isHit(row, term)) : null)}
        />
      )}
      {drafts === null && failure && (
        <SignedEmpty
          icon="note"
          title=""
          body={copy.retryLater}
          onRetry={() => createDrafts.load(true)}
        />
      )}
      {drafts?.length === 0 && <DraftEmptyLine text={copy.empty} />}
      {rows.length > 0 && found.length === 0 && (
        <NoDraftFound query={query} onClear={() => setQuery('')} />
      )}
      {shown.rows.map((row) => (
        <CreateDraftRow
          key={row.id}
          row={row}
          onOpen={(id) => {
            noteHit();
            lane.open(id);
          }}
          onRemove={setRemoving}
        />
      ))}
      <MoreRows of={shown} more={copy.listMore} fold={copy.listFold} />
      <View style={AT_FREE_SIDE}>
        <AppButton
          variant="ghost"
          label={lane.busy ? copy.saving : saveLabel}
          busy={lane.busy}
          onPress={lane.save}
        />
      </View>
      <AppConfirm
        visible={removing !== null}
        tone="danger"
        title={copy.removeTitle}
        body={[leaving?.title, copy.removeBody].filter(Boolean).join('\n\n')}
        confirmLabel={copy.remove}
        onConfirm={() => {
          // Closing first loses nothing: `removing` is a constant of this render and still holds
          // the id on the next line.
          setRemoving(null);
          if (removing) lane.remove(removing);
        }}
        onClose={() => setRemoving(null)}
      />
    </AppSection>
  );
}

/** What was searched for among the drafts of one account is nothing to another. */
function useQuery(account: string) {
  // The query is stored with the account it was typed under and compared while rendering. After a
  // change from ana to ben the very first render already gives '', which an effect would do one
  // render late.
  const [typed, setTyped] = useState({ account, query: '' });
  const setQuery = (query: string) => setTyped({ account, query });
  return [typed.account === account ? typed.query : '', setQuery] as const;
}

/**
 * Looks at the texts made for the row, not at the whole draft. A word beyond the cut of the
 * preview is no hit unless the title has it, but a category label or a date such as 03-05 is.
 */
function isHit({ title, body, meta }: CreateDraftItem, term: string): boolean {
  return matchesWords(term, title, body, meta);
}

interface DraftFindProps {
  query: string;
  onQuery: (query: string) => void;
  /**
   * Null while the drafts are not known, so that this is not mistaken for no hits.
   */
  hasHits: (term: string) => boolean | null;
}

function DraftFind(props: DraftFindProps) {
  const { placeholder, recentTitle, recentClear } = useTexts(CREATION_TEXTS).drafts;
  return (
    <ListFind
      {...props}
      lane={createDraftSearchLane}
      placeholder={placeholder}
      recentTitle={recentTitle}
      recentClear={recentClear}
    />
  );
}

function NoDraftFound({ query, onClear }: { query: string; onClear: () => void }) {
  const texts = useTexts(CREATION_TEXTS).drafts;
  return (
    <NoHits
      query={query}
      texts={texts}
      onClear={onClear}
      onSearchAll={(term) => {
        // Not awaited: the wider search opens without waiting for the term to be stored.
        void createDraftSearchLane.remember(term);
        openSearch(term);
      }}
    />
  );
}

function DraftEmptyLine({ text }: { text: string }) {
  const { border } = useColors();
  return (
    <View style={[styles.empty, { borderColor: border }]}>
      <AppText size="caption" tone="muted">
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { padding: space.md, borderWidth: 1, borderRadius: radius.md },
});
