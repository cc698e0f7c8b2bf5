/*
 * Stacks the hero above the mode switch, each behind a module gate with an id of its own, so that
 * one doesn't depend on the other's gate. It holds no state: category, job count and mode come
 * from the screen, and a change of mode goes straight back to it.
 */
import { View } from 'react-native';
import type { CreateCategoryEntry } from '@/kernel/creation/categories';
import { ModuleGate } from '@/kernel/modules/module-gate';
import type { CreateMode } from '@/kernel/surfaces/links/create-links';
import { space } from '@/kernel/ui/theme/tokens';
import { CreateHero } from './create-hero';
import { CreateModeSwitch } from './mode-switch';

interface CreateScreenHeadProps {
  category: CreateCategoryEntry;
  jobCount: number;
  mode: CreateMode;
  onChangeMode: (mode: CreateMode) => void;
}

/** The top of the tab, whatever it shows below. */
export function CreateScreenHead({
  category,
  jobCount,
  mode,
  onChangeMode,
}: CreateScreenHeadProps) {
  return (
    <View style={{ gap: space.sm }}>
      <ModuleGate id="create.hero">
        <CreateHero category={category} jobCount={jobCount} />
      </ModuleGate>
      <ModuleGate id="create.mode">
        <CreateModeSwitch mode={mode} onChange={onChangeMode} jobCount={jobCount} />
      </ModuleGate>
    </View>
  );
}
