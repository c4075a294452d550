import { Icon } from '@/ui/icon/Icon'
import { colorPalette } from '@/ui/theme'

import { SUCCESS_BACKGROUND, showToast } from './showToast'

const Tick = () => <Icon color={colorPalette.success[800]} name="RadioChecked" size={16} />

/** Shows a success toast. */
export const showDone = ({ props, ...request }: Parameters<typeof showToast>[0]) =>
  showToast({
    visibilityTime: 5000,
    ...request,
    props: { backgroundColor: SUCCESS_BACKGROUND, leftIcon: Tick, ...props },
  })
