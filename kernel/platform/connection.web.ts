/**
 * Both events just reread `navigator.onLine`; the last call tells the present state.
 */
export function followConnection(tell: (connected: boolean) => void): void {
  const read = () => tell(navigator.onLine);
  window.addEventListener('online', read);
  window.addEventListener('offline', read);
  read();
}
