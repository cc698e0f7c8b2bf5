/*
 * Shows the assistant's tile, title and subtitle, with buttons for the model, the history and
 * closing. The header keeps only whether the model menu is open; the model's name and index come
 * from the host, and choices go back to it through callbacks. With more than one model the shuffle
 * button toggles the menu, and otherwise it steps to the next choice through the host, as the name
 * beside the title does in both cases.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useChatModels } from '@/kernel/assistant/kit/providers/chat-models';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitCloseButton } from '@/kernel/assistant/kit/ui/close-button';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { Heading } from '@/kernel/ui/layout/heading';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { HeaderButton } from './header-button';
import { ModelMenu } from './model-menu';

interface AssistantHeaderProps {
  connected?: boolean;
  /**
   * Shown as given. After a cycle or a choice it changes only when the host passes a new name.
   */
  modelName: string;
  /**
   * Handed to the menu as the current model, the first one if left out.
   */
  modelIndex?: number;
  onCycleModel: () => void;
  /**
   * Gets the index that the menu reports. It is optional: without it, a choice merely closes the
   * menu.
   */
  onSelectModel?: (index: number) => void;
  /** Without it there is no history button. */
  onOpenHistory?: () => void;
  /**
   * Marks the history button as selected and open. The header does not track this itself, so the
   * host has to update it after `onOpenHistory`.
   */
  historyOpen?: boolean;
  /** Without it there is no close button. */
  onClose?: () => void;
}

/** Who one talks to, and what stands beside the conversation. The host holds the model. */
export function KitHeader({
  connected = false,
  modelName,
  modelIndex = 0,
  onCycleModel,
  onSelectModel,
  onOpenHistory,
  historyOpen = false,
  onClose,
}: AssistantHeaderProps) {
  const { assistant, common } = useAssistantCopy();
  // Switches off the name beside the title, the shuffle button and the menu together.
  const { models: offersModels } = useAssistantFeatures();
  // With one model or none there is nothing to pick from. The shuffle button then cycles, takes
  // the cycling label and gets no expanded state.
  const hasMenu = useChatModels().length > 1;
  const [isOpen, setIsOpen] = useState(false);
  const styles = stylesOf(useAssistantTheme());
  // `isOpen` alone is not enough: the feature may be turned off or the list may shrink to one
  // model while the menu is open. Deriving the value hides the menu at once, with no effect needed
  // to reset the state.
  const showsMenu = offersModels && hasMenu && isOpen;

  function cycle() {
    // The name beside the title can be pressed while the menu is open, so cycling closes the menu
    // as well.
    setIsOpen(false);
    onCycleModel();
  }

  return (
    <View style={styles.header}>
      <AssistantTile connected={connected} />
      <View style={styles.identity}>
        <View style={styles.titleRow}>
          <Heading>
            <KitText size="heading" style={styles.title}>
              {assistant.title}
            </KitText>
          </Heading>
          {offersModels && (
            <Touchable
              label={assistant.modelCycle}
              worded
              feedback="none"
              onPress={cycle}
              repeats
              style={styles.model}
            >
              <KitText size="caption" tone="accent" numberOfLines={1} style={styles.bold}>
                {modelName}
              </KitText>
            </Touchable>
          )}
        </View>
        <KitText size="caption" tone="muted" style={styles.subtitle}>
          {assistant.subtitle}
        </KitText>
      </View>
      {onOpenHistory && (
        <HeaderButton
          icon="clock"
          iconSize={14}
          label={assistant.historyA11y}
          selected={historyOpen}
          isOpen={historyOpen}
          onPress={onOpenHistory}
        />
      )}
      {offersModels && (
        <HeaderButton
          icon="shuffle"
          iconSize={12}
          label={hasMenu ? assistant.modelMenu : assistant.modelCycle}
          expanded={hasMenu ? isOpen : undefined}
          isOpen={showsMenu}
          onPress={hasMenu ? () => setIsOpen(!isOpen) : cycle}
        >
          <KitText size="caption">{assistant.modelCycle}</KitText>
        </HeaderButton>
      )}
      {onClose && <KitCloseButton label={common.cancel} onPress={onClose} />}
      {showsMenu && (
        <ModelMenu
          modelIndex={modelIndex}
          onSelect={(index) => {
            // The host hears of the choice first, then the menu closes. React batches updates made
            // in one press, so both normally show in the same render.
            onSelectModel?.(index);
            setIsOpen(false);
          }}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

/**
 * The robot mark with a sign on its corner: a dot when connected, a spark otherwise. Only the dot
 * has a label for screen readers; the spark is a plain `KitIcon`, which says nothing, so a missing
 * connection is not announced.
 */
function AssistantTile({ connected }: { connected: boolean }) {
  const { assistant } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  return (
    <View style={styles.tile}>
      <KitIcon name="robot" size={16} color={theme.colors.text} />
      {connected ? (
        <View
          accessible
          accessibilityLabel={assistant.connected}
          {...ariaWebOnly({ role: 'img' })}
          style={[styles.corner, styles.online]}
        />
      ) : (
        <View style={styles.corner}>
          <KitIcon name="spark" size={10} color={theme.colors.accent} />
        </View>
      )}
    </View>
  );
}

/**
 * Some sizes depend on each other. The line heights of title and subtitle, 21 + 15, add up to the
 * tile's 36, so change them together. The corner sign hangs 3 over the tile's edge and is placed
 * by `end`, which puts it on the left in right-to-left layouts. `minWidth: 0` lets the identity
 * column shrink, so a long title or model name does not push the buttons out.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  // The menu reaches over the views that follow.
  header: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.accent, 0.22),
  },
  corner: { position: 'absolute', top: -3, end: -3 },
  online: {
    width: 9,
    height: 9,
    borderWidth: 1.5,
    borderColor: colors.surface,
    borderRadius: radius.pill,
    backgroundColor: colors.success,
  },
  identity: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
  // Together as high as the mark beside them.
  title: { lineHeight: 21 },
  subtitle: { lineHeight: 15 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs },
  model: {
    flexShrink: 1,
    maxWidth: '100%',
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.35),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.18),
  },
  bold: { fontWeight: '700' },
}));
