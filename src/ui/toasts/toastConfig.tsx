import type { ToastConfig } from 'react-native-toast-message'

import { CustomToast } from './CustomToast'
import { UntilHidden } from './UntilHidden'

/** How the app's own kind of toast is drawn. */
export const toastConfig: ToastConfig = {
  customType: ({ isVisible, text1, props }) => (
    <UntilHidden isVisible={isVisible}>
      <CustomToast text={text1} {...props} />
    </UntilHidden>
  ),
}
