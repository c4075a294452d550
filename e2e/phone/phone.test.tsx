import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import * as secrets from 'expo-secure-store'
import { AppState } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'

import { App } from '@/app/App'
import { loadFeatures } from '@/app/lazyScreens'
import { settings } from '@/platform/settings'
import { wait } from '@/platform/wait'

import { samplePassword } from '../../mock-backend/services/identity/accounts'

configure({ asyncUtilTimeout: 30_000 })
const folder = mkdtempSync(join(tmpdir(), 'wenlow-phone-'))
let backend: ChildProcess

beforeAll(async () => {
  // A separate process, since the test environment lacks parts of Node.
  const options = ['--port', '0', '--data', join(folder, 'data.json')]
  const running = spawn(process.execPath, ['--import', 'tsx', 'mock-backend/server.ts', ...options])
  backend = running
  const [greeting] = await once(running.stdout, 'data')
  const address = /http:\S+/.exec(String(greeting))?.[0] ?? ''
  // Expo's alias of Node's fetch.
  const { originalfetch: send } = globalThis as unknown as { originalfetch: typeof fetch }
  globalThis.fetch = async (input, init) => {
    const call = new Request(input, init)
    const { method, url, headers, signal, ...request } = call
    const body = method === 'GET' ? undefined : await call.text()
    return send(url.replace(settings.origin, address), { ...request, method, headers, signal, body })
  }
  // Jest transpiles all features here, which takes minutes on a slow machine.
  await loadFeatures()
}, 600_000)
afterAll(async () => {
  backend.kill()
  await once(backend, 'exit')
  rmSync(folder, { recursive: true, force: true })
})

// Screens below the current one stay mounted, so the newest control counts.
const pressLast = (controls: ReactTestInstance[]) => act(async () => void fireEvent.press(controls.at(-1)!))
const press = async (name: string | RegExp, role: 'button' | 'tab' | 'radio' = 'button') =>
  pressLast(await screen.findAllByRole(role, { name }))
// iOS tabs are buttons with longer names.
const openTab = async (label: string) => pressLast(await screen.findAllByText(label))
const type = async (place: string, text: string) => {
  const field = await screen.findByPlaceholderText(place)
  await act(async () => void fireEvent.changeText(field, text))
}

/** Simulates a push that starts the app on the lock screen, when the secure store can't be read. */
const startLocked = async () => {
  const read = jest.spyOn(secrets, 'getItemAsync').mockRejectedValue(new Error('Locked'))
  AppState.currentState = 'background'
  render(<App />)
  await waitFor(() => expect(read).toHaveBeenCalled())
  await act(() => wait(100))
  expect(screen.queryByRole('button', { name: 'Log in' })).toBeNull()
  read.mockRestore()
  AppState.currentState = 'active'
  await act(async () => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener('active')))
}

test('leads from the start screen to everything, and knows who is signed in after a restart', async () => {
  render(<App />)
  await press('Log in')
  await press('Use phone / email')
  await press('EMAIL', 'tab')
  await type('Email*', 'planner@example.com')
  await type('Password*', samplePassword())
  await press('Log In')
  // Invitations open on Home by themselves.
  await press('Close')
  for (const tab of ['Themes', 'Circles', 'Alerts', 'Menu', 'Trips']) await openTab(tab)

  await press(/Tulum Wellness Retreat/)
  await press(/^Trip (details|settings)$/)
  await press(/^Where are you going?/)
  await press('Back')
  await press(/^Trip Name/)
  await screen.findByDisplayValue('Tulum Wellness Retreat')

  screen.unmount()
  await startLocked()
  await openTab('Trips')
  await press('Plan a new trip')
  await screen.findByText('How many travelers are you planning this trip for?')
  await press('Just myself', 'radio')
  await press('Next')
  await screen.findByText(/Which travel options/)

  screen.unmount()
  render(<App />)
  await openTab('Menu')
  await press('Logout')
  await press('Sign up')
  await screen.findByText('OR')

  // Responses of the mock backend can arrive between two steps.
  const reported = jest
    .mocked(console.error)
    .mock.calls.map(String)
    .filter(text => !text.includes('not wrapped in act'))
  expect(reported).toEqual([])
}, 180_000)
