import { readFileSync } from 'node:fs'

import app from '../../app.json'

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

test('the app reports the version that is built', () => {
  const { settings } = jest.requireActual<typeof import('./settings')>('./settings')
  const { version, ios, android } = app.expo
  expect(settings.appVersion).toBe(`${version} (${ios.buildNumber})`)
  expect(settings.appVersion).toBe(`${version} (${android.versionCode})`)
})
