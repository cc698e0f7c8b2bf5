/*
 * Draws a floating button over the running app that unfolds a card of three ready questions.
 * Choosing one folds the card, sets the refine state, fills the app's name and id into the prompt,
 * and sends it to the assistant at once. Ownership changes both the look of the button and whether
 * refining can be switched on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setAppRefineOpen } from '@/kernel/apps/app-refine';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface RunAssistantFabProps {
  /**
   * Without an id the prompt says `current` in its place.
   */
  appId?: string;
  /** Whoever owns the app may have the assistant improve it. */
  isOwner: boolean;
  title?: string;
}

/** Brings the assistant to the running app, with a question ready to be asked. */
export function RunAssistantFab({ appId, isOwner, title }: RunAssistantFabProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).fab;
  const colors = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // `||` and not `??`, because a title of spaces trims to an empty string and must also fall back
  // to the general wording. The same name heads the card and goes into the prompt.
  const appName = title?.trim() || texts.currentApp;

  // Only the third question passes `refine`. The other two leave it false, which also switches off
  // a refine state left over from before.
  function ask(prompt: string, refine = false) {
    setIsOpen(false);
    // Both must hold: the improve question is shown to visitors too, and for them it is sent as an
    // ordinary question. The state is set before the assistant opens, so that it is already right
    // when the assistant appears.
    setAppRefineOpen(refine && isOwner);
    // By functions, or a "$" in the name would be taken for a sign.
    const text = interpolate(prompt, { title: appName, id: appId || 'current' });
    // With `send` the prompt is sent off without a further tap by the user.
    openAssistant(text, { send: true });
  }

  return (
    <View style={styles.layer}>
      {isOpen && (
        <AppCard style={[styles.bubble, { backgroundColor: colors.surface }]}>
          <View style={styles.head}>
            <AppText size="caption" tone="accent" style={styles.bold}>
              {`✦ ${texts.copilotTitle}`}
            </AppText>
            <AppText size="caption" tone="muted" numberOfLines={1} style={styles.name}>
              {appName}
            </AppText>
          </View>
          <Question sign="💡" label={texts.optGuide} onPress={() => ask(texts.promptGuide)} />
          <Question sign="📊" label={texts.optAnalyze} onPress={() => ask(texts.promptAnalyze)} />
          <Question
            sign="🚀"
            label={texts.optRefine}
            onPress={() => ask(texts.promptRefine, true)}
          />
        </AppCard>
      )}
      <Touchable
        label={isOwner ? texts.refineApp : texts.openAssistant}
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[
          styles.button,
          isOwner && styles.wide,
          { backgroundColor: colors.bg, borderColor: colors.accent },
        ]}
        pressedStyle={styles.pressed}
      >
        <View style={[styles.icon, { backgroundColor: colorAlpha(colors.accent, 0.2) }]}>
          <AppText size="caption" tone="accent" selectable={false}>
            ✦
          </AppText>
        </View>
        {isOwner && (
          <>
            <AppText size="caption" tone="accent" selectable={false} style={styles.bold}>
              {texts.refineApp}
            </AppText>
            <View style={styles.dot} />
          </>
        )}
      </Touchable>
    </View>
  );
}

/**
 * One row of the card. The sign is only drawn; the label given to `Touchable` leaves it out, so a
 * button is found by its words alone, as the tests do.
 */
function Question({ sign, label, onPress }: { sign: string; label: string; onPress: () => void }) {
  return (
    <Touchable label={label} feedback="success" onPress={onPress} style={styles.question}>
      <AppText selectable={false}>{`${sign} ${label}`}</AppText>
    </Touchable>
  );
}

/**
 * The layer lies over the page and grows to the width of the card when that is open. `box-none`
 * lets touches on its empty parts, such as the space beside the button, go through to the page,
 * while the button and the card still take theirs. `end` follows the writing direction, so the
 * button changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    bottom: 32,
    end: 18,
    zIndex: 10,
    alignItems: 'flex-end',
    gap: 10,
    pointerEvents: 'box-none',
  },
  bubble: { width: 250, padding: space.md },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
    paddingBottom: space.xs,
  },
  name: { flexShrink: 1, maxWidth: 130 },
  question: { minHeight: 44, justifyContent: 'center' },
  button: {
    minWidth: 40,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  wide: { paddingHorizontal: space.sm },
  icon: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  dot: { width: 6, height: 6, borderRadius: radius.pill, backgroundColor: '#4ADE80' },
  bold: { fontWeight: '700' },
  pressed: { opacity: 0.75, transform: [{ scale: 0.96 }] },
});
