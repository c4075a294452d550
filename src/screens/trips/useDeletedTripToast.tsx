import { useEffect } from 'react'

import { useScreen } from '@/platform/screenOf'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

type Deletion = { wasTripDeleted?: boolean; deletedTripName?: string }

/** Shows the toast of a deleted trip once. */
export const useDeletedTripToast = (params: Deletion | undefined) => {
  const navigation = useScreen<Deletion>()
  const name = params?.wasTripDeleted ? (params.deletedTripName ?? '') : undefined

  useEffect(() => {
    if (name === undefined) return
    navigation.setParams({ wasTripDeleted: undefined, deletedTripName: undefined })
    showDone({
      bottomOffset: 120,
      props: {
        leftIcon: () => <Icon color={colorPalette.error[900]} name="Trash" size={normalize(16)} />,
        messageComponent: () => (
          <>
            Trip: <Text style={{ fontWeight: '700' }}>{`"${name}"`}</Text> has been Deleted!
          </>
        ),
      },
      visibilityTime: 1000,
    })
  }, [name, navigation])
}
