/*
 * Offers the button that starts a new tag and the small form in which the tag is typed; the tag
 * lane shows one or the other. The form keeps the draft to itself until the keyboard's submit key
 * or the check button saves it. The owner then gets the tag as it was kept, and is told to close
 * the form. The cancel button goes straight to onClose and saves nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CUSTOM_TAG_MAX, saveCustomTag } from './custom-tags';

/**
 * Only reports the press; putting the form in its place is up to the owner.
 */
export function AddTagButton({ onPress }: { onPress: () => void }) {
  const { today } = useTexts(TODAY_TEXTS);
  const colors = useColors();
  const ink = accentInk(colors, useIsDark());
  return (
    <Touchable
      label={today.addTag}
      onPress={onPress}
      style={[styles.add, { borderColor: colors.textMuted }]}
    >
      <AppIcon name="plus" size={11} color={ink} />
      <AppText size="caption" selectable={false} style={[styles.words, { color: ink }]}>
        {today.addTag}
      </AppText>
    </Touchable>
  );
}

interface TagEntryProps {
  /** The new tag, once it is kept. */
  onAdded: (tag: string) => void;
  /**
   * Called after cancelling, after a tag was added and after one that came to nothing, so it
   * doesn't tell whether there is a new tag.
   */
  onClose: () => void;
}

/** Where a new tag is written. */
export function TagEntry({ onAdded, onClose }: TagEntryProps) {
  const { common } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  // The text as typed, spaces included. The field stops at the same 12 characters to which
  // saveCustomTag cuts, so a typed tag isn't shortened on saving.
  const [draft, setDraft] = useState('');

  // Passes on the kept tag, not the draft: ' Garden ' arrives as 'Garden'. A blank draft, or an
  // account that changed in the meantime, gives null; then nothing is chosen, yet the form closes
  // all the same.
  async function confirm(): Promise<void> {
    const tag = await saveCustomTag(draft);
    if (tag) onAdded(tag);
    onClose();
  }

  return (
    <View style={styles.entry}>
      <AppInput
        autoFocus
        label={today.tagPlaceholder}
        placeholder={today.tagPlaceholder}
        value={draft}
        maxLength={CUSTOM_TAG_MAX}
        onChangeText={setDraft}
        onSubmitEditing={() => void confirm()}
        style={styles.field}
      />
      <AppIconButton
        name="check"
        accessibilityLabel={common.confirm}
        onPress={() => void confirm()}
      />
      <AppIconButton name="close" accessibilityLabel={common.cancel} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.pill,
  },
  words: { fontWeight: '600', userSelect: 'none' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  field: { width: 150, height: 34, minHeight: 34, paddingHorizontal: space.md },
});
