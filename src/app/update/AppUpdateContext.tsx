import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react'

import { showAlert } from '@/platform/alert'
import { openWhenIdle } from '@/platform/openWhenIdle'
import { useReturnToApp } from '@/platform/useReturnToApp'
import type { AppUpdate } from '@/services/records/social'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { APP_UPDATE_NOTIFY_LAST_SHOWN_AT } from '@/services/utils/constants'
import { DAY } from '@/services/utils/durations'

import { checkAppUpdates } from './checkAppUpdates'
import { updateAction } from './updateAction'

type UpdateState = { appUpdateFlag: string | null; latestAppVersion: string | null }

type AppUpdates = {
  state: UpdateState
  checkForUpdates: () => Promise<void>
}

const AppUpdateContext = createContext<AppUpdates | null>(null)

const offer = async ({ latestAppVersion }: AppUpdate) => {
  const lastShown = await AsyncStorageUtils.getStringValue(APP_UPDATE_NOTIFY_LAST_SHOWN_AT)
  if (lastShown && Date.now() - Date.parse(lastShown) < DAY) return
  await AsyncStorageUtils.setStringValue(APP_UPDATE_NOTIFY_LAST_SHOWN_AT, new Date().toISOString())
  const update = updateAction(latestAppVersion)
  openWhenIdle(() =>
    showAlert(
      'Update Available',
      'A new version of the Wenlow app is available. Update now to get the latest features and improvements.',
      [{ text: 'Later', style: 'cancel' }, ...(update ? [{ text: 'Update', onPress: update }] : [])],
    ),
  )
}

/** Checks for updates at start and at every return to the app. */
export const AppUpdateProvider = ({ children }: { children: ReactNode }) => {
  const [state, setState] = useState<UpdateState>({ appUpdateFlag: null, latestAppVersion: null })

  const checkForUpdates = async () => {
    const update = await checkAppUpdates()
    if (!update) return
    setState({ appUpdateFlag: update.appUpdateFlag, latestAppVersion: update.latestAppVersion })
    if (update.appUpdateFlag === 'notify') await offer(update).catch(() => undefined)
  }

  const checkAtStart = useEffectEvent(checkForUpdates)
  useEffect(() => void checkAtStart(), [])
  useReturnToApp(checkForUpdates)

  return <AppUpdateContext value={{ state, checkForUpdates }}>{children}</AppUpdateContext>
}

export const useAppUpdateContext = () => {
  const context = useContext(AppUpdateContext)
  if (!context) throw new Error('The update context needs an AppUpdateProvider above it.')
  return context
}
