/*
 * Draws the switch that decides whether finished works are published by themselves. It keeps no
 * state of its own: the choice is read from a shared signal, a press writes the opposite, and the
 * row changes when that signal does. Tick, text and hint all follow from the same flag, so they
 * cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import {
  autoPublishChoice,
  readAutoPublish,
  writeAutoPublish,
} from '@/kernel/creation/publish/publish-intents';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/** Whether finished works are published by themselves. */
export function CreatePublishRow({ accent }: { accent: string }) {
  const { publish } = useTexts(CREATION_TEXTS).create;
  const { autoOn, autoOff } = useTexts(PUBLISH_TEXTS);
  const { textMuted } = useColors();
  // The raw choice goes through readAutoPublish, which makes on or off of it; useValue is what
  // draws the row again when the choice changes.
  const isOn = readAutoPublish(useValue(autoPublishChoice));
  // The light theme's ink is taken in both themes, because the tick upon it is white in both.
  const fill = tagInk(accent, false);
  return (
    <Touchable
      role="switch"
      label={publish}
      hint={isOn ? autoOn : autoOff}
      selected={isOn}
      repeats
      onPress={() => void writeAutoPublish(!isOn)}
      style={styles.row}
    >
      <View
        style={[
          styles.box,
          { borderColor: textMuted },
          isOn && { borderColor: fill, backgroundColor: fill },
        ]}
      >
        {isOn && <AppIcon name="check" size={11} color="#fff" />}
      </View>
      <View style={styles.texts}>
        <AppText selectable={false} style={styles.label}>
          {publish}
        </AppText>
        <AppText size="caption" tone="muted" selectable={false}>
          {isOn ? autoOn : autoOff}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The box has a fixed size, so the texts stay in place when the tick comes and goes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 6,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  label: { fontWeight: '600' },
});
