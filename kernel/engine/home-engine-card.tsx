import { StyleSheet } from 'react-native';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { space } from '@/kernel/ui/theme/tokens';
import { EngineComposer } from './composer/engine-composer';
import { EngineChrome } from './engine-chrome';
import { useHomeEngine } from './use-home-engine';

/** One field for every wish. */
export function KernelHomeEngine() {
  const engine = useHomeEngine();
  const { question, IntentSheet, confirm, ConfirmSheet } = engine;
  return (
    <AppCard style={styles.card}>
      <EngineChrome subtitle={engine.busyLabel} />
      <EngineComposer engine={engine} />
      {question && IntentSheet && (
        <IntentSheet
          // A new question begins with its own words.
          key={question.prompt}
          state={question}
          visible
          busy={engine.busy}
          busyLabel={engine.busyLabel}
          onClose={engine.closeQuestion}
          onPick={engine.pick}
          onRefine={engine.sendNew}
          onStop={engine.stop}
        />
      )}
      {confirm && ConfirmSheet && <ConfirmSheet confirm={confirm} onClose={engine.closeConfirm} />}
    </AppCard>
  );
}

const styles = StyleSheet.create({ card: { gap: space.md } });
