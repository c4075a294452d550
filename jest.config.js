module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/(src|backend)/**/*.test.(ts|tsx)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@assets/(.*)$': '<rootDir>/assets/$1' },
}
