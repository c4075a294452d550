import { useState } from 'react'

import { wait } from '@/platform/wait'
import { useCreateTripVoteMutation } from '@/services/api/tripsApi'
import type { TripVote, Vote, WishlistItem } from '@/services/records/trips'
import { showNotSaved } from '@/services/utils/failure'
import { truncateText } from '@/services/utils/texts'
import { Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { colorPalette } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

import { Thumb } from '../shared/Thumb'

/** The sheet has closed by then. */
const TOAST_AFTER_MS = 1000

/** Saves votes and returns the pending vote of an item. */
export const useSaveVote = (tripId: string) => {
  const [createTripVote] = useCreateTripVoteMutation()
  const { save } = useSave()
  const [sent, setSent] = useState<TripVote[]>([])

  const saveVote = async ({ TripListId: tripListId, EntityInfo: { DisplayName } }: WishlistItem, voteType: Vote) => {
    const closed = wait(TOAST_AFTER_MS)
    const body = { tripListId, voteType }
    setSent(before => [...before, body])
    const isSaved = await save(() => createTripVote({ tripId, body }).unwrap(), { onFailure: showNotSaved })
    setSent(before => before.filter(vote => vote !== body))
    if (!isSaved) return
    await closed
    showToast({
      visibilityTime: 5000,
      props: {
        backgroundColor: colorPalette.white,
        leftIcon: () => <Thumb color="yellow" size={20} />,
        messageComponent: () => (
          <>
            You voted on <Text style={{ fontWeight: '700' }}>{truncateText(DisplayName, 18)}</Text>!
          </>
        ),
      },
    })
  }
  const sentVote = (id: string | undefined) => sent.findLast(({ tripListId }) => tripListId === id)?.voteType
  return { saveVote, sentVote }
}

export type PendingVotes = ReturnType<typeof useSaveVote>
