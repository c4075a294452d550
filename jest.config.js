const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
}

// Packages published as ES modules, which Jest must transpile.
const transformIgnorePatterns = [
  '/node_modules/(?!(@?react-|@?expo|@gorhom|@shopify|immer|uuid|htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities))',
]
const keyboard = { '^react-native-keyboard-controller$': 'react-native-keyboard-controller/jest' }
// Runs first: removes what Node has and the phones' engine lacks.
const engine = '<rootDir>/test-utils/likeOnPhones.js'
const storage = { '^@react-native-async-storage/async-storage$': '<rootDir>/test-utils/asyncStorage' }

// Runs the whole app with jest-expo's native mocks.
const phone = system => ({
  displayName: system,
  preset: `jest-expo/${system}`,
  testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
  transformIgnorePatterns,
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: [engine, 'react-native-gesture-handler/jestSetup', '<rootDir>/e2e/phone/nativeModules.ts'],
  moduleNameMapper: { ...shared.moduleNameMapper, ...storage, ...keyboard },
})

module.exports = {
  // For slow test machines.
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
        // Its gestures run on the UI thread, which Jest lacks.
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
        ...storage,
        '^react-native$': 'react-native-web',
        '^expo-secure-store$': '<rootDir>/test-utils/secureStore',
        '^expo-application$': '<rootDir>/test-utils/application',
      },
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
}
