import { AsyncStorageUtils } from './AsyncStorageUtils'

const isSeen = async (key: string, mark = 'true') => (await AsyncStorageUtils.getStringValue(key)) === mark
const setSeen = (key: string, mark = 'true') => AsyncStorageUtils.setStringValue(key, mark)
const setTime = (key: string, time = new Date().toISOString()) => AsyncStorageUtils.setStringValue(key, time)

const CIRCLES_SEEN_FROM_HOME = 'lastCirclesInvitesSeenFromHome'
const CIRCLES_SEEN_FROM_CIRCLES = 'lastCirclesInvitesSeenFromCircles'
const TRIP_INVITES_SEEN = 'LastTripInvitesSeen'
const BUILDER_TRIPS = 'tripInBuilderFlowList'

const builderTrips = async () => (await AsyncStorageUtils.getObjectValue<string[]>(BUILDER_TRIPS)) ?? []

/** Small facts that screens remember between runs. They belong to the device, whoever signs in on it. */
export class WenlowUserSettings {
  // Explanations that open once.
  static setHowCirclesWorkScreenSeen = () => setSeen('howCirclesWorkScreenSeen')
  static isHowCirclesWorkScreenSeen = () => isSeen('howCirclesWorkScreenSeen')
  static setIsThemeOnboardingPopupSeen = () => setSeen('isThemeOnboardingPopupSeen')
  static isThemeOnboardingPopupSeen = () => isSeen('isThemeOnboardingPopupSeen')
  static setIsWhatAreTripsPopupSeen = () => setSeen('isWhatAreTripsPopupSeen')
  static isWhatAreTripsPopupSeen = () => isSeen('isWhatAreTripsPopupSeen')
  static setTripListMessageSeen = () => setSeen('tripListMessageSeen')
  static IsTripListMessageSeen = () => isSeen('tripListMessageSeen')
  static setTripPlanMessageSeen = () => setSeen('tripPlanMessageSeen')
  static IsTripPlanMessageSeen = () => isSeen('tripPlanMessageSeen')
  static setWhishListGuidelineSeen = () => setSeen('WhishListGuidelineSeen', 'True')
  static isWhishListGuidelineSeen = () => isSeen('WhishListGuidelineSeen', 'True')

  // When invitations were last looked at: ISO texts, or null on a fresh device.
  static setLastCirclesInvitesSeenFromHome = () => setTime(CIRCLES_SEEN_FROM_HOME)
  static getLastCirclesInvitesSeenFromHome = () => AsyncStorageUtils.getStringValue(CIRCLES_SEEN_FROM_HOME)
  static setLastCirclesInvitesSeenFromCircles = () => setTime(CIRCLES_SEEN_FROM_CIRCLES)
  static getLastCirclesInvitesSeenFromCircles = () => AsyncStorageUtils.getStringValue(CIRCLES_SEEN_FROM_CIRCLES)
  static setLastTripInvitesSeen = (time?: string) => setTime(TRIP_INVITES_SEEN, time || undefined)
  static getLastTripInvitesSeen = () => AsyncStorageUtils.getStringValue(TRIP_INVITES_SEEN)

  // Trips that were created by name alone and have not been through the creation wizard yet.
  static async addTripToBuilderFlowList(tripId: string) {
    const trips = await builderTrips()
    if (!trips.includes(tripId)) await AsyncStorageUtils.setObjectValue(BUILDER_TRIPS, [...trips, tripId])
  }

  static async isTripInBuilderFlowList(tripId: string) {
    return (await builderTrips()).includes(tripId)
  }

  static async removeTripFromBuilderFlowList(tripId: string) {
    const trips = await builderTrips()
    if (!trips.includes(tripId)) return
    await AsyncStorageUtils.setObjectValue(
      BUILDER_TRIPS,
      trips.filter(id => id !== tripId),
    )
  }
}
