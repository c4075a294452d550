import { useEffect } from 'react'
import HostedToast, {
  type BaseToastProps,
  ErrorToast,
  InfoToast,
  SuccessToast,
  type ToastConfig,
  type ToastConfigParams,
} from 'react-native-toast-message'

import { subscribeToAlerts } from '@/platform/alert'
import { navigationRef } from '@/platform/navigation'
import { Overlay } from '@/platform/overlay'
import { onOverlayChange } from '@/platform/overlayStack'
import { colorPalette } from '@/ui/theme/colorPalette'
import { typefaceStyle } from '@/ui/theme/typeface'

import { placeToast } from './showToast'
import { toastConfig } from './toastConfig'
import { onToastOffsetChange } from './toastOffsets'
import { UntilHidden } from './UntilHidden'

const inAppStyle = (Plain: React.ComponentType<BaseToastProps>) =>
  function PlainToast({ isVisible, ...toast }: ToastConfigParams<unknown>) {
    return (
      <UntilHidden isVisible={isVisible}>
        <Plain
          {...toast}
          text1Style={{ ...typefaceStyle('700'), color: colorPalette.black[900], fontSize: 14 }}
          text2NumberOfLines={2}
          text2Style={{ ...typefaceStyle('400'), color: colorPalette.black[500], fontSize: 13 }}
        />
      </UntilHidden>
    )
  }

const config: ToastConfig = {
  error: inAppStyle(ErrorToast),
  info: inAppStyle(InfoToast),
  success: inAppStyle(SuccessToast),
  ...toastConfig,
}

/** Toast host. Last in the root, so that toasts show above screens and sheets. */
export const ToastHost = () => {
  useEffect(() => {
    const stops = [
      navigationRef.addListener('state', placeToast),
      onOverlayChange(placeToast),
      subscribeToAlerts(placeToast),
      onToastOffsetChange(placeToast),
    ]
    return () => stops.forEach(stop => stop())
  }, [])
  return (
    <Overlay>
      <HostedToast config={config} />
    </Overlay>
  )
}
