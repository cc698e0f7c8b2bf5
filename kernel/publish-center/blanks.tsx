/*
 * Gives the publish center its three empty states, alike in look but each with its own way on: a
 * guest is sent to sign in, a failed reading can be tried again, and someone without works is led
 * to the studio. They hold no state; the caller picks one and passes the callbacks.
 */
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openAuth } from '@/kernel/surfaces/chrome/chrome-open';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';

export function GuestBlank() {
  const texts = useTexts(PUBLISH_TEXTS);
  return (
    <SignedEmpty
      icon="rocket"
      title={texts.centerGuestTitle}
      body={texts.centerGuestBody}
      actionLabel={texts.centerSignIn}
      onAction={openAuth}
    />
  );
}

export function UnreadBlank({ onReload }: { onReload: () => void }) {
  const texts = useTexts(PUBLISH_TEXTS);
  return (
    <SignedEmpty
      icon="rocket"
      title={texts.centerUnreadTitle}
      body={texts.centerUnreadBody}
      actionLabel={texts.centerUnreadAction}
      onAction={onReload}
    />
  );
}

interface NothingBlankProps {
  onReload: () => Promise<void>;
  /** The user leaves for the studio. */
  onOpen: () => void;
}

/**
 * The only blank with two ways on: the main action leaves for the studio through closeThenOpen,
 * which gets onOpen and the opener, while onRetry reads the list again.
 */
export function NothingBlank({ onReload, onOpen }: NothingBlankProps) {
  const texts = useTexts(PUBLISH_TEXTS);
  return (
    <SignedEmpty
      icon="rocket"
      title={texts.centerEmptyTitle}
      body={texts.centerEmptyBody}
      actionLabel={texts.centerGoCreate}
      onAction={() => closeThenOpen(onOpen, () => openCreateStudioHome())}
      onRetry={onReload}
    />
  );
}
