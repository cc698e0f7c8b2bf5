/*
 * Puts the search views together around shared state, so that one can be seen acting on another. A
 * recent term or a suggestion that is picked lands in the search field through the same setter
 * that typing uses. Both filter rails read and write one kind, so they move together, and the line
 * at the end spells out the chosen id.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppSearchField } from '@/kernel/ui/search/app-search-field';
import { AppSuggest } from '@/kernel/ui/search/app-suggest';
import { RecentSearchChips } from '@/kernel/ui/search/recent-search-chips';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

const TERMS = ['sunset', 'a very long search that nobody would type twice', 'موسيقى', 'Lo-fi'];
const IDEAS = ['Budget miniapp', 'Workout plan', '记账小程序', 'Recipe box', 'Trip planner'];
const KINDS = [
  { id: 'all', label: 'All' },
  { id: 'image', label: 'Bilder' },
  { id: 'music', label: 'Musikaufnahmen' },
  { id: 'video', label: 'فيديو' },
  { id: 'text', label: 'Texts' },
  { id: 'app', label: 'Apps' },
];

/**
 * Stands in for the voice button and for the second field, whose value therefore stays "filled"
 * whatever is typed.
 */
const nothing = () => {};

export function SearchGallery() {
  const [word, setWord] = useState('');
  const [terms, setTerms] = useState(TERMS);
  const [kind, setKind] = useState('all');
  // Remembers whether the last undo was refused. It is a ref because it has to outlive renders but
  // shows nowhere, so changing it needs no render.
  const missed = useRef(false);

  async function clear() {
    setTerms([]);
    return { terms: [], landing: 'kept' };
  }
  /** The first undo fails, the next one works. */
  async function restore(cleared: string[]) {
    // Flips on each call: the first makes it true and is refused, the second makes it false and
    // brings the terms back, the third is refused again. Clearing does not reset it.
    missed.current = !missed.current;
    // An answer without terms is the refusal; the list on screen stays empty.
    if (missed.current) return {};
    setTerms(cleared);
    return { terms: cleared };
  }

  return (
    <View style={styles.column}>
      <AppSearchField
        value={word}
        onChangeText={setWord}
        placeholder="Search works and people"
        voiceLabel="Speak"
        onVoice={nothing}
      />
      <AppSearchField value="filled" onChangeText={nothing} label="Filled search" />
      <RecentSearchChips
        title="Recent"
        terms={terms}
        clearLabel="Clear all"
        onPick={setWord}
        onClear={clear}
        onRestore={restore}
      />
      <AppSuggest items={IDEAS} onPress={setWord} />
      <AppFilterRail label="Kind" options={KINDS} value={kind} onChange={setKind} />
      <AppFilterRail label="Kind, wide" options={KINDS} value={kind} onChange={setKind} bleed />
      <AppText tone="muted">{`Chosen: ${kind}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.lg },
});
