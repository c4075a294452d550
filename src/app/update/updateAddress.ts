import { settings } from '@/platform/settings'

const VERSION_FORM = /^\d+(\.\d+)* \(\d+\)$/

/** "1.0.11 (22)" is 1.0.11_22 in the name of its package. */
export const formatLatestAppVersionForApk = (version: string) =>
  version
    .replace(/\s*\(\s*/g, '_')
    .replace(/\s*\)\s*/g, '')
    .trim()

/**
 * Where the new version comes from: the package for Android, else the store's page. The version comes from an answer
 * that anybody could send, so one in another form leads to the folder only.
 */
export const getAppUpdateUrl = (system: string, version: string | null) => {
  if (system === 'ios') return settings.storePage
  const folder = `${settings.packageFolder.replace(/\/$/, '')}/`
  if (system !== 'android' || !version || !VERSION_FORM.test(version)) return folder
  return `${folder}app_release_${encodeURIComponent(formatLatestAppVersionForApk(version))}.apk`
}
