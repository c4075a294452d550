const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
}

module.exports = {
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.test.(ts|tsx)'],
      // Packages that phones get as ES modules, which Jest can't read by itself.
      transformIgnorePatterns: ['/node_modules/(?!(@?react-|@?expo|immer|uuid))'],
      moduleNameMapper: {
        ...shared.moduleNameMapper,
        // Its gestures run on a phone's second thread, which a test doesn't have.
        '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/mock',
        '^@react-native-async-storage/async-storage$': '<rootDir>/src/services/storage/storageMock',
      },
    },
    {
      ...shared,
      displayName: 'backend',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/backend/**/*.test.ts'],
      moduleNameMapper: { ...shared.moduleNameMapper, '^react-native$': 'react-native-web' },
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
}
