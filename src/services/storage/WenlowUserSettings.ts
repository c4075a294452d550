import { AsyncStorageUtils } from './AsyncStorageUtils'

const isSeen = async (key: string, mark = 'true') => (await AsyncStorageUtils.getStringValue(key)) === mark
const setSeen = (key: string, mark = 'true') => AsyncStorageUtils.setStringValue(key, mark)
const setTime = (key: string, time = new Date().toISOString()) => AsyncStorageUtils.setStringValue(key, time)

const CIRCLES_SEEN_FROM_HOME = 'lastCirclesInvitesSeenFromHome'
const CIRCLES_SEEN_FROM_CIRCLES = 'lastCirclesInvitesSeenFromCircles'
const TRIP_INVITES_SEEN = 'LastTripInvitesSeen'
const BUILDER_TRIPS = 'tripInBuilderFlowList'

export const APP_UPGRADE_NOTIFY_RECEIVED_AT_KEY = 'appUpgradeNotifyReceivedAt'

/** Key that marks the welcome sheet of a trip as seen. */
export const tripVisitKey = (tripId: string) => `firstTimeTripOverview_${tripId}`

const builderTrips = async () => (await AsyncStorageUtils.getObjectValue<string[]>(BUILDER_TRIPS)) ?? []

/** Flags and times that screens keep between runs, shared by all accounts on the device. */
export class WenlowUserSettings {
  // Explanations that open once; `useFirstVisit` uses the same keys.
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
  static setHowSetExploreWorksSeen = () => setSeen('howExploreWorksSeen')
  static IsHowExploreWorksSeen = () => isSeen('howExploreWorksSeen')
  static setIsThemePopupSeen = () => setSeen('isThemePopupSeen')
  static isThemePopupSeen = () => isSeen('isThemePopupSeen')

  // Times when invitations were last seen: ISO texts, or null.
  static setLastCirclesInvitesSeenFromHome = (time?: string) => setTime(CIRCLES_SEEN_FROM_HOME, time)
  static getLastCirclesInvitesSeenFromHome = () => AsyncStorageUtils.getStringValue(CIRCLES_SEEN_FROM_HOME)
  static setLastCirclesInvitesSeenFromCircles = (time?: string) => setTime(CIRCLES_SEEN_FROM_CIRCLES, time)
  static getLastCirclesInvitesSeenFromCircles = () => AsyncStorageUtils.getStringValue(CIRCLES_SEEN_FROM_CIRCLES)
  static setLastTripInvitesSeen = (time?: string) => setTime(TRIP_INVITES_SEEN, time || undefined)
  static getLastTripInvitesSeen = () => AsyncStorageUtils.getStringValue(TRIP_INVITES_SEEN)

  // With a user id, these belong to that user.
  static setLastCircleSeen = (text: string, userId?: string) =>
    AsyncStorageUtils.setStringValue('lastCircleSeen', text, userId)
  static getLastCircleSeen = (userId?: string) => AsyncStorageUtils.getStringValue('lastCircleSeen', userId)
  static setLastAlertSeen = (text: string, userId?: string) =>
    AsyncStorageUtils.setStringValue('lastAlertSeen', text, userId)
  static getLastAlertSeen = (userId?: string) => AsyncStorageUtils.getStringValue('lastAlertSeen', userId)
  static setLastTripSeen = (text: string, userId?: string) =>
    AsyncStorageUtils.setStringValue('lastTripSeen', text, userId)
  static getLastTripSeen = (userId?: string) => AsyncStorageUtils.getStringValue('lastTripSeen', userId)
  static setAppUpgradeNotifyReceivedAt = (userId?: string) =>
    AsyncStorageUtils.setStringValue(APP_UPGRADE_NOTIFY_RECEIVED_AT_KEY, new Date().toISOString(), userId)
  static getAppUpgradeNotifyReceivedAt = (userId?: string) =>
    AsyncStorageUtils.getStringValue(APP_UPGRADE_NOTIFY_RECEIVED_AT_KEY, userId)
  static clearAppUpgradeNotifyReceivedAt = (userId?: string) =>
    AsyncStorageUtils.removeValue(APP_UPGRADE_NOTIFY_RECEIVED_AT_KEY, userId)

  // Trips created by name only, which still need the creation wizard.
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
