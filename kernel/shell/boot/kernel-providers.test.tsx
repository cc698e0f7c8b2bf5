/*
 * Mounts the real providers over a fake device and reads them through the public hooks, as a
 * screen would. `mount` gives every hook at once, `settle` lets the pending reads finish, and
 * `act` has React draw what changed before anything is compared. The tests cover the start,
 * mounting again, who is redrawn, the language, the reset and use outside the providers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import type { ReactNode } from 'react';
import * as hooks from '@/kernel/hooks';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { dispatchGlobalLocale } from '@/kernel/prefs/pref-state';
import { clearSession } from '@/kernel/session/session-store';
import { track } from '@/kernel/telemetry/track';
import { device } from '@/testing/fake-device';
import { tellAppState } from '@/testing/fake-foreground';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { KernelProviders } from './kernel-providers';

// Jest lifts these mocks above the imports, so the providers get them from the start.
jest.mock('@/kernel/telemetry/track', () => ({ track: jest.fn() }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

/**
 * Makes the fake device report a single language. The mock reports none by itself, hence the call
 * before each test, which also undoes what the last one set.
 */
const speakDevice = (languageCode: string) => {
  const locales = [{ languageTag: languageCode, languageCode }];
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);
};
beforeEach(() => speakDevice('en'));

function useEverything() {
  return {
    locale: hooks.useLocale(),
    region: hooks.useRegion(),
    theme: hooks.useThemeColor(),
    order: hooks.useTabOrder(),
    channel: hooks.useAppChannel(),
    identity: hooks.useSessionIdentityKey(),
    setTheme: hooks.useSetThemeColor(),
    setOrder: hooks.useSetTabOrder(),
    setChannel: hooks.useSetAppChannel(),
    reset: hooks.useResetAllSettings(),
  };
}

/** Counts how often it is drawn. */
function Reader({ read, onDraw }: { read: () => unknown; onDraw: () => void }) {
  'use no memo';
  // `read` is a hook handed in as a prop, so a `Reader` must get the same one at every draw. The
  // directive above keeps React Compiler from caching these calls, which would spoil the count.
  read();
  onDraw();
  return null;
}

const mount = () => renderHook(useEverything, { wrapper: KernelProviders });

test('the defaults show at once, the stored choices follow, and a choice made meanwhile stays', async () => {
  device.values.set('orvanta.region', 'JP');
  device.values.set('orvanta.themeColor', 'sky');
  const { result, unmount } = await mount();
  // Chosen before `settle`, while the stored values may still be on their way: 'sky' must not
  // replace 'rose', yet the untouched region still becomes 'JP'.
  await act(async () => result.current.setTheme('rose'));
  await act(settle);
  expect(result.current).toMatchObject({ region: 'JP', theme: 'rose', identity: 'guest' });
  await unmount();
});

test('a root that mounts again shows the present choices and session, not those of the start', async () => {
  signInAs('mira');
  const first = await mount();
  await act(async () => first.result.current.setTheme('amber'));
  expect(first.result.current.identity).toBe('signed:mira');
  await first.unmount();
  // The session ends while no root is mounted to hear of it, so the second mount has to read the
  // present one.
  clearSession();

  const second = await mount();
  await act(settle);
  expect(second.result.current).toMatchObject({ theme: 'amber', identity: 'guest' });
  await second.unmount();
});

test('a choice redraws only who reads it, and the same one nobody', async () => {
  const drawn = { order: 0, theme: 0 };
  const { result, unmount } = await renderHook(
    () => ({ setTheme: hooks.useSetThemeColor(), setOrder: hooks.useSetTabOrder() }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <KernelProviders>
          <Reader read={hooks.useTabOrder} onDraw={() => (drawn.order += 1)} />
          <Reader read={hooks.useThemeColor} onDraw={() => (drawn.theme += 1)} />
          {children}
        </KernelProviders>
      ),
    },
  );
  await act(settle);
  // Counted from here, because the start itself may draw a reader more than once.
  const before = { ...drawn };
  await act(async () => result.current.setTheme('emerald'));
  // One more draw for the reader of the theme and none for the reader of the order.
  expect(drawn).toEqual({ ...before, theme: before.theme + 1 });
  // A new array with the same names as the default order: it is the content that must be compared,
  // not the reference.
  await act(async () => result.current.setOrder(['index', 'today', 'create', 'wonder']));
  expect(drawn.order).toBe(before.order);
  await unmount();
});

test('who follows the device gets its new language on return, who has chosen one keeps it', async () => {
  const { result, unmount } = await mount();
  await act(settle);
  // Changes the device's language first, then leaves and comes back, since the return is when it
  // is looked up. Gives both the hook's locale and the one used outside React, which must agree.
  const returnTo = async (languageCode: string) => {
    speakDevice(languageCode);
    await act(async () => {
      tellAppState('background');
      tellAppState('active');
    });
    return [result.current.locale, activeLocale()];
  };
  expect(await returnTo('de')).toEqual(['de', 'de']);
  await act(async () => dispatchGlobalLocale('fr'));
  expect(await returnTo('ja')).toEqual(['fr', 'fr']);
  await unmount();
});

test('a link sets the language only to one that the app has', async () => {
  // Sent before a root is mounted, and the screen still starts in 'en'.
  dispatchGlobalLocale('de');
  const { result, unmount } = await mount();
  expect(result.current.locale).toBe('en');
  await act(async () => dispatchGlobalLocale('fr'));
  // Not a language of the app, so 'fr' stays in both places.
  await act(async () => dispatchGlobalLocale('a_b'));
  expect([result.current.locale, activeLocale()]).toEqual(['fr', 'fr']);
  await unmount();
});

test('actions refuse what is no choice, keep their identity, and a reset brings the defaults back', async () => {
  const { result, unmount } = await mount();
  await act(settle);
  const { setTheme, setOrder, setChannel, reset } = result.current;
  // Forgets what was tracked during the start, so that the next check sees only the refused theme.
  jest.mocked(track).mockClear();
  // The cast gets 'beige' past the compiler, to reach the check made at run time.
  await act(async () => setTheme('beige' as 'rose'));
  expect(track).not.toHaveBeenCalled();

  await act(async () => setOrder(['explore', 'assistant', 'create']));
  // Three names went in and a full order of four comes out, without 'explore' and 'assistant'.
  // Telemetry gets this settled order, not the one asked for.
  expect(result.current.order).toEqual(['today', 'create', 'index', 'wonder']);
  expect(track).toHaveBeenCalledWith('tab_order_set', { order: 'today,create,index,wonder' });
  await act(async () => dispatchGlobalLocale('fr'));
  await act(async () => setChannel('dev'));
  expect(result.current.channel).toBe('dev');
  // The setter is still the same function after several changes, so it can stand in a dependency
  // list without setting off effects.
  expect(result.current.setTheme).toBe(setTheme);

  await act(async () => {
    expect(await reset()).toBe(true);
    // The toast that follows speaks the language that the screens are about to take.
    expect(activeLocale()).toBe('en');
  });
  expect(result.current).toMatchObject({
    locale: 'en',
    region: 'HK',
    theme: 'violet',
    order: ['index', 'today', 'create', 'wonder'],
    channel: 'prod',
  });
  // The reset takes the stored key away as well; otherwise the old theme could return at the next
  // start.
  expect([...device.values.keys()]).not.toContain('orvanta.themeColor');
  await unmount();
});

test('outside the providers every hook says what is missing', async () => {
  // React logs an error thrown while drawing; this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(() => hooks.useRegion())).rejects.toThrow('KernelProviders is required');
});
