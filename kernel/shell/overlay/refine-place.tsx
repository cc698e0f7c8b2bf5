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

/** Where the owner of the running app has it improved, above the assistant that is there for that. */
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

/** It stands in the conversation for what is said next. The improvement is paid, and no answer to it is asked for. */
function noteInChat(text: string): void {
  const line = localReplyLine(String(nextLineTime()), text, textsNow().common.nowLabel);
  changeThread('chat', (lines) => [...lines, line]);
}

const styles = StyleSheet.create({
  // It scrolls where it is higher than its share: there is still a conversation.
  card: { flexShrink: 1 },
  rest: { flex: 1 },
  away: { display: 'none' },
});
