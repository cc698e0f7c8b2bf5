/*
 * Adapts the general input row to the dock by adding the translated labels, a larger send button
 * and a busy state for assistive technology.
 */
import { View } from 'react-native';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppChatInputRow } from './chat-input-row';

interface AssistantDockInputProps {
  busy: boolean;
  draft: string;
  focusNonce?: number;
  placeholder: string;
  onChangeDraft: (text: string) => void;
  onSend: () => void;
  onStop: () => void;
}

export function AssistantDockInput({ busy, draft, ...row }: AssistantDockInputProps) {
  const { common } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  // The row calls this prop `onChangeText`, so it is taken out here. The rest, such as `onSend`
  // and `focusNonce`, already has the row's names and is spread unchanged.
  const { onChangeDraft, ...rest } = row;
  return (
    <View aria-busy={busy}>
      <AppChatInputRow
        {...rest}
        value={draft}
        onChangeText={onChangeDraft}
        busy={busy}
        disabled={draft.trim() === ''}
        inputA11y={assistant.composerA11y}
        sendLabel={common.send}
        stopLabel={common.stop}
        sendSize={44}
      />
    </View>
  );
}
