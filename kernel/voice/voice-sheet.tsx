/*
 * Joins the voice session to the sheet that the user sees. The session holds the text and the
 * recording, the parts below only show it, and their edits and presses go back through the
 * functions of voice-session. The sheet is left in two ways: handleClose throws everything away,
 * while handOver passes the trimmed text to onApply or onSend and then closes.
 */
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hapticLight } from '@/kernel/platform/haptics';
import { useStageGuest } from '@/kernel/stage/stage-guest';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { useVoiceSession } from './use-voice-session';
import { VoiceActionsBar } from './voice-actions-bar';
import { clearVoiceDraft } from './voice-draft';
import { VoiceOptionRow } from './voice-option-row';
import { VoicePlayerBar } from './voice-player';
import {
  cleanupSession,
  setAttachAudio,
  setTranscript,
  startRecording,
  stopRecording,
} from './voice-session';
import type { VoiceSheetOptions } from './voice-state';
import { VoiceStatus } from './voice-status';
import { VoiceTranscriptBox } from './voice-transcript-box';
import { VoiceWave } from './voice-wave';

/**
 * The text to begin with comes in as initialPrompt, so initialText is left out.
 */
interface AppVoiceSheetProps extends Omit<VoiceSheetOptions, 'initialText'> {
  visible: boolean;
  initialPrompt?: string;
  onClose: () => void;
}

/** Shows over the composer that asked for it, and hands the text to it. */
export function AppVoiceSheet({
  visible,
  initialPrompt,
  placeholder,
  takesAudio = false,
  onApply,
  onSend,
  onClose,
}: AppVoiceSheetProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  // handleClose can be passed before its place in the code because function declarations are
  // hoisted.
  const staged = useStageGuest(visible, handleClose);
  const session = useVoiceSession(visible, initialPrompt);
  const { recording, transcript, attachAudio, recordedUri, finalDuration } = session;

  const hasText = transcript.trim() !== '';

  // Ends a running recording and clears the draft before the owner is told.
  function handleClose(): void {
    dismissKeyboard();
    cleanupSession();
    onClose();
  }

  function handOver(take: VoiceSheetOptions['onApply']): void {
    dismissKeyboard();
    const text = transcript.trim();
    // Nothing to give: the sheet stays open and the draft is untouched.
    if (text === '') return;
    // Otherwise the next opening without a text would find this draft and show words that were
    // already handed over.
    clearVoiceDraft();
    take?.(text, {
      attachAudio: takesAudio && attachAudio,
      durationSeconds: finalDuration,
      ...(recordedUri && { audioUri: recordedUri }),
    });
    onClose();
  }

  // The wave and the player exclude each other through recording. The player is keyed by its file,
  // so a new recording mounts a fresh one. A blank placeholder falls back to the sample prompt.
  return (
    <AppBottomSheet
      visible={staged}
      title={voice.title}
      staysClear
      onClose={handleClose}
      footer={
        <VoiceActionsBar
          recording={recording}
          hasText={hasText}
          onStop={() => void stopRecording()}
          onRerecord={startRecording}
          onApply={() => {
            hapticLight();
            handOver(onApply);
          }}
          onSend={() => handOver(onSend)}
        />
      }
    >
      <VoiceStatus recording={recording} seconds={session.seconds} heard={hasText} />
      {recording && <VoiceWave active={session.listening} />}
      {!recording && recordedUri && (
        <VoicePlayerBar
          key={recordedUri}
          audioUri={recordedUri}
          totalDurationSeconds={finalDuration}
        />
      )}
      <VoiceTranscriptBox
        transcript={transcript}
        recording={recording}
        placeholder={placeholder?.trim() || voice.samplePrompt}
        onChangeText={setTranscript}
      />
      {takesAudio && <VoiceOptionRow attachAudio={attachAudio} onToggle={setAttachAudio} />}
    </AppBottomSheet>
  );
}
