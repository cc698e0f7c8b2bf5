import { useEffect, useState } from 'react';
import { keepPref } from '@/kernel/prefs/pref-receipts';
import {
  loadTodayCaptureFloat,
  saveTodayCaptureFloat,
  subscribeTodayCaptureFloat,
} from '@/kernel/prefs/today-capture';

/** Whether notes are written in a sheet over the list, or in the list itself. */
export function useCaptureFloat() {
  const [float, setFloat] = useState(true);
  useEffect(() => {
    let isCurrent = true;
    void loadTodayCaptureFloat().then((on) => isCurrent && setFloat(on));
    const unsubscribe = subscribeTodayCaptureFloat(setFloat);
    return () => {
      isCurrent = false;
      unsubscribe();
    };
  }, []);
  return {
    float,
    choose(on: boolean): void {
      setFloat(on);
      keepPref(saveTodayCaptureFloat(on));
    },
  };
}
