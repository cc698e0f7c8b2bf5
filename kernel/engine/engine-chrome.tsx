import type { ReactNode } from 'react';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { EngineHead } from './engine-head';

interface EngineChromeProps {
  subtitle?: string | null;
  /** Stands beside the engine's name. */
  children?: ReactNode;
}

/** The engine's name, and what it is doing. */
export function EngineChrome({ subtitle, children }: EngineChromeProps) {
  const { engineTitle, engineTip } = useTexts(HOME_TEXTS);
  return (
    <EngineHead
      title={engineTitle}
      subtitle={subtitle?.trim() || engineTip}
      besideTitle={children}
    />
  );
}
