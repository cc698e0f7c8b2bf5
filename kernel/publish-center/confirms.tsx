/*
 * Asks before a publication is withdrawn or published again. The caller holds one question or
 * null, and its about field decides which of the two dialogs is visible, so they can't both be
 * open. Confirming hands the same question back to the caller, which does the work.
 */
import type { Publication } from '@/kernel/bff/publications/publication';
import { republishBodyFor, withdrawBodyFor } from '@/kernel/creation/publish/publish-words';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';

/** What the user is asked about. */
export interface PublishQuestion {
  about: 'withdraw' | 'republish';
  publication: Publication;
}

interface PublishCenterConfirmsProps {
  question: PublishQuestion | null;
  onConfirm: (question: PublishQuestion) => void;
  onClose: () => void;
}

export function PublishCenterConfirms({
  question,
  onConfirm,
  onClose,
}: PublishCenterConfirmsProps) {
  const texts = useTexts(PUBLISH_TEXTS);
  // Both dialogs are rendered even without a question, so their bodies must cope with an undefined
  // title.
  const { title, jobId } = question?.publication ?? {};
  const confirm = () => {
    if (question) onConfirm(question);
  };
  // The withdrawal text is told whether the work has a job, since a withdrawn work without one
  // isn't listed for publishing again.
  return (
    <>
      <AppConfirm
        visible={question?.about === 'withdraw'}
        tone="danger"
        title={texts.withdrawTitle}
        body={withdrawBodyFor(texts, title, jobId !== undefined)}
        confirmLabel={texts.withdraw}
        onConfirm={confirm}
        onClose={onClose}
      />
      <AppConfirm
        visible={question?.about === 'republish'}
        title={texts.republishTitle}
        body={republishBodyFor(texts, title)}
        confirmLabel={texts.republish}
        onConfirm={confirm}
        onClose={onClose}
      />
    </>
  );
}
