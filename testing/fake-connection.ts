let tells: ((connected: boolean) => void)[] = [];

/** The device has a network until a test takes it away. */
export function followConnection(tell: (connected: boolean) => void): void {
  tells = [...tells, tell];
}

export function tellConnection(connected: boolean): void {
  for (const tell of tells) tell(connected);
}
