import { settings } from '@/platform/settings'
import { withTimeout } from '@/platform/withTimeout'
import type { AppUpdate } from '@/services/records/social'

const isUpdate = (reply: unknown): reply is AppUpdate => {
  const { appUpdateFlag, latestAppVersion } = (reply ?? {}) as Partial<AppUpdate>
  return typeof appUpdateFlag === 'string' && typeof latestAppVersion === 'string'
}

/** Resolves to null on any failure. */
export const checkAppUpdates = async (): Promise<AppUpdate | null> => {
  const base = settings.services.social.replace(/\/$/, '')
  const version = encodeURIComponent(settings.appVersion.trim())
  try {
    const reply = await withTimeout({ response: fetch(`${base}/app-updates?currentAppVersion=${version}`) })
    if (!reply.ok) return null
    const update: unknown = await reply.json()
    return isUpdate(update) ? update : null
  } catch (error) {
    console.warn('App update check failed', error)
    return null
  }
}
