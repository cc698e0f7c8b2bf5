/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{kernel,routes,backend,scripts}/**/*.test.{ts,tsx}'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/$1',
    // The package offers a phone its ES modules, which Jest cannot load.
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  // A busy machine is slow, above all where a test loads the app anew; one that passes does not wait for it.
  testTimeout: 120_000,
  clearMocks: true,
  // Each file leaves some of its modules behind.
  workerIdleMemoryLimit: '1GB',
  reporters: process.env.ONLY_FAILURES ? [['summary', { summaryThreshold: 0 }]] : ['default'],
};
