import { useEffect, useEffectEvent, useState } from 'react';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { useOwnerChange } from './draft/use-owner-change';
import { followsPlan } from './lab/applied-plan';
import type { OrchPending } from './lab/lab-kinds';

const labCode = createLateCode(async () => (await import('./lab/lab-sheet')).KernelHomeLabSheet);

/** The lab, and the plan that it has left for the next send. */
export function useEngineLab(putIntoComposer: (text: string) => void) {
  const { common } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const [plan, setPlan] = useState<OrchPending | null>(null);
  const [isOpen, setOpen] = useState(false);
  /** Null until the lab has been opened. */
  const [goal, setGoal] = useState<string | null>(null);
  const { value: LabSheet, misses } = useLateCode(labCode, isOpen);

  const giveUp = useEffectEvent(() => {
    if (!isOpen) return;
    setOpen(false);
    showToast(common.unreachedBody, { type: 'warning' });
  });
  useEffect(() => {
    if (misses > 0) giveUp();
  }, [misses]);

  useOwnerChange(() => {
    setPlan(null);
    setOpen(false);
    setGoal(null);
  });

  return {
    plan,
    dropPlan: () => setPlan((now) => (now === plan ? null : now)),
    LabSheet: goal === null ? null : LabSheet,
    lab: {
      visible: isOpen,
      initialGoal: goal ?? '',
      onClose: () => setOpen(false),
      onApply(applied: OrchPending) {
        setPlan(applied);
        putIntoComposer(applied.text);
        setOpen(false);
        showToast(home.labApplyToast, { type: 'success' });
      },
    },
    openLab(draft: string) {
      dismissKeyboard();
      // If the composer still holds the lab's text, the lab opens with the plan's goal. Otherwise its added words would
      // come twice.
      setGoal(followsPlan(plan, draft) ? plan.goal : draft);
      setOpen(true);
    },
  };
}
