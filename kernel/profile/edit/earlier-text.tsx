/*
 * Offers a link under a form field for text that was typed earlier. If that text is waiting beside
 * newer content, it is shown with a link to take it. If the field already resumed it, the link
 * drops it instead and a toast confirms this. With neither, nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { showToast } from '@/kernel/ui/toast/show-toast';
import type { TypedField } from './use-profile-edit';

interface EarlierTextProps {
  field: TypedField;
  dropLabel: string;
  droppedText: string;
}

/** Under a field: the way back from what was typed last time, or to it where something newer stands there by now. */
export function EarlierText({ field, dropLabel, droppedText }: EarlierTextProps) {
  const { typedEarlier, takeTyped } = useTexts(PROFILE_EDIT_TEXTS);
  const { earlier, isResumed } = field;

  function drop() {
    field.drop();
    showToast(droppedText, { type: 'success' });
  }

  // Waiting text comes first: while there is some, the link for dropping is not offered, even if
  // the field is also resumed.
  if (earlier) {
    return (
      <>
        <AppText size="caption" tone="muted">
          {typedEarlier(earlier)}
        </AppText>
        <Link label={takeTyped} onPress={field.takeEarlier} />
      </>
    );
  }
  return isResumed && <Link label={dropLabel} onPress={drop} />;
}

/**
 * The label is both the visible text and the name of the button, so the two can't drift apart.
 */
function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable label={label} onPress={onPress} style={styles.link}>
      <AppText tone="accent" style={styles.text}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  text: { fontSize: 13, fontWeight: '700', userSelect: 'none' },
});
