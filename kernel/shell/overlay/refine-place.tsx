import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppOwnership } from '@/kernel/apps/use-app-ownership';
import { useActiveRunApp } from '@/kernel/run/active-run-context';
import { useAppRefineOpen } from '@/kernel/run/app-refine';
import { sendOpen } from '@/kernel/surfaces/overlay/overlay-store';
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
  return (
    <>
      {refined && (
        <AppScroll fill={false}>
          <RefineCard
            key={refined.appId}
            appId={refined.appId}
            appTitle={refined.title}
            onSend={sendOpen}
            onClose={() => setOpen(false)}
            onWriting={setWriting}
          />
        </AppScroll>
      )}
      {/* Above a keyboard there is no room for both. */}
      <View style={isWriting && keyboardUp ? styles.away : styles.rest}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 }, away: { display: 'none' } });
