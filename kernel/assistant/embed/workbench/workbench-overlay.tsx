/*
 * Draws the assistant as a sheet that rises from the bottom of the screen over a backdrop.
 * `KitOverlay` parts its props in two: those of the sheet go down through `Layer` to `Sheet`, and
 * the rest go to the host's providers. The providers enclose the portal and not the other way
 * round, since `Layer` needs the copy for the portal's label. The backdrop and the portal both ask
 * to close through `onClose`, and the host answers by changing `visible`.
 */
import { View } from 'react-native';
import {
  type AssistantHostInputs,
  AssistantHostProviders,
} from '@/kernel/assistant/embed/providers/host-providers';
import { Backdrop } from '@/kernel/assistant/embed/ui/backdrop';
import { type AssistantInsets, edgeInset } from '@/kernel/assistant/embed/ui/edge-inset';
import { AppPortal } from '@/kernel/assistant/embed/ui/portal';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { type AssistantWorkbenchProps, KitWorkbench } from './assistant-workbench';

/**
 * The four left out cannot be set by a host of the overlay.
 */
interface SheetProps
  extends Omit<AssistantWorkbenchProps, 'features' | 'onPickMedia' | 'pendingText' | 'preset'> {
  insets?: AssistantInsets;
  onClose: () => void;
}

export interface AssistantOverlayProps extends SheetProps, AssistantHostInputs {
  /** The overlay never closes itself. */
  visible: boolean;
}

/** The assistant in a sheet over the screen, for a host that brings whoever answers. */
export function KitOverlay({
  visible,
  onClose,
  insets,
  seed,
  autoSend,
  connected,
  principleItems,
  context,
  onSend,
  railItems,
  destination,
  defaultDestination,
  onDestinationChange,
  renderTool,
  onSubmitFeedback,
  onOpenVoice,
  ...host
}: AssistantOverlayProps) {
  // A prop added to the sheet must be taken out above and listed here. Otherwise it ends up in
  // `host` and goes to the providers, not to the workbench.
  const sheet: SheetProps = {
    onClose,
    insets,
    seed,
    autoSend,
    connected,
    principleItems,
    context,
    onSend,
    railItems,
    destination,
    defaultDestination,
    onDestinationChange,
    renderTool,
    onSubmitFeedback,
    onOpenVoice,
  };
  // The providers stay mounted while `visible` is false; the flag goes no further than the portal.
  return (
    <AssistantHostProviders {...host}>
      <Layer visible={visible} {...sheet} />
    </AssistantHostProviders>
  );
}

export const AssistantSheet = KitOverlay;

/**
 * A component of its own, so that its hooks run below the providers that `KitOverlay` draws.
 */
function Layer({ visible, ...sheet }: SheetProps & { visible: boolean }) {
  const { assistant } = useAssistantCopy();
  return (
    <AppPortal visible={visible} label={assistant.title} onRequestClose={sheet.onClose}>
      <Sheet {...sheet} />
    </AppPortal>
  );
}

function Sheet({ insets = {}, ...workbench }: SheetProps) {
  const { common } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const { lg } = theme.space;
  // The keyboard's height is added to the bottom padding. As the sheet's height is fixed, this
  // takes room from the workbench and leaves the top edge where it is.
  const room = {
    paddingBottom: edgeInset(lg, insets.bottom) + useKeyboardInset(),
    paddingLeft: edgeInset(lg, insets.left),
    paddingRight: edgeInset(lg, insets.right),
  };
  return (
    <View style={styles.layer}>
      <Backdrop label={common.cancel} onPress={workbench.onClose} />
      <View style={[styles.sheet, room]}>
        <View style={styles.handle} />
        <KitWorkbench {...workbench} />
      </View>
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  layer: { flex: 1, justifyContent: 'flex-end' },
  // Of a height of its own: a reply that grows must not move what stands above it.
  sheet: {
    height: '90%',
    gap: space.sm,
    paddingTop: space.sm,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.border,
    borderTopStartRadius: radius.lg,
    borderTopEndRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.92),
  },
  handle: {
    alignSelf: 'center',
    width: 38,
    height: 4,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.textMuted, 0.3),
  },
}));
