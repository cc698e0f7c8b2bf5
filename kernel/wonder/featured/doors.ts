/*
 * Builds the fixed list of doors by pairing translated labels and icons with functions of the
 * navigation object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import type { WonderNav } from '@/kernel/wonder/wonder-nav';

/** A way into another part of the app. */
export interface WonderDoor {
  /**
   * Serves as the React key in the row, so it must be unique in the list.
   */
  id: string;
  label: string;
  icon: AppIconName;
  onPress: () => void;
}

/**
 * Most handlers are passed on as bare functions and receive whatever the press passes. A new door
 * whose function takes an optional argument needs a wrapper, as the assistant has.
 */
export function wonderDoors(texts: TextsOf<typeof WONDER_TEXTS>, nav: WonderNav): WonderDoor[] {
  return [
    { id: 'create', label: texts.doorCreate, icon: 'spark', onPress: nav.openCreate },
    { id: 'discover', label: texts.doorDiscover, icon: 'explore', onPress: nav.openDiscover },
    // Called without arguments: the press event would otherwise become the assistant's text.
    {
      id: 'assistant',
      label: texts.doorAssistant,
      icon: 'robot',
      onPress: () => nav.openAssistant(),
    },
    { id: 'lab', label: texts.doorLab, icon: 'wrench', onPress: nav.openLab },
    { id: 'insights', label: texts.doorInsights, icon: 'news', onPress: nav.openInsights },
    { id: 'market', label: texts.doorMarket, icon: 'store', onPress: nav.openMarket },
  ];
}
