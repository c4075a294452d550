import { settings } from '@/platform/settings'

const VERSION_FORM = /^\d+(\.\d+)* \(\d+\)$/

/** "1.0.11 (22)" → "1.0.11_22" */
export const formatLatestAppVersionForApk = (version: string) =>
  version
    .replace(/\s*\(\s*/g, '_')
    .replace(/\s*\)\s*/g, '')
    .trim()

/**
 * Download URL of a version: the package on Android, the store page on iOS. The version text comes from an
 * unauthenticated response, so any other format leads to the folder.
 */
export const getAppUpdateUrl = (system: string, version: string | null) => {
  if (system === 'ios') return settings.storePage
  const folder = `${settings.packageFolder.replace(/\/$/, '')}/`
  if (system !== 'android' || !version || !VERSION_FORM.test(version)) return folder
  return `${folder}app_release_${encodeURIComponent(formatLatestAppVersionForApk(version))}.apk`
}
