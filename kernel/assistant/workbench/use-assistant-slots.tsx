/*
 * Fills the kit's slots with the app's own views: the content of a line, the extras of a welcome
 * and the tray at the composer. The content is chosen by the role and kind of the line, and plain
 * text from the assistant goes to a message surface that may offer options. A picked option
 * travels through a cell to the newest sender, while the principles card saves and shares by
 * itself.
 */
import { useEffect, useState } from 'react';
import { imPayloadForLine } from '@/kernel/assistant/history/message-preview';
import { ImSurfaceHost } from '@/kernel/assistant/im/im-surface-host';
import { isCuratedAssistantLineId } from '@/kernel/assistant/kit/data/showcase';
import type { AssistantSlots } from '@/kernel/assistant/kit/providers/slots';
import { AssistantPrincipleCard } from '@/kernel/assistant/kit/views/principle-card';
import { AssistantPluginTray } from '@/kernel/assistant/plugins/plugin-tray';
import { homePrinciples } from '@/kernel/assistant/principles';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createCell } from '@/kernel/signals/cell';
import { landingOfNoteId } from '@/kernel/today/notebook/landing';
import { appendTodayNote } from '@/kernel/today/notebook/notes/note-store';
import { shareAnalysisReport } from '@/kernel/ui/share/share-bridge';
import { AppText } from '@/kernel/ui/text/app-text';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { AssistantAppCard } from './app-card';
import { AudioBriefing } from './audio-briefing';
import { LiveNotice } from './live-notice';

interface SlotOptions {
  /** A reply is on its way: nothing in the thread can be answered. */
  busy?: boolean;
  /** Sends what was picked in a message. Without it nothing can be picked. */
  onSendText?: (text: string) => void;
}

/** What the app draws inside the kit's bubbles and beside the composer. */
export function useAssistantSlots({ busy = false, onSendText }: SlotOptions = {}): AssistantSlots {
  // A new sender comes with each letter that is typed, and no message must be drawn anew for that.
  const [sender] = useState(() => createCell(onSendText));
  // There is no dependency list on purpose: the effect runs after each render, so the cell holds
  // the sender of the latest one.
  useEffect(() => sender.set(onSendText));
  // Whether one can send is taken from the current render and not from the cell, so the options
  // change along with it.
  const canSend = onSendText !== undefined;
  // The function looks into the cell only when something is picked. It can therefore outlive the
  // render that made it and still reach the newest sender.
  return slotsFor(busy, canSend ? (text) => sender.get()?.(text) : undefined);
}

function slotsFor(busy: boolean, onSendText: SlotOptions['onSendText']): AssistantSlots {
  return {
    renderContent: (line) => <LineContent line={line} busy={busy} onSendText={onSendText} />,
    // For any other kind this yields false, for which React draws nothing.
    renderEmbeds: ({ kind }) =>
      kind === 'welcome' && (
        <>
          <AudioBriefing />
          <AssistantAppCard />
        </>
      ),
    renderDockExtra: (dock) => <AssistantPluginTray {...dock} />,
  };
}

/**
 * What the user wrote is shown as plain text whatever its kind, so the checks for notices and
 * principles ask for the role first. Of the other lines, only those of kind 'text' reach the
 * message surface.
 */
function LineContent({ line, busy, onSendText }: SlotOptions & { line: AssistantLine }) {
  const { id, role, kind, text } = line;
  if (role !== 'user' && kind === 'notice') return <LiveNotice line={line} />;
  if (role !== 'user' && kind === 'principles') return <Principles title={text} />;
  if (role === 'user' || kind !== 'text') return <AppText>{text}</AppText>;
  // The kit's curated lines get no sender, so a pick in them can't send anything, even while the
  // thread itself accepts messages.
  const onSelectOption = isCuratedAssistantLineId(id) ? undefined : onSendText;
  return <ImSurfaceHost payload={imPayloadForLine(line)} ctx={{ onSelectOption, busy }} />;
}

function Principles({ title }: { title: string }) {
  const { principlesTitle, noteToast, noteToastLocal, noteToastMissed } =
    useTexts(ASSISTANT_TEXTS).assistant;
  const items = homePrinciples(useTexts(HOME_TEXTS));

  async function saveNote(body: string): Promise<void> {
    const kind = 'ideas';
    // Where the note landed is told by its id, and that picks the toast. A note that is only on
    // the device gives a warning and not a success, so the user learns that the workspace doesn't
    // have it.
    const note = await appendTodayNote({ title: principlesTitle, body, kind, source: 'other-app' });
    const { message, type } = {
      workspace: { message: noteToast, type: 'success' as const },
      device: { message: noteToastLocal, type: 'warning' as const },
      missed: { message: noteToastMissed, type: 'error' as const },
    }[landingOfNoteId(note?.id)];
    showToast(message, { type });
  }

  // The title heads the shared report as well as the card. A saved note is instead titled with the
  // general name for the principles, and its body is the text the card hands over.
  return (
    <AssistantPrincipleCard
      title={title}
      items={items}
      onSaveNote={(text) => void saveNote(text)}
      // The share sheet tells by itself how it went.
      onExportReport={() => void shareAnalysisReport(title, items)}
    />
  );
}
