/*
 * Shows the switch between making something and looking at the history, and lets the screen's tab
 * keys change it too. The chosen mode belongs to the parent: a tap and a key both end in
 * `onChange`.
 */
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenTabKeys } from '@/kernel/keyboard/tab-keys';
import { CREATE_MODES, type CreateMode } from '@/kernel/surfaces/links/create-links';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';

interface CreateModeSwitchProps {
  mode: CreateMode;
  onChange: (mode: CreateMode) => void;
  /** How many jobs the history has; none are not worth a number. */
  jobCount: number;
}

export function CreateModeSwitch({ mode, onChange, jobCount }: CreateModeSwitchProps) {
  const { create } = useTexts(CREATION_TEXTS);
  useScreenTabKeys(CREATE_MODES, mode, onChange);
  // With 3 jobs the label ends in "· 3"; with 0 it is the bare word.
  const history = jobCount > 0 ? `${create.modeHistory} · ${jobCount}` : create.modeHistory;
  return (
    <AppSegmented
      options={[
        { id: 'create', label: create.modeCreate, icon: 'wand' },
        { id: 'history', label: history, icon: 'clock' },
      ]}
      value={mode}
      onChange={onChange}
    />
  );
}
