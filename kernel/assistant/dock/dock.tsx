/*
 * Puts together the tools, the text field, an optional extra from the kit's slots and the consent
 * question, around a draft that the parent owns. Sends from the field, the voice sheet and the
 * extra all pass through `gate.send`, and the gate's `prompt` drives the consent modal. Draft
 * changes go straight to the parent. The only state kept here is whether the tray is open and
 * whether a picker is running.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AiPrivacyModal } from '@/kernel/assistant/consent/ai-consent-prompt';
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { useLiveBootstrap } from '@/kernel/assistant/workbench/use-live-bootstrap';
import { readBootstrapParam } from '@/kernel/bff/bootstrap-params';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { AssistantDockInput } from './dock-input';
import { AssistantDockTools } from './dock-tools';
import { appendDockMediaName } from './media-names';
import { type DockMediaKind, pickDockMedia } from './pick-media';
import { useSendGate } from './use-send-gate';

interface AssistantDockProps {
  draft: string;
  /** A reply is on its way. */
  busy: boolean;
  /** There is room for the field alone. */
  isLow?: boolean;
  focusNonce?: number;
  /** Takes a text, or what makes one of the newest draft. */
  onChangeDraft: (draft: string | ((draft: string) => string)) => void;
  /** Sends the draft when no text is given. */
  onSend: (text?: string) => void;
  onStop: () => void;
  onLocalReply: (text: string) => void;
}

const PLACEHOLDER_PARAMS = ['assistant_placeholder', 'chat_placeholder', 'composer_placeholder'];

/** The composer. The draft and the conversation are its owner's. */
export function AssistantDock({
  draft,
  busy,
  isLow = false,
  focusNonce,
  onChangeDraft,
  onSend,
  onStop,
  onLocalReply,
}: AssistantDockProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const home = useTexts(HOME_TEXTS);
  const { border, surfaceMuted } = useColors();
  const { renderDockExtra } = useKitSlots();
  const live = useLiveBootstrap();
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  const [isPicking, setIsPicking] = useState(false);
  // Call `gate.send` rather than `onSend` for anything that sends from here, or the message skips
  // the consent question.
  const gate = useSendGate({ busy, onSend, onStop });
  const placeholder =
    (live && readBootstrapParam(live, PLACEHOLDER_PARAMS)) ?? assistant.placeholderMultimodal;

  // The microphone doubles as a stop button while a reply runs, so this returns before the voice
  // sheet can open.
  function speak(): void {
    if (busy) {
      onStop();
      return;
    }
    hapticLight();
    openVoiceSheet({
      initialText: draft.trim() || undefined,
      placeholder,
      onApply: onChangeDraft,
      // The text is handed to the gate directly, because the parent's new draft only arrives with
      // a later render. Sending without it could send the draft from before the sheet was opened.
      onSend(text) {
        onChangeDraft(text);
        gate.send(text);
      },
    });
  }

  async function pick(kind: DockMediaKind): Promise<void> {
    // `isPicking` keeps a second press from opening another picker while the first is still open.
    if (busy || isPicking) return;
    hapticLight();
    setIsPicking(true);
    const label = { photo: home.gallery, clip: home.attach, camera: home.engineCamera }[kind];
    const picked = await pickDockMedia(kind);
    setIsPicking(false);
    // The picker may stay open while the user goes on typing, so the name is added to the newest
    // draft through an updater. Using `draft` from this render would undo what was typed
    // meanwhile. A cancelled pick matches neither branch and changes nothing.
    if (picked.ok) onChangeDraft((latest) => appendDockMediaName(latest, picked.name, label));
    else if (picked.reason === 'unavailable') {
      showToast(assistant.dockMediaMissed(label), { type: 'warning' });
    }
  }

  // When `isLow` is set only the tools go; the field, the extra and the modal stay. The field's
  // `onSend` is wrapped so that no argument from the row can be taken for a text to send. Stopping
  // goes straight to `onStop`, since only sending needs consent.
  return (
    <ToastFloor
      style={[
        styles.dock,
        { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.92) },
      ]}
    >
      {!isLow && (
        <AssistantDockTools
          busy={busy}
          onVoice={speak}
          onPick={(kind) => void pick(kind)}
          onOpenTray={() => {
            hapticLight();
            setIsTrayOpen(true);
          }}
        />
      )}
      <AssistantDockInput
        busy={busy}
        draft={draft}
        focusNonce={focusNonce}
        placeholder={placeholder}
        onChangeDraft={onChangeDraft}
        onSend={() => gate.send()}
        onStop={onStop}
      />
      {renderDockExtra?.({
        draft,
        visible: isTrayOpen,
        onClose: () => setIsTrayOpen(false),
        onLocalReply,
        onSend: gate.send,
      })}
      <AiPrivacyModal {...gate.prompt} />
    </ToastFloor>
  );
}

/**
 * `flexShrink: 0` keeps the dock at its full height when the column around it gets short, so the
 * content above has to give way.
 */
const styles = StyleSheet.create({
  dock: {
    flexShrink: 0,
    gap: space.xs,
    padding: 6,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
});
