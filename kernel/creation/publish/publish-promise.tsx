/*
 * Shows whether the work of a job will be published once it is finished, and lets the user turn
 * that round. The promise is read from the kept record through `useValue`, and a press writes to
 * that same record, so the row needs no state of its own and follows changes made elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  hasPublishIntent,
  promisePublishIntent,
  publishPromises,
  retirePublishIntent,
} from './publish-intents';

/** Whether a work is published by itself as soon as it is finished. */
export function PublishPromise({ jobId }: { jobId: string }) {
  const texts = useTexts(PUBLISH_TEXTS);
  const { accent, border } = useColors();
  // Null, as long as the promises aren't known, counts as not promised.
  const promised = hasPublishIntent(jobId, useValue(publishPromises));
  // A promise for a blank id would be ignored, so there is no switch for one. The check comes
  // after the hooks, which have to run on each render.
  if (jobId.trim() === '') return null;

  function turn() {
    // The write isn't awaited, so the toast comes up at once.
    void (promised ? retirePublishIntent(jobId) : promisePublishIntent(jobId));
    // `promised` is still the value from before the press, so the text for "off" belongs to true
    // here.
    const told = promised ? texts.autoPromiseOff : texts.autoPromise;
    showToast(told, { about: `promise:${jobId}` });
  }

  // The button names what a press will do, while the sentence beside it tells what holds now. The
  // two therefore go opposite ways.
  const label = promised ? texts.autoSwitchManual : texts.autoSwitchAuto;
  return (
    <View style={[styles.row, { borderColor: promised ? colorAlpha(accent, 0.28) : border }]}>
      <AppText size="caption" tone="muted" style={styles.words}>
        {promised ? texts.autoPromise : texts.autoPromiseOff}
      </AppText>
      <Touchable label={label} onPress={turn} style={styles.switch}>
        <AppText size="caption" tone="accent" selectable={false} style={styles.bold}>
          {label}
        </AppText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 44,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0 },
  switch: { flexShrink: 1 },
  bold: { fontWeight: '700' },
});
