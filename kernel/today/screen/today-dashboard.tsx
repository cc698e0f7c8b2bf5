/*
 * Puts together the head, the room bar and the open room, each behind its own module gate. The
 * wanted room comes from useTodayRoom and is matched against the offered ones before bar and pane
 * get it, so both show the same room. The pane is keyed by useHand: a new number mounts it afresh
 * and drops its state.
 */
import { useCheckinState } from '@/kernel/checkin/use-checkin-state';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import type { DayBrief } from '@/kernel/today/brief/use-day-brief';
import { TodayRooms } from '@/kernel/today/rooms/room-bar';
import { useTodayRoom } from '@/kernel/today/rooms/use-today-room';
import { pickTodayRoom, useVisibleTodayRooms } from '@/kernel/today/rooms/visible-rooms';
import { TodayHero } from './today-hero';
import { TodayPane } from './today-pane';
import { useHand } from './use-hand';

interface KernelTodayDashboardProps {
  brief: DayBrief;
  reloadKey: number;
  /** The brief is asked for from the head. */
  onBrief: () => void;
}

/** The day, the rooms, and the one that is open. */
export function KernelTodayDashboard({ brief, reloadKey, onBrief }: KernelTodayDashboardProps) {
  const rooms = useVisibleTodayRooms(useTexts(TODAY_TEXTS));
  const { wanted, choose } = useTodayRoom();
  const { checkedToday } = useCheckinState();
  // Only the shown room is replaced; the wanted one stays, and shows again once it is offered.
  const room = pickTodayRoom(rooms, wanted);
  return (
    <>
      <ModuleGate id="today.hero">
        <TodayHero
          checkedToday={checkedToday}
          onBrief={() => {
            // The room behind the sheet changes too, and the address with it.
            choose('brief');
            onBrief();
          }}
        />
      </ModuleGate>
      <ModuleGate id="today.rooms">
        <TodayRooms items={rooms} selected={room} onSelect={choose} />
      </ModuleGate>
      <ModuleGate id="today.pane">
        <TodayPane key={useHand()} room={room} brief={brief} reloadKey={reloadKey} />
      </ModuleGate>
    </>
  );
}
