import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useActiveRunApp } from '@/kernel/apps/active-run-context';
import { useAppRefineOpen } from '@/kernel/apps/app-refine';
import { useAppOwnership } from '@/kernel/apps/use-app-ownership';
import { localReplyLine, nextLineTime } from '@/kernel/assistant/lines/line-makers';
import { changeThread } from '@/kernel/assistant/threads/threads-store';
import { textsNow } from '@/kernel/i18n/texts';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';

const RefineCard = lazyScreen(
  async () =>
    (await import('@/kernel/builtin-apps/evolution/refine-card/app-refine-card')).AppRefineCard,
  { hold: 'none' },
);

interface RefinePlaceProps {
  keyboardUp: boolean;
  /** The assistant. */
  children: ReactNode;
}

/** Lets the owner of the running app order an improvement of it, in a card above the assistant. */
export function RefinePlace({ keyboardUp, children }: RefinePlaceProps) {
  const [isOpen, setOpen] = useAppRefineOpen();
  const app = useActiveRunApp();
  const { isOwner } = useAppOwnership(app?.appId);
  const refined = isOpen && isOwner && !app?.isStandIn ? app : null;
  const [isWriting, setWriting] = useState(false);
  // A field that goes away while it is written in does not say so.
  if (isWriting && !refined) setWriting(false);
  // Above a keyboard there is no room for both. The field loses the focus a moment before the keyboard is gone.
  const [keyboardFor, setKeyboardFor] = useState<'card' | 'chat' | null>(null);
  const third = { maxHeight: useWindowDimensions().height / 3 };
  const writer = keyboardUp ? (keyboardFor ?? (isWriting ? 'card' : 'chat')) : null;
  if (writer !== keyboardFor) setKeyboardFor(writer);
  return (
    <>
      {refined && (
        <View style={writer === 'chat' ? styles.away : [styles.card, writer === null && third]}>
          <AppScroll fill={false}>
            <RefineCard
              key={refined.appId}
              appId={refined.appId}
              appTitle={refined.title}
              onSend={noteInChat}
              onClose={() => setOpen(false)}
              onWriting={setWriting}
            />
          </AppScroll>
        </View>
      )}
      <View style={[styles.rest, refined && writer === 'card' && styles.away]}>{children}</View>
    </>
  );
}

/**
 * Puts the note into the conversation, so that the assistant knows of it. It asks for no reply: the improvement is
 * already paid.
 */
function noteInChat(text: string): void {
  const line = localReplyLine(String(nextLineTime()), text, textsNow().common.nowLabel);
  changeThread('chat', (lines) => [...lines, line]);
}

const styles = StyleSheet.create({
  // A card that is higher than its share scrolls, to leave room for the conversation.
  card: { flexShrink: 1 },
  rest: { flex: 1 },
  away: { display: 'none' },
});
