import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useActiveRunApp } from '@/kernel/apps/active-run-context';
import { useAppRefineOpen } from '@/kernel/apps/app-refine';
import { useAppOwnership } from '@/kernel/apps/use-app-ownership';
import { currentOverlay, sendOpen } from '@/kernel/surfaces/overlay/overlay-store';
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
  const refined = isOpen && isOwner ? app : null;
  const [isWriting, setWriting] = useState(false);
  // A field that goes away while it is written in does not say so.
  if (isWriting && !refined) setWriting(false);
  // Above a keyboard there is no room for both. The field loses the focus a moment before the keyboard is gone.
  const [keyboardFor, setKeyboardFor] = useState<'card' | 'chat' | null>(null);
  const writer = keyboardUp ? (keyboardFor ?? (isWriting ? 'card' : 'chat')) : null;
  if (writer !== keyboardFor) setKeyboardFor(writer);
  return (
    <>
      {refined && (
        <View style={writer === 'chat' ? styles.away : styles.card}>
          <AppScroll fill={false}>
            <RefineCard
              key={refined.appId}
              appId={refined.appId}
              appTitle={refined.title}
              onSend={tellAssistant}
              onClose={() => setOpen(false)}
              onWriting={setWriting}
            />
          </AppScroll>
        </View>
      )}
      <View
        style={[
          styles.rest,
          refined && writer === null && styles.talk,
          refined && writer === 'card' && styles.away,
        ]}
      >
        {children}
      </View>
    </>
  );
}

/** Building it in may take long: whoever has left the assistant meanwhile is not brought back. */
function tellAssistant(text: string): void {
  if (currentOverlay() === 'assistant') sendOpen(text);
}

const styles = StyleSheet.create({
  card: { flexShrink: 1 },
  rest: { flex: 1 },
  // On a low screen the card scrolls, and there is still a conversation.
  talk: { minHeight: 360 },
  away: { display: 'none' },
});
