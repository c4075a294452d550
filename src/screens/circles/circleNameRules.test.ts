import { changedNameError, newNameError } from './circleNameRules'

test.each([
  ['', /^Please enter/, /^Please enter/],
  ['a!', /special characters/, /other special characters/],
  ['Zoë', /special characters/, /other special characters/],
  ['   ', /at least 3/, /only spaces/],
  [' ab ', /at least 3/, /at least 3/],
  ['Ski-team 27', undefined, undefined],
  ['a'.repeat(29) + '  ', /cannot exceed 30/, /cannot exceed 30/],
])('the name “%s” for a new and for a known circle', (name, whenNew, whenChanged) => {
  const matches = (error: string | undefined, expected: RegExp | undefined) =>
    expected ? expect(error).toMatch(expected) : expect(error).toBeUndefined()
  matches(newNameError(name), whenNew)
  matches(changedNameError(name), whenChanged)
})
