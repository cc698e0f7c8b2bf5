// Animations and timers that outlive a test keep its worker alive; every test starts from real timers.
afterEach(() => {
  jest.useRealTimers();
});
