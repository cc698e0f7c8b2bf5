/*
 * Draws the row above the composer's field: voice, media and tray buttons first, then the model
 * name and the connection mark at the far end. Each group of buttons appears only when its handler
 * is given, and the model name only when the feature for models is on. Presses go straight to the
 * handlers; nothing is held back here while busy.
 */
import { View } from 'react-native';
import { AppPulseDot } from '@/kernel/assistant/embed/ui/pulse-dot';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/**
 * Each kind also serves as the icon's name and as the key of its label, so a new one needs both an
 * icon and a label.
 */
export type DockMedia = 'photo' | 'clip' | 'camera';

interface AssistantDockToolsProps {
  /**
   * Changes only the voice button's label, from the microphone to stop; the caller's handler has
   * to act to match.
   */
  busy: boolean;
  connected: boolean;
  /**
   * Cut to one line, and ignored when the models feature is off.
   */
  modelName: string;
  /** A tool stands there only when something is behind it. */
  onOpenTray?: () => void;
  onPick?: (kind: DockMedia) => void;
  onVoice?: () => void;
}

/** What a message can be made of besides typed words. */
export function KitDockTools({
  busy,
  connected,
  modelName,
  onOpenTray,
  onPick,
  onVoice,
}: AssistantDockToolsProps) {
  const { assistant } = useAssistantCopy();
  const { models } = useAssistantFeatures();
  const theme = useAssistantTheme();
  const { colors } = theme;
  const styles = stylesOf(theme);
  // The order of the keys is the order of the buttons: photo, clip, camera. The Record type makes
  // the compiler ask for a label for each kind.
  const media: Record<DockMedia, string> = {
    photo: assistant.galleryLabel,
    clip: assistant.clipLabel,
    camera: assistant.cameraLabel,
  };
  // With nothing to show the whole row goes, its bottom border and padding included. Being
  // connected is enough to keep it, even without a single button.
  if (!onVoice && !onPick && !onOpenTray && !models && !connected) return null;
  // The agent button and the slash button both open the same tray.
  return (
    <View style={styles.row}>
      {onVoice && (
        <>
          <Touchable
            label={busy ? assistant.stop : assistant.mic}
            feedback="none"
            repeats
            onPress={onVoice}
            style={styles.mic}
          >
            <KitIcon name="mic" size={16} color={colors.text} />
          </Touchable>
          <View style={styles.rule} />
        </>
      )}
      {onPick &&
        (Object.keys(media) as DockMedia[]).map((kind) => (
          <Touchable
            key={kind}
            label={media[kind]}
            feedback="none"
            onPress={() => onPick(kind)}
            style={styles.tool}
          >
            <KitIcon name={kind} size={20} color={colors.accent} />
          </Touchable>
        ))}
      {onOpenTray && (
        <>
          <Touchable
            label={assistant.agent}
            feedback="none"
            onPress={onOpenTray}
            style={styles.tool}
          >
            <KitIcon name="robot" size={20} color={colors.accent} />
          </Touchable>
          <Touchable
            label={assistant.slash}
            feedback="none"
            onPress={onOpenTray}
            style={styles.tool}
          >
            <KitText tone="muted" size="heading" style={styles.slash}>
              /
            </KitText>
          </Touchable>
        </>
      )}
      <View style={styles.status}>
        {models && (
          <KitText size="caption" tone="muted" numberOfLines={1} style={styles.bold}>
            {modelName}
          </KitText>
        )}
        {connected && (
          <View style={styles.connected}>
            <AppPulseDot color={colors.success} />
            <KitText size="caption" style={styles.bold}>
              {assistant.connected}
            </KitText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The status takes the width that the buttons leave, and its minWidth of 0 lets a long model name
 * shrink and be cut instead of pushing them out.
 */
const stylesOf = assistantStyles(({ colors, space }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingBottom: space.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  mic: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 18,
    backgroundColor: colorAlpha(colors.accent, 0.1),
  },
  rule: { width: 1, height: 20, backgroundColor: colors.border },
  tool: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  slash: { fontWeight: '900' },
  status: { flex: 1, minWidth: 0, alignItems: 'flex-end', gap: 2 },
  connected: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  bold: { fontWeight: '700' },
}));
