import { useId, useState } from 'react';
import { SettingsRow } from '@/kernel/settings/rows/settings-row';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import type { OneRun } from './use-one-run';

interface ClearRowProps {
  /** Also asks, above the question and on its button. */
  label: string;
  /** What the row says while it is at work. */
  working: string;
  /** What it would clear. */
  hint: string;
  /** What the question says, in paragraphs. */
  question: readonly (string | null)[];
  /** There is nothing to clear. */
  empty: boolean;
  danger?: boolean;
  /** To do before, while there is time. */
  before?: { label: string; onPress: () => void };
  /** Shared with the rows that wait for this one. */
  runs: OneRun;
  clear: () => Promise<void>;
}

/** Says what it would clear, asks, and is busy until it is done. */
export function ClearRow({
  label,
  working,
  hint,
  question,
  empty,
  danger,
  before,
  runs: { running, run },
  clear,
}: ClearRowProps) {
  const name = useId();
  const [asks, setAsks] = useState(false);
  const isBusy = running === name;

  function commit() {
    setAsks(false);
    run(name, clear);
  }

  return (
    <>
      <SettingsRow
        label={isBusy ? working : label}
        hint={hint}
        chevron={false}
        danger={danger}
        busy={isBusy}
        disabled={running !== null || empty}
        onPress={() => setAsks(true)}
      />
      <AppConfirm
        visible={asks}
        title={label}
        body={question.filter(Boolean).join('\n\n')}
        confirmLabel={label}
        tone={danger ? 'danger' : 'default'}
        alternates={before && [before]}
        onConfirm={commit}
        onClose={() => setAsks(false)}
      />
    </>
  );
}
