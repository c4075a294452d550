const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
}

// Packages that phones get as ES modules, which Jest can't read by itself.
const transformIgnorePatterns = [
  '/node_modules/(?!(@?react-|@?expo|@gorhom|immer|uuid|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities))',
]
const keyboard = { '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest' }
// Runs first: Node's engine has more than the phones'.
const engine = '<rootDir>/test-utils/likeOnPhones.js'
const storage = { '^@react-native-async-storage/async-storage$': '<rootDir>/test-utils/asyncStorage' }

// The whole app as it runs on phones.
const phone = system => ({
  displayName: system,
  preset: `jest-expo/${system}`,
  testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
  transformIgnorePatterns,
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: [engine, 'react-native-gesture-handler/jestSetup', '<rootDir>/e2e/phone/nativeModules.ts'],
  moduleNameMapper: { ...shared.moduleNameMapper, ...storage, ...keyboard },
})

module.exports = {
  // A busy machine takes ten times as long; a test that hangs still ends.
  testTimeout: 60_000,
  projects: [
    phone('android'),
    phone('ios'),
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.test.(ts|tsx)'],
      setupFiles: [engine],
      transformIgnorePatterns,
      moduleNameMapper: {
        ...shared.moduleNameMapper,
        ...storage,
        ...keyboard,
        // Its gestures run on a phone's second thread, which a test doesn't have.
        '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/mock',
      },
    },
    {
      ...shared,
      displayName: 'mock-backend',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/mock-backend/**/*.test.ts'],
      moduleNameMapper: {
        ...shared.moduleNameMapper,
        '^react-native$': 'react-native-web',
        '^expo-secure-store$': '<rootDir>/test-utils/secureStore',
        '^expo-application$': '<rootDir>/test-utils/application',
      },
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
}
