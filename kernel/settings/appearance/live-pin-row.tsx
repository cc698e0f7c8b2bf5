/*
 * Draws a row of app cards, each of which opens its app when pressed. The hook loads the pins
 * after mounting and again whenever the session's identity key changes, and it keeps the result
 * together with the key it was loaded for. The component draws nothing while the hook's list is
 * empty, which covers a load still under way as well as an account with nothing to show.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { openApp } from '@/kernel/apps/open-app';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { type LivePin, loadLivePins } from './live-pins';

/** Up to three apps to open. Nothing shows where there are none. */
export function LivePinRow() {
  const look = cardLook(useColors(), useIsDark());
  const pins = useLivePins();
  if (pins.length === 0) return null;
  return (
    <View style={styles.pins}>
      {pins.map(({ appId, title }) => (
        <Touchable
          key={appId}
          label={title}
          hitSlop={0}
          onPress={() => void openApp(appId, title)}
          style={[styles.pin, look]}
        >
          <MicroAppBadge appId={appId} title={title} size={32} />
          <AppText size="caption" selectable={false} numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

/** Each account has its own. */
function useLivePins(): readonly LivePin[] {
  const account = useSessionIdentityKey();
  const [found, setFound] = useState<{ account: string; pins: LivePin[] } | null>(null);
  const run = useLatestRun();
  useEffect(() => {
    // The callback keeps the account of the render that started the load, so the pins are stored
    // under that one even if the session has changed since.
    void run(loadLivePins, (pins) => setFound({ account, pins }));
  }, [run, account]);
  // After a switch from one account to another the state still holds the first one's pins until
  // the new load ends. Comparing the keys gives an empty list for that time.
  return found?.account === account ? found.pins : [];
}

const styles = StyleSheet.create({
  pins: { flexDirection: 'row', gap: space.sm },
  pin: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: space.xs,
    padding: space.sm,
    borderRadius: radius.md,
  },
  title: { fontWeight: '600', textAlign: 'center' },
});
