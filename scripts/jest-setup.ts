// The preset's device is none; the app would take it for an emulator and its development address.
jest.mock('expo-device', () => ({ isDevice: true }));

// Animations and timers that outlive a test keep its worker alive; every test starts from real timers.
afterEach(() => {
  jest.useRealTimers();
});
