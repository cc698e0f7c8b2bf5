/*
 * Lays out the row of tools above the text field: voice, the media pickers, the ways into the tray
 * and the refine switch. It keeps no state and decides nothing about a press; each one goes to the
 * parent's callbacks, also while a reply runs. The layout depends on the window's width alone.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RefineSwitch } from '@/kernel/assistant/prompts/refine-switch';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppToolIcon } from '@/kernel/ui/controls/app-tool-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import type { DockMediaKind } from './pick-media';
import { AppSolidOrb } from './solid-orb';

interface AssistantDockToolsProps {
  busy: boolean;
  onVoice: () => void;
  onPick: (kind: DockMediaKind) => void;
  /**
   * Called by both the robot and the slash button, without telling which one was pressed.
   */
  onOpenTray: () => void;
}

/** What can be done besides typing. No tool is ever off: the dock says what a press does while a reply runs. */
export function AssistantDockTools({ busy, onVoice, onPick, onOpenTray }: AssistantDockToolsProps) {
  const { common } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const home = useTexts(HOME_TEXTS);
  const { accent, border, text } = useColors();
  // On a narrow phone the tools stand closer together, so that the label of the last one fits.
  const isTight = useWindowDimensions().width < 400;
  // A window 399 wide gets icons of 28, the smaller gap and no divider; at 400 it gets 30, the
  // wider gap and the divider. The hook renders again when the window changes, so turning the
  // phone can switch between the two.
  const size = isTight ? 28 : 30;
  // While busy, only the spoken label of the microphone changes to "stop"; the press still goes to
  // `onVoice`, so its handler has to do the stopping. The slash is plain text hidden from screen
  // readers, because the button around it already has a label.
  return (
    <View style={[styles.row, isTight && styles.tight, { borderColor: border }]}>
      <AppSolidOrb
        accessibilityLabel={busy ? common.stop : assistant.mic}
        tone="danger"
        glow
        icon="mic"
        iconSize={16}
        iconColor={text}
        hitSlop={6}
        onPress={onVoice}
      />
      {!isTight && <View aria-hidden style={[styles.divider, { backgroundColor: border }]} />}
      <AppToolIcon
        size={size}
        name="photo"
        color="#22D3EE"
        accessibilityLabel={home.gallery}
        onPress={() => onPick('photo')}
      />
      <AppToolIcon
        size={size}
        name="clip"
        color="#FBBF24"
        accessibilityLabel={home.attach}
        onPress={() => onPick('clip')}
      />
      <AppToolIcon
        size={size}
        name="camera"
        color="#34D399"
        accessibilityLabel={home.engineCamera}
        onPress={() => onPick('camera')}
      />
      <AppToolIcon
        size={size}
        name="robot"
        color={accent}
        accessibilityLabel={assistant.agent}
        onPress={onOpenTray}
      />
      <AppToolIcon size={size} accessibilityLabel={assistant.slash} onPress={onOpenTray}>
        <AppText tone="muted" aria-hidden style={styles.slash}>
          /
        </AppText>
      </AppToolIcon>
      <View style={styles.refine}>
        <RefineSwitch />
      </View>
    </View>
  );
}

/**
 * `refine` takes the width the tools leave over and holds the switch at the far end. Its
 * `minWidth` of 0 lets it shrink below its content instead of pushing the tools out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingBottom: space.xs,
    borderBottomWidth: 1,
  },
  tight: { gap: space.xs },
  divider: { width: 1, height: 20 },
  slash: { fontSize: 13, fontWeight: '800' },
  refine: { flex: 1, minWidth: 0, alignItems: 'flex-end' },
});
