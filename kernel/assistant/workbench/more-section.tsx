import { StyleSheet, View } from 'react-native';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/modules/assistant/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import {
  useFabVisible,
  useHapticEnabled,
  useSetFabVisible,
  useSetHapticEnabled,
} from '@/kernel/prefs/pref-hooks';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppSwitch } from '@/kernel/ui/controls/app-switch';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** How the assistant is reached and felt, and what to know about it. */
export function AssistantMoreSection() {
  const texts = useTexts(ASSISTANT_TEXTS).moreSection;
  const offersButton = useModuleOn('assistant.fab');
  const showsButton = useFabVisible();
  const setShowsButton = useSetFabVisible();
  const isHaptic = useHapticEnabled();
  const setHaptic = useSetHapticEnabled();
  const look = cardLook(useColors(), useIsDark());
  return (
    <AppScroll contentContainerStyle={styles.groups}>
      <View style={styles.group}>
        <AppSectionHead title={texts.prefsTitle} />
        {offersButton && (
          <AssistantMorePrefRow
            label={texts.fabLabel}
            hint={texts.fabHint}
            value={showsButton}
            onChange={setShowsButton}
          />
        )}
        <AssistantMorePrefRow
          label={texts.hapticLabel}
          hint={texts.hapticHint}
          value={isHaptic}
          onChange={setHaptic}
        />
      </View>
      <View style={styles.group}>
        <AppSectionHead title={texts.aboutTitle} />
        <View style={[styles.about, look]}>
          {texts.aboutBody.map((paragraph) => (
            <AppText key={paragraph} size="caption" tone="muted">
              {paragraph}
            </AppText>
          ))}
        </View>
      </View>
    </AppScroll>
  );
}

interface AssistantMorePrefRowProps {
  label: string;
  hint: string;
  value: boolean;
  onChange: (next: boolean) => void;
}

/** The whole row is the switch. */
function AssistantMorePrefRow({ label, hint, value, onChange }: AssistantMorePrefRowProps) {
  const look = cardLook(useColors(), useIsDark());
  return (
    <Touchable
      role="switch"
      label={`${label}, ${hint}`}
      selected={value}
      feedback="selection"
      repeats
      hitSlop={0}
      onPress={() => onChange(!value)}
      style={[styles.row, look]}
    >
      <View style={styles.words}>
        <AppText style={styles.bold}>{label}</AppText>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {hint}
        </AppText>
      </View>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.mark}>
        <AppSwitch decorative value={value} onValueChange={onChange} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  groups: { gap: space.lg },
  group: { gap: space.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  bold: { fontWeight: '700' },
  mark: { pointerEvents: 'none' },
  about: { gap: space.sm, padding: space.md, borderRadius: radius.md },
});
