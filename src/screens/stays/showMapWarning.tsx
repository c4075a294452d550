import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'
import { showToast, WARM_FACE } from '@/ui/toasts/showToast'

const Mark = () => <Icon color={colorPalette.info[900]} name="RadioChecked" size={16} />

export const showMapWarning = (text1: string) =>
  showToast({ text1, position: 'bottom', visibilityTime: 5000, props: { backgroundColor: WARM_FACE, leftIcon: Mark } })
