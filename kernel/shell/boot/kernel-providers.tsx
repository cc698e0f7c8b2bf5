/*
 * Reads the whole preference state once and deals it out through separate contexts, so that a
 * screen follows only the slice it uses. The actions and the boot work get the same `slots` as the
 * state came with, and the boot can put a restored session in place through `applySession`.
 */
import type { ReactNode } from 'react';
import { useKernelActions } from '@/kernel/prefs/kernel-actions';
import { useKernelPrefState } from '@/kernel/prefs/pref-state';
import {
  KernelActionsContext,
  LocaleContext,
  RegionPrefsContext,
  SessionContext,
  ShellPrefsContext,
  ThemePrefsContext,
} from '@/kernel/signals/kernel-contexts';
import { ThemeBridge } from '@/kernel/ui/theme/theme-bridge';
import { SafeArea } from './safe-area';
import { useKernelBoot } from './use-kernel-boot';

/** Hands the preferences and the session to every screen, one slice each. */
export function KernelProviders({ children }: { children: ReactNode }) {
  const state = useKernelPrefState();
  const { locale, localeChoice, region, currency, appChannel } = state;
  const { tabBarStyle, tabOrbGlyph, tabOrder, hapticEnabled, fabVisible } = state;
  const { appearanceMode, themeColor, session, slots, applySession } = state;
  const actions = useKernelActions(slots);
  useKernelBoot({ locale, slots, applySession });

  // React redraws a context's readers when its value is another object, so a field belongs in the
  // slice whose readers need it. `children` is passed through unchanged and is not redrawn for a
  // new preference by itself.
  return (
    <SafeArea>
      <KernelActionsContext value={actions}>
        <LocaleContext value={{ locale, localeChoice }}>
          <SessionContext value={session}>
            <RegionPrefsContext value={{ region, currency, appChannel }}>
              <ShellPrefsContext
                value={{ tabBarStyle, tabOrbGlyph, tabOrder, hapticEnabled, fabVisible }}
              >
                <ThemePrefsContext value={{ appearanceMode, themeColor }}>
                  <ThemeBridge appearanceMode={appearanceMode} themeColor={themeColor}>
                    {children}
                  </ThemeBridge>
                </ThemePrefsContext>
              </ShellPrefsContext>
            </RegionPrefsContext>
          </SessionContext>
        </LocaleContext>
      </KernelActionsContext>
    </SafeArea>
  );
}
