/*
 * Draws the home card where a wish is typed and, within it, the sheets that the wish leads to. One
 * useHomeEngine call holds the state: the composer gets the whole engine, while the sheets get the
 * values and callbacks they need. The lab button passes the current draft to openLab, so the lab
 * can begin from what is already written.
 */
import { StyleSheet } from 'react-native';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { space } from '@/kernel/ui/theme/tokens';
import { EngineComposer } from './composer/engine-composer';
import { EngineChrome } from './engine-chrome';
import { EngineLabBtn } from './engine-lab-btn';
import { useHomeEngine } from './use-home-engine';

interface KernelHomeEngineProps {
  /** The user begins to write. */
  onFocusComposer?: () => void;
}

/** One field for every wish. */
export function KernelHomeEngine({ onFocusComposer }: KernelHomeEngineProps) {
  const engine = useHomeEngine();
  // The sheet components arrive as values on the engine. They may still be absent while a sheet is
  // wanted, so each is tested before it is drawn.
  const { code, LabSheet } = engine;
  // Without a sheet both names are undefined, and neither sheet is drawn.
  const { intent, confirm } = engine.sheet ?? {};
  return (
    <AppCard style={styles.card}>
      <EngineChrome subtitle={engine.busyLabel ?? engine.tip}>
        <ModuleGate id="home.engineLab">
          <EngineLabBtn onPress={() => engine.openLab(engine.draft)} />
        </ModuleGate>
      </EngineChrome>
      <EngineComposer engine={engine} onFocus={onFocusComposer} />
      {intent && code && (
        <code.KernelHomeIntentSheet
          state={intent}
          visible
          busy={engine.busy}
          busyLabel={engine.busyLabel}
          onClose={engine.closeSheet}
          onPick={engine.pick}
          onRefine={engine.send}
          onStop={engine.stop}
        />
      )}
      {confirm && code && (
        <code.OrchConfirmSheet
          confirm={confirm}
          onAdjust={() => engine.adjustConfirm(confirm.goal)}
          onClose={engine.closeSheet}
        />
      )}
      {LabSheet && <LabSheet {...engine.lab} />}
    </AppCard>
  );
}

const styles = StyleSheet.create({ card: { gap: space.md } });
