/*
 * Shows what the inbox holds for the companion: a featured message as a card, the assistant's row,
 * then the other messages. The state of the inbox store becomes a probe, from which, together with
 * the session, the panel's state is chosen. The assistant's row stands outside that panel and so
 * is there in every state. Pressing a card or a row hands its words to askAbout.
 */
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { useSession } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxStore } from '@/kernel/inbox/inbox-store';
import { withoutJobTags } from '@/kernel/inbox/job-tags';
import { CATEGORY_LOOKS } from '@/kernel/inbox/panel/category-look';
import { inboxReadMarks } from '@/kernel/inbox/read-marks';
import { useValue } from '@/kernel/signals/use-value';
import { askAbout } from '@/kernel/today/ask-about';
import { AppPromo } from '@/kernel/today/cards/promo-card';
import {
  pendingProbe,
  settledProbe,
  surfaceFor,
  unreachedProbe,
} from '@/kernel/today/surface/surface-kind';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { AppMediaRow } from '@/kernel/ui/rows/app-media-row';
import { featuredMessage } from './featured-message';

/**
 * A shared empty list for when there are no messages to show, be it because they are samples or
 * because none have come yet.
 */
const NONE: readonly InboxItem[] = [];

/** What the platform last told the user, and the assistant among it. A guest is greeted. */
export function CompanionMessages() {
  const { surface } = useTexts();
  const { today } = useTexts(TODAY_TEXTS);
  const { value, failure } = useValue(inboxStore);
  const marks = new Set(useValue(inboxReadMarks) ?? []);
  // A guest has only sample messages. Nothing in them has really happened, so they are not shown here.
  const items = value === 'sample' ? NONE : value;
  // The order matters. Messages that are there win over a failure, and with neither the inbox is
  // still pending. An empty list is truthy, so samples count as settled with nothing in them, not
  // as pending.
  const probe = items ? settledProbe(items) : failure ? unreachedProbe : pendingProbe;
  // The job tags come out before the choice is made, so the card, the rows and askAbout all get
  // the same words.
  const { featured, others } = featuredMessage((items ?? NONE).map(inWords), marks);
  const assistant = { title: today.assistantName, body: today.assistantBody };
  const greeting = { title: today.greetTitle, body: today.greetBody };
  return (
    <>
      <TodayStatePanel
        kind={surfaceFor(useSession(), probe)}
        icon="bell"
        showcase={<AppPromo {...greeting} onPress={() => askAbout(greeting)} />}
        emptyTitle={surface.emptyInbox}
        emptyBody={surface.emptyInboxBody}
        onRetry={() => inboxStore.load(true)}
      >
        {featured && (
          <AppPromo
            title={featured.title}
            body={featured.body}
            onPress={() => askAbout(featured)}
          />
        )}
      </TodayStatePanel>
      <AppMediaRow
        title={assistant.title}
        subtitle={assistant.body}
        icon="robot"
        onPress={() => askAbout(assistant)}
      />
      {others.map((item) => (
        <AppMediaRow
          key={item.id}
          title={item.title}
          subtitle={item.body}
          icon={CATEGORY_LOOKS[item.category].icon}
          onPress={() => askAbout(item)}
        />
      ))}
    </>
  );
}

/**
 * Returns a copy, because the item belongs to the inbox store and other readers of it would see
 * the change. The id and category come along for the row's key and icon.
 */
function inWords(item: InboxItem): InboxItem {
  return { ...item, title: withoutJobTags(item.title), body: withoutJobTags(item.body) };
}
