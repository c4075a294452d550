import type { ToastConfig } from 'react-native-toast-message'

import { CustomToast } from './CustomToast'
import { UntilHidden } from './UntilHidden'

export const toastConfig: ToastConfig = {
  customType: ({ isVisible, text1, props }) => (
    <UntilHidden isVisible={isVisible}>
      <CustomToast text={text1} {...props} />
    </UntilHidden>
  ),
}
