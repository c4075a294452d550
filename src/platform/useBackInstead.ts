import { useNavigation, usePreventRemove } from '@react-navigation/native'

/** Lets every way back, by key, gesture or browser, do what the screen's own control does instead. */
export const useBackInstead = (isActive: boolean, onBack: () => void) => {
  const navigation = useNavigation()
  usePreventRemove(isActive, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') onBack()
    else navigation.dispatch(action)
  })
}
