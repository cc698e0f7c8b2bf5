/*
 * Draws a fixed set of empty states under one another in a section, from a bare default to ones
 * with a second action, a retry, long German labels and Arabic text. The actions do nothing.
 */
import { AppEmpty } from '@/kernel/ui/empty/app-empty';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppSection } from '@/kernel/ui/layout/app-section';

const nothing = () => {};
/**
 * A promise that stays pending for 1.5 seconds and then resolves, so a retry has a time of waiting
 * to show. It never rejects, and nothing on the page changes afterwards.
 */
const aWhile = () => new Promise((resolve) => setTimeout(resolve, 1500));

export function EmptyGallery() {
  return (
    <AppSection flush title="Empty states">
      <AppEmpty />
      <AppEmpty body="Only a sentence, without a title." />
      <SignedEmpty onAction={nothing} />
      <SignedEmpty
        icon="search"
        title="No hits for “lighthouse”"
        body="Check the spelling, or look everywhere."
        actionLabel="Clear the search"
        onAction={nothing}
        altLabel="Search everywhere"
        onAlt={nothing}
      />
      <SignedEmpty
        icon="clock"
        title="Verbindung zum Server unterbrochen"
        body="Die Benachrichtigungseinstellungen konnten nicht geladen werden."
        actionLabel="Verbindungseinstellungen öffnen"
        onAction={nothing}
        onRetry={aWhile}
      />
      <SignedEmpty
        icon="note"
        title="لا توجد ملاحظات بعد"
        body="ستظهر ملاحظاتك هنا."
        onRetry={aWhile}
      />
    </AppSection>
  );
}
