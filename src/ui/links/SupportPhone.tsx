import { openAddress } from '@/platform/openAddress'
import { settings } from '@/platform/settings'
import { Text, type TextProps } from '@/ui/text/Text'

const { supportPhone } = settings
const NO_BREAK = '\u00a0'

/** The number of the support line, which calls it. */
export const SupportPhone = (props: Omit<TextProps, 'children' | 'onPress' | 'role'>) => (
  <Text {...props} onPress={() => openAddress(`tel:${supportPhone.replaceAll(' ', '')}`)} role="link">
    {supportPhone.replaceAll(' ', NO_BREAK)}
  </Text>
)
