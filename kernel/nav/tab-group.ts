import { useNavigation, useRoute } from 'expo-router';
import { useEffect } from 'react';

interface TabGroup {
  isInFront: () => boolean;
  /** Removes the screens that lie above the tabs. */
  comeBack: () => void;
}

/** The tabs that are there, in front or under other screens. */
let group: TabGroup | null = null;

/** For the frame of the tabs: whoever leads to a tab finds the ones that are there. */
export function useTabGroup(): void {
  const navigation = useNavigation();
  const { name } = useRoute();
  useEffect(() => {
    const mine: TabGroup = {
      isInFront: navigation.isFocused,
      comeBack: () => navigation.dispatch({ type: 'POP_TO', payload: { name } }),
    };
    group = mine;
    return () => {
      if (group === mine) group = null;
    };
  }, [navigation, name]);
}

/**
 * Brings the tabs back from under the screens above them: the router would put a second set of all tabs on top.
 * Answers whether there were such screens.
 */
export function returnToTabs(): boolean {
  const isUnder = group !== null && !group.isInFront();
  // Called even when the tabs are in front: a screen that was opened a moment ago may not have come yet.
  group?.comeBack();
  return isUnder;
}
