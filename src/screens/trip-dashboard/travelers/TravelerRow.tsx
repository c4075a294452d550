import EmptyImage from '@assets/marks/EmptyImage.png'

import { useAuthContext } from '@/services/contexts/AuthContext'
import { openProfile } from '@/services/utils/openers'
import { getImageCDNUrl } from '@/services/utils/urls'
import { AvatarWithSubHeader } from '@/ui'
import { colorPalette } from '@/ui/theme'

import { fullNameOf, type TravelerEntry } from '../shared/travelerEntries'

type Props = {
  entry: TravelerEntry
  /** In edit mode: whether this traveller is selected for removal. */
  isChecked?: boolean
  onCheck?: () => void
}

export const TravelerRow = ({ entry, isChecked, onCheck }: Props) => {
  const { userId, isPlanner, picture } = entry
  const ownId = useAuthContext().auth.user?.userId

  return (
    <AvatarWithSubHeader
      disablePress={!onCheck && !userId}
      fullName={fullNameOf(entry)}
      isChecked={isChecked}
      localImg={isPlanner ? EmptyImage : undefined}
      setSelectedContacts={onCheck ?? (() => openProfile(userId, ownId))}
      subHeader={isPlanner ? 'Planner' : undefined}
      subHeaderColor={{ color: colorPalette.cyan[900] }}
      uri={getImageCDNUrl(picture)}
      withoutCheckbox={!onCheck}
    />
  )
}
