import { settings } from '@/platform/settings'
import { unbroken } from '@/services/utils/texts'

const { operator, supportPhone, website } = settings

// The texts are written as `LegalText` reads them: [what is shown](what opens).
export const address = (label: string, target: string) => `[${label}](${target})`
export const page = (url: string) => address(url, url)

export const site = address(website, operator.site)
export const phone = unbroken(supportPhone)
