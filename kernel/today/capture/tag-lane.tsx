/*
 * Shows one rail with the kinds of notes, the user's own tags and the control for adding a tag.
 * Kinds and choice come from the owner, the tags from the shared customTags record; only whether a
 * tag is being typed is kept here. A chosen tag outranks the filter, so no kind looks selected
 * beside it. Chips, pills and the entry form report their layout under the same keys from which
 * the one to bring into view is picked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useValue } from '@/kernel/signals/use-value';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { ChipRail } from '@/kernel/ui/search/chip-rail';
import { useChosenInView } from '@/kernel/ui/search/use-chosen-in-view';
import { space } from '@/kernel/ui/theme/tokens';
import { customTags, removeCustomTag } from './custom-tags';
import { AddTagButton, TagEntry } from './tag-entry';
import { TagPill } from './tag-pill';

export interface CaptureTagLaneProps<Id extends string> {
  /** The kinds of notes. */
  chips: readonly { id: Id; label: string }[];
  /**
   * Stays set while a tag is chosen; its chip just isn't shown as selected.
   */
  filter: Id;
  /** Empty for none. */
  selectedTag: string;
  onChangeFilter: (id: Id) => void;
  onChangeTag: (tag: string) => void;
}

/**
 * Key of the entry form in the rail. Tag keys start with '#', so no tag can collide with it, but a
 * kind must not use it as its id.
 */
const ENTRY = 'new tag';

/** What the note is to be filed under: a kind, or a tag of the user's own. */
export function CaptureTagLane<Id extends string>({
  chips,
  filter,
  selectedTag,
  onChangeFilter,
  onChangeTag,
}: CaptureTagLaneProps<Id>) {
  const tags = useValue(customTags);
  const [isAdding, setIsAdding] = useState(false);
  const chosen = selectedTag.trim();
  // The form comes first, then the tag, then the kind: with 'Garden' chosen this is '#Garden'
  // whatever the filter, and 'new tag' while one is being typed.
  const inView = isAdding ? ENTRY : chosen ? tagKey(chosen) : filter;
  const { rail, onRailLayout, onOptionLayout } = useChosenInView(inView);

  // The choice is cleared along with the tag, or the note would stay filed under one that has no
  // pill any more. Removing another tag leaves the choice alone.
  function remove(tag: string): void {
    if (tag === chosen) onChangeTag('');
    void removeCustomTag(tag);
  }

  return (
    <View style={styles.lane}>
      <ChipRail ref={rail} onLayout={onRailLayout}>
        {chips.map(({ id, label }) => (
          <View key={id} onLayout={(event) => onOptionLayout(id, event)}>
            <AppChip
              label={label}
              selected={chosen === '' && id === filter}
              onPress={() => {
                // Without this the old tag would still outrank the filter, and the pressed chip
                // would not look selected.
                onChangeTag('');
                onChangeFilter(id);
              }}
            />
          </View>
        ))}
        {tags?.map((tag) => (
          <View key={tagKey(tag)} onLayout={(event) => onOptionLayout(tagKey(tag), event)}>
            <TagPill
              tag={tag}
              selected={tag === chosen}
              onPress={() => onChangeTag(tag === chosen ? '' : tag)}
              onRemove={() => remove(tag)}
            />
          </View>
        ))}
        {isAdding ? (
          <View onLayout={(event) => onOptionLayout(ENTRY, event)}>
            <TagEntry onAdded={onChangeTag} onClose={() => setIsAdding(false)} />
          </View>
        ) : (
          <AddTagButton onPress={() => setIsAdding(true)} />
        )}
      </ChipRail>
    </View>
  );
}

/** The prefix tells a tag apart from a kind with the same name. */
function tagKey(tag: string): string {
  return `#${tag}`;
}

const styles = StyleSheet.create({
  // The rail reaches further down than its chips.
  lane: { marginBottom: -space.sm },
});
