import { settings } from '@/platform/settings'

const { operator, supportPhone, website } = settings

// The texts are written as `LegalText` reads them: [what is shown](what opens).
export const address = (label: string, target: string) => `[${label}](${target})`
export const page = (url: string) => address(url, url)

export const site = address(website, operator.site)
/** Stays on one line. */
export const unbroken = (text: string) => text.replaceAll(' ', '\u00a0')
export const phone = unbroken(supportPhone)
