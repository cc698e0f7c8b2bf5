/*
 * Shows toasts in two ways. The cards at the top are drawn straight from fixed items and stay in
 * the page, while the buttons below call showToast and so go through the real path. A last button
 * hands a sample work to the share bridge.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { nativeShareOrCopy } from '@/kernel/ui/share/share-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { ToastCard } from '@/kernel/ui/toast/toast-card';
import type { ToastItem } from '@/kernel/ui/toast/toast-queue';

const nothing = () => {};
/**
 * One action for both the fixed card and the live toast. Pressing it brings nothing back.
 */
const undo = { label: 'Undo', onPress: nothing };

/**
 * Covers the four types, a toast without an icon, two with an action, and texts that are long or
 * Arabic. These are finished items, so each carries the id and duration itself; the calls to
 * showToast below pass neither. The ids are the React keys and must differ.
 */
const TOASTS: ToastItem[] = [
  { id: 1, type: 'success', icon: 'check', message: 'Saved', durationMs: 0 },
  { id: 2, type: 'error', icon: 'close', message: 'That didn’t work', durationMs: 0 },
  { id: 3, type: 'warning', icon: 'bulb', message: 'Almost out of credits', durationMs: 0 },
  { id: 4, type: 'info', icon: null, message: 'Without an icon', durationMs: 0 },
  { id: 5, type: 'info', icon: 'trash', message: 'Note deleted', durationMs: 0, action: undo },
  {
    id: 6,
    type: 'error',
    icon: 'close',
    message: 'Die Benachrichtigungseinstellungen konnten nicht gespeichert werden',
    durationMs: 0,
    action: { label: 'Wiederholen', onPress: nothing },
  },
  { id: 7, type: 'success', icon: 'check', message: 'تم حفظ الملاحظة', durationMs: 0 },
];

/**
 * The list is constant and onLeave does nothing, so a card that asks to leave is not taken out.
 */
export function ToastGallery() {
  return (
    <View style={styles.column}>
      {TOASTS.map((item) => (
        <View key={item.id} style={styles.toast}>
          <ToastCard item={item} onLeave={nothing} />
        </View>
      ))}
      <AppButton label="Show a toast" onPress={() => showToast('Saved', { type: 'success' })} />
      <AppButton
        label="Show one with an action"
        variant="ghost"
        onPress={() => showToast('Note deleted', { icon: 'trash', action: undo })}
      />
      <AppButton
        label="Share a work"
        variant="ghost"
        onPress={() =>
          void nativeShareOrCopy({
            title: 'Waves',
            content: 'A song of the sea',
            url: 'https://works.test/1',
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.xl },
  toast: { alignSelf: 'center', maxWidth: 340 },
});
