import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'
import { SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

const Mark = () => <Icon color={colorPalette.info[900]} name="RadioChecked" size={16} />

export const showMapWarning = (text1: string) =>
  showToast({
    text1,
    position: 'bottom',
    visibilityTime: 5000,
    props: { backgroundColor: SUCCESS_BACKGROUND, leftIcon: Mark },
  })
