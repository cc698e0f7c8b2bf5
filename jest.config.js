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
  setupFilesAfterEnv: ['<rootDir>/scripts/jest-setup.ts'],
};
