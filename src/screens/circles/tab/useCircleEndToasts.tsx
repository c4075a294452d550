/*
 * Shows a toast when the route parameters carry the name of a circle that was just deleted or
 * left. Each name has its own effect, which clears the parameter and then shows the toast. The
 * calling screen has to accept both parameters on its route.
 */
import { useEffect } from 'react'

import { useScreen } from '@/platform/screenOf'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

type Names = { deletedCircleName?: string; leftCircleName?: string }

/** Toasts after a circle was deleted or left. */
export const useCircleEndToasts = ({ deletedCircleName, leftCircleName }: Names) => {
  const navigation = useScreen<Names>()

  useEffect(() => {
    if (!deletedCircleName) return
    // Clearing makes the effect run once more, and that run ends at the check above. Without it,
    // the name would remain in the route and bring the toast back on a new mount. The toast still
    // has the name from this run's closure.
    navigation.setParams({ deletedCircleName: undefined })
    showToast({
      bottomOffset: 110,
      props: {
        leftIcon: () => <Icon color={colorPalette.error[900]} name="Trash" size={16} />,
        messageComponent: () => (
          <>
            {'You have deleted the Circle:\n'}
            <Text style={{ fontWeight: '700' }}>{deletedCircleName}</Text>
          </>
        ),
      },
      visibilityTime: 5000,
    })
  }, [deletedCircleName, navigation])

  useEffect(() => {
    if (!leftCircleName) return
    // Cleared for the same reason, and it lets a later circle of the same name be announced too.
    navigation.setParams({ leftCircleName: undefined })
    showToast({
      bottomOffset: 50,
      props: {
        messageComponent: () => (
          <>
            You have left the Circle, <Text style={{ fontWeight: '700' }}>{`${leftCircleName}.`}</Text>
          </>
        ),
      },
      visibilityTime: 5000,
    })
  }, [leftCircleName, navigation])
}
