import { readFileSync } from 'node:fs'

test('a build for real services sends nothing to its own origin', () => {
  const names = readFileSync(`${__dirname}/settings.ts`, 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? []
  for (const name of names) process.env[name] = 'https://service.example'
  process.env.EXPO_PUBLIC_ORIGIN = 'http://own.example'
  const { settings } = jest.requireActual<typeof import('./settings')>('./settings')
  const { origin, ...others } = settings
  expect(origin).toBe('http://own.example')
  expect(JSON.stringify(others)).not.toContain(origin)
  expect(others.pushes).toBe('')
})
