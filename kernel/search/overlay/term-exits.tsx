/*
 * Offers two buttons that carry the term out of the search, one to the app market and one to the
 * creation history. Both keep the same order: onGo, then closing the overlay, then opening the
 * target.
 */
import { StyleSheet, View } from 'react-native';
import { deliverCreateHistoryTerm } from '@/kernel/creation/history/search-word';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { keepSearchTerm } from '@/kernel/nav/search-term';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { openAppMarketSearch } from '@/kernel/surfaces/links/market-links';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { space } from '@/kernel/ui/theme/tokens';

interface SearchTermExitsProps {
  term: string;
  onGo: () => void;
}

/** Takes the term to the two places that search more closely. */
export function SearchTermExits({ term: text, onGo }: SearchTermExitsProps) {
  const { exitsTitle, exitsWorks } = useTexts(SEARCH_TEXTS);
  const { title: market } = useTexts(MARKET_TEXTS);
  // With null there is nothing to hand over, so the whole section is left out. The market gets
  // this result, while the works search is handed the text as it came.
  const term = keepSearchTerm(text);
  if (term === null) return null;

  // onGo runs while the search is still open, so the caller can act on its term before closing
  // begins.
  function leaveFor(open: () => void) {
    onGo();
    closeThenOpen(closeOverlay, open);
  }

  // The term is delivered before the studio opens, so that it is waiting when the history appears.
  function searchWorks() {
    deliverCreateHistoryTerm(text);
    openCreateStudioHome('history');
  }

  return (
    <AppSection flush title={exitsTitle}>
      <View style={styles.row}>
        <View style={styles.cell}>
          <AppButton
            variant="ghost"
            feedback="light"
            label={market}
            onPress={() => leaveFor(() => openAppMarketSearch(term))}
          />
        </View>
        <View style={styles.cell}>
          <AppButton
            variant="ghost"
            feedback="light"
            label={exitsWorks}
            onPress={() => leaveFor(searchWorks)}
          />
        </View>
      </View>
    </AppSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.sm },
  cell: { flex: 1, minWidth: 0 },
});
