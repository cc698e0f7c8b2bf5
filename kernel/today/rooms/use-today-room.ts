import { useEffect, useState } from 'react';
import { useAddressLane } from '@/kernel/nav/use-address-lane';
import {
  readTodayRoomParam,
  subscribeTodayRoom,
  type TodayRoom,
} from '@/kernel/surfaces/links/today-links';

/** The room that is wanted, in step with the address and with those who open one from elsewhere. */
export function useTodayRoom(): { wanted: TodayRoom; choose: (room: TodayRoom) => void } {
  const [room, setRoom] = useState<TodayRoom | null>(null);
  const address = useAddressLane('room', readTodayRoomParam, setRoom);
  useEffect(() => subscribeTodayRoom((next) => setRoom(next)), []);
  return {
    wanted: room ?? address.parked ?? 'notes',
    /** For the user's own choice: the address names it then. */
    choose(next) {
      setRoom(next);
      address.mark(next);
    },
  };
}
