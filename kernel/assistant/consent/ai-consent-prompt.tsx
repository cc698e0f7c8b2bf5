import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';

interface AiPrivacyModalProps {
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks for consent again when somebody who has refused it wants an answer from the AI. */
export function AiPrivacyModal({ visible, onConfirm, onCancel }: AiPrivacyModalProps) {
  const { title, body, agree } = useTexts(ASSISTANT_TEXTS).consent;
  return (
    <AppConfirm
      visible={visible}
      title={title}
      body={body}
      confirmLabel={agree}
      onConfirm={onConfirm}
      onClose={onCancel}
    />
  );
}
