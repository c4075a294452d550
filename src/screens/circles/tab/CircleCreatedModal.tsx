/*
 * Congratulates the user on a new circle and offers to plan a trip or open the circle. The id
 * decides whether the dialog exists, and local state whether it is visible, so a closed dialog
 * stays closed while the same id remains in the parameters.
 */
import { useEffect, useState } from 'react'

import { openScreen } from '@/platform/navigation'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { ModalPopUp } from '@/ui/popups/ModalPopUp'

type Props = {
  /** Id of the new circle; undefined after the wizard was cancelled. */
  circleId: string | undefined
  /**
   * The record may be missing; the details then open by id alone.
   */
  circle: Circle | undefined
}

export const CircleCreatedModal = ({ circleId, circle }: Props) => {
  const { setCurrentCircleDetails, clearNewCreatedCircle } = useCircleContext()
  const [welcomed, setWelcomed] = useState<string>()
  const [isVisible, setVisible] = useState(false)
  // Adjusts the state during rendering, so a new id shows the dialog without a first frame that
  // lacks it. It runs once per change of id: "a" after undefined opens the dialog, and undefined
  // after "a" hides it.
  if (welcomed !== circleId) {
    setWelcomed(circleId)
    setVisible(Boolean(circleId))
  }

  useEffect(() => clearNewCreatedCircle(), [circleId, clearNewCreatedCircle])

  if (!circleId) return null
  return (
    <ModalPopUp
      bottomTitleDesc="Search for destinations to plan your next adventure together!"
      isModalVisible={isVisible}
      primaryButtonNavigate={() =>
        openScreen('TripsStack', { screen: 'TravelersSize', params: { onlyCreateScreen: true, circleId } })
      }
      primaryButtonText="Start planning your trip"
      secondaryButtonNavigate={() => {
        if (circle) setCurrentCircleDetails(circle)
        openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId } })
      }}
      secondaryButtonText="Manage this Circle"
      setModalVisible={setVisible}
      title="Great job!"
      titleDesc="Now it's time to start having fun planning the first trip for your new Circle."
    />
  )
}
