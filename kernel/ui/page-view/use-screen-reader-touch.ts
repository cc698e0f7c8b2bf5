import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

const WHILE_MS = 10_000;

/**
 * A screen reader presses what is in a page without touching its view. With one on, a while has to do for a touch: it is
 * long enough to leave the page.
 */
export function useScreenReaderTouch(onTouch: () => void): void {
  const [isOn, setOn] = useState(false);
  const touch = useEffectEvent(onTouch);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setOn, () => {});
    const listening = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => listening.remove();
  }, []);
  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => touch(), WHILE_MS);
    return () => clearInterval(timer);
  }, [isOn]);
}
