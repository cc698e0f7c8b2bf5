import { type ReactNode, useMemo } from 'react';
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

  // By hand: a slice that changes without need redraws every screen that reads it.
  const localeSlice = useMemo(() => ({ locale, localeChoice }), [locale, localeChoice]);
  const regionSlice = useMemo(
    () => ({ region, currency, appChannel }),
    [region, currency, appChannel],
  );
  const shellSlice = useMemo(
    () => ({ tabBarStyle, tabOrbGlyph, tabOrder, hapticEnabled, fabVisible }),
    [tabBarStyle, tabOrbGlyph, tabOrder, hapticEnabled, fabVisible],
  );
  const themeSlice = useMemo(() => ({ appearanceMode, themeColor }), [appearanceMode, themeColor]);

  return (
    <SafeArea>
      <KernelActionsContext value={actions}>
        <LocaleContext value={localeSlice}>
          <SessionContext value={session}>
            <RegionPrefsContext value={regionSlice}>
              <ShellPrefsContext value={shellSlice}>
                <ThemePrefsContext value={themeSlice}>
                  <ThemeBridge {...themeSlice}>{children}</ThemeBridge>
                </ThemePrefsContext>
              </ShellPrefsContext>
            </RegionPrefsContext>
          </SessionContext>
        </LocaleContext>
      </KernelActionsContext>
    </SafeArea>
  );
}
