/**
 * Holds those who call `wait` during a pause until `resume` releases them together; without a
 * pause they pass at once.
 */
export class PauseGate {
  private paused = false;
  private waiting: (() => void)[] = [];

  get isPaused(): boolean {
    return this.paused;
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
    for (const release of this.waiting.splice(0)) release();
  }

  wait(): Promise<void> {
    if (!this.paused) return Promise.resolve();
    return new Promise((release) => this.waiting.push(release));
  }
}
