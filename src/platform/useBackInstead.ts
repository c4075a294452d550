import { useNavigation, usePreventRemove } from '@react-navigation/native'

/** Replaces every way back (key, gesture, browser) by the screen's own action. */
export const useBackInstead = (isActive: boolean, onBack: () => void) => {
  const navigation = useNavigation()
  usePreventRemove(isActive, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') onBack()
    else navigation.dispatch(action)
  })
}
