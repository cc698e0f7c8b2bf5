import { act, render, renderHook } from '@testing-library/react-native';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { setActiveLocale } from '@/kernel/i18n/active-locale';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { harmonyRouter } from '@/kernel/nav/harmony-router';
import { readSession, subscribeSession, writeSession } from '@/kernel/session/session-store';
import {
  type KernelActions,
  KernelActionsContext,
  LocaleContext,
  RegionPrefsContext,
  type RegionSlice,
  SessionContext,
  ShellPrefsContext,
  type ShellSlice,
  ThemePrefsContext,
  type ThemeSlice,
} from '@/kernel/signals/kernel-contexts';
import { ThemeBridge } from '@/kernel/ui/theme/theme-bridge';
import { signInAs } from './sign-in-as';

interface AppOptions {
  locale?: LocaleCode;
  /** The account that is signed in; without one it is a guest. */
  userId?: string;
  /** Where the app is, with the parameters that the screen reads. */
  address?: string;
  prefs?: Partial<RegionSlice & ShellSlice & ThemeSlice>;
  /** What the view may do to the preferences. Only `setSession` is there without. */
  actions?: Partial<KernelActions>;
}

const PREFS: RegionSlice & ShellSlice & ThemeSlice = {
  region: 'HK',
  currency: 'USD',
  appChannel: 'prod',
  tabBarStyle: 'arc',
  tabOrbGlyph: 'spark',
  tabOrder: ['index', 'today', 'create', 'wonder'],
  hapticEnabled: true,
  fabVisible: true,
  appearanceMode: 'dark',
  themeColor: 'violet',
};

const SCREEN = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, bottom: 16, left: 0, right: 0 },
};

/** Draws a view as the app would, with everything that its hooks ask for. */
export function renderInApp(view: ReactElement, options?: AppOptions) {
  return render(view, { wrapper: inApp(options) });
}

export function renderHookInApp<Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, ...options }: AppOptions & { initialProps?: Props } = {},
) {
  return renderHook(hook, { initialProps, wrapper: inApp(options) });
}

/** Lets time pass for what is drawn. */
export function pass(ms: number): Promise<void> {
  return act(async () => {
    await jest.advanceTimersByTimeAsync(ms);
  });
}

/** The wrapper of both, for whoever draws in another way. */
export function inApp({ locale = 'en', userId, address, ...rest }: AppOptions = {}) {
  // For code outside of the views.
  setActiveLocale(locale);
  if (userId) signInAs(userId);
  if (address) harmonyRouter.replace(address);
  const { prefs, actions } = rest;
  return ({ children }: { children: ReactNode }) => (
    <App locale={locale} prefs={{ ...PREFS, ...prefs }} actions={actions}>
      {children}
    </App>
  );
}

interface AppProps extends Pick<AppOptions, 'actions'> {
  locale: LocaleCode;
  prefs: typeof PREFS;
  children: ReactNode;
}

function App({ locale, prefs, actions, children }: AppProps) {
  const [session, setSession] = useState(readSession);
  useEffect(() => subscribeSession(setSession), []);
  useEffect(() => () => setActiveLocale('en'), []);
  const [allowed] = useState(() => ({ setSession: writeSession, ...actions }) as KernelActions);
  return (
    <SafeAreaProvider initialMetrics={SCREEN}>
      <KernelActionsContext value={allowed}>
        <LocaleContext value={{ locale, localeChoice: locale }}>
          <SessionContext value={session}>
            <RegionPrefsContext value={prefs}>
              <ShellPrefsContext value={prefs}>
                <ThemePrefsContext value={prefs}>
                  <ThemeBridge {...prefs}>{children}</ThemeBridge>
                </ThemePrefsContext>
              </ShellPrefsContext>
            </RegionPrefsContext>
          </SessionContext>
        </LocaleContext>
      </KernelActionsContext>
    </SafeAreaProvider>
  );
}
