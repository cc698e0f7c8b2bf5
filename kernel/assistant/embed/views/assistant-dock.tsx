/*
 * Puts the tool row, the host's slots, the text field and the plugin tray into one bordered box.
 * The host owns the draft and the busy flag; only whether the tray is open is kept here. Slots and
 * field share one tray object, so a send from a slot or from the field takes the same path, and
 * turns into a stop while a reply is on its way.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantFeatures } from '@/kernel/assistant/kit/providers/features';
import { type DockTrayState, useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { KitDockInput } from './dock-input';
import { type DockMedia, KitDockTools } from './dock-tools';

interface AssistantDockProps {
  draft: string;
  /** A reply is on its way. */
  busy?: boolean;
  connected?: boolean;
  modelName: string;
  /** Each new one gives the field the focus. */
  focusNonce?: number;
  onChangeDraft: (text: string) => void;
  /** Sends the draft when no text is given. */
  onSend: (text?: string) => void;
  onStop?: () => void;
  onHaptic?: () => void;
  /** Without them there are no buttons for media and voice. */
  onPickMedia?: (kind: DockMedia) => void;
  onOpenVoice?: (draft: string) => void;
  onLocalReply?: (text: string) => void;
  /** In place of the tray that the slots draw. */
  renderPluginTray?: (state: DockTrayState) => ReactNode;
}

/** The composer. It sends and picks nothing by itself. */
export function KitDock({
  draft,
  busy = false,
  connected = false,
  modelName,
  focusNonce,
  onChangeDraft,
  onSend,
  onStop,
  onHaptic,
  onPickMedia,
  onOpenVoice,
  onLocalReply,
  renderPluginTray,
}: AssistantDockProps) {
  const { assistant } = useAssistantCopy();
  const features = useAssistantFeatures();
  const { renderComposerLead, renderComposerActions, renderDockExtra } = useKitSlots();
  const styles = stylesOf(useAssistantTheme());
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  // The prop wins over the slot. With neither, the tools get no tray handler and no tray is drawn.
  const renderTray = renderPluginTray ?? renderDockExtra;

  // Lead and actions get this object as it is, with visible true; the tray itself gets a copy in
  // which visible follows isTrayOpen.
  const tray: DockTrayState = {
    draft,
    visible: true,
    onClose: () => setIsTrayOpen(false),
    onLocalReply,
    // While busy the text is dropped: onSend('hi') then calls onStop, if there is one, and sends
    // nothing.
    onSend: (text) => (busy ? onStop?.() : onSend(text)),
  };

  // Does nothing while busy, and gives no haptic either.
  function pick(kind: DockMedia): void {
    if (busy) return;
    onHaptic?.();
    onPickMedia?.(kind);
  }

  // While busy the same button stops the reply; otherwise the current draft is handed to
  // onOpenVoice.
  function speak(): void {
    if (busy) {
      onStop?.();
      return;
    }
    onHaptic?.();
    onOpenVoice?.(draft);
  }

  // Only opens; closing is left to the tray, through onClose.
  function openTray(): void {
    onHaptic?.();
    setIsTrayOpen(true);
  }

  return (
    <View style={styles.dock}>
      <KitDockTools
        busy={busy}
        connected={connected}
        modelName={modelName}
        onOpenTray={renderTray && openTray}
        onPick={features.media && onPickMedia ? pick : undefined}
        onVoice={features.voice && onOpenVoice ? speak : undefined}
      />
      {renderComposerLead?.(tray)}
      <KitDockInput
        draft={draft}
        busy={busy}
        placeholder={assistant.placeholderMultimodal}
        focusNonce={focusNonce}
        actions={renderComposerActions?.(tray)}
        onChangeDraft={onChangeDraft}
        onSend={() => tray.onSend()}
        onStop={onStop}
      />
      {renderTray?.({ ...tray, visible: isTrayOpen })}
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  dock: {
    flexShrink: 0,
    gap: space.sm,
    padding: space.sm,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.92),
  },
}));
