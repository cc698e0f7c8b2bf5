/*
 * Joins the form's state to the bottom sheet that shows it. The sheet closes through steps.close
 * and not through onClose directly, because that step first empties the form, unless a message is
 * on its way, and then calls onClose.
 */
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { FeedbackBody } from './feedback-body';
import { useFeedbackForm } from './use-feedback-form';

interface FeedbackSheetProps {
  visible: boolean;
  onClose: () => void;
}

export function FeedbackSheet({ visible, onClose }: FeedbackSheetProps) {
  const { entryTitle, sheetSubtitle } = useTexts(FEEDBACK_TEXTS);
  const steps = useFeedbackForm(visible, onClose);
  return (
    <AppBottomSheet
      visible={visible}
      title={entryTitle}
      subtitle={sheetSubtitle}
      onClose={steps.close}
    >
      <FeedbackBody steps={steps} />
    </AppBottomSheet>
  );
}
