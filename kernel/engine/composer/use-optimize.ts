/*
 * Has a prompt reworded and hands the result back only if the field still holds the text it held
 * at the start. A ref mirrors the newest field after each render, because the running call sees
 * just the values of the render that began it. After the wait, optimize checks that ref before it
 * calls onOptimized.
 */
import { useEffect, useRef, useState } from 'react';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface Optimizable {
  /** What the field holds. */
  text: string;
  /** A send is under way. */
  busy: boolean;
  onOptimized: (text: string) => void;
}

/** Improves the wording of a text field. The result is dropped if the user has typed, sent or left meanwhile. */
export function useOptimize(field: Optimizable) {
  const home = useTexts(HOME_TEXTS);
  const locale = useLocale();
  const [isOptimizing, setOptimizing] = useState(false);
  const latest = useRef<Optimizable | null>(field);
  useEffect(() => {
    latest.current = field;
  });
  useEffect(
    () => () => {
      // Null stands for an unmounted field, and the check after the wait stops on it.
      latest.current = null;
    },
    [],
  );

  async function optimize(prompt: string, scene = 'coding') {
    if (isOptimizing || !prompt.trim()) return;
    const before = field.text;
    setOptimizing(true);
    showToast(home.intentOptimizingPrompt, { type: 'info' });
    const better = await findBetter(prompt, scene, locale);
    setOptimizing(false);
    const now = latest.current;
    if (!better || !now || now.busy || now.text !== before) return;
    now.onOptimized(better);
    hapticLight();
    showToast(home.intentOptimizedSuccess, { type: 'success' });
  }
  return { isOptimizing, optimize };
}

async function findBetter(prompt: string, scene: string, locale: string): Promise<string> {
  try {
    const { optimizePrompt } = await import('@/kernel/engine/optimize/optimize-prompt');
    return await optimizePrompt(prompt, { scene, locale });
  } catch {
    // A failed import or request becomes an empty string, so optimize still clears its busy flag
    // and then ends without a success toast.
    return '';
  }
}
