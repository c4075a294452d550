/*
 * Builds, once on import, the link markup and the phone number that the privacy policy and the
 * terms share. `link` escapes nothing, so a label with `]` or a target with `)` would break the
 * markup.
 */
import { settings } from '@/platform/settings'
import { unbroken } from '@/services/utils/texts'

const { operator, supportPhone, website } = settings

// Links in the syntax of `LegalText`: [text](target).
export const link = (label: string, target: string) => `[${label}](${target})`
export const page = (url: string) => link(url, url)

export const site = link(website, operator.site)
/**
 * `legalTexts.test.tsx` counts this exact value in the rendered pages, so the texts insert it and
 * not `supportPhone` itself.
 */
export const phone = unbroken(supportPhone)
