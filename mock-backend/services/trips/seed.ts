/*
 * Fills the database with seven sample trips and the travellers, wishes, votes, plan items and
 * alerts that belong to them. Small helpers inside the seed write straight into the collections of
 * the store and link their records by the id of the trip that the first helper returns, so a trip
 * has to be made before anything that hangs on it. Dates are counted from the day of seeding,
 * which leaves one trip running, one over, one undated and the others ahead. The helpers share one
 * counter for ids, so the order of calls decides which id a record gets.
 */
import type { EntityType, TripEntity, TripSetting, VoteSide } from '@/services/records/trips'

import { daysAgo } from '../../daysAgo'
import { destinationOf, placeOf } from '../../destinations'
import type { Person, Seed } from '../../frame'
import { addAlert, type NotificationKind } from '../social/notify'
import { fullName } from '../social/profiles'
import { sampleCircles } from '../social/seed'
import { voteOf } from './reactions'
import { activityOffer, carOffer, type Days, flightOffer, stayOffer } from './sampleOffers'
import { allTravellers, planOf, type StoredTrip, tripsOf, voteKey, votesOf, wishlistOf } from './store'

/** Ids of the sample trips, which sample bookings refer to. */
export const sampleTrips = {
  charleston: '1f7a3c52-8b0e-4d96-a1c4-5e2d9b7f6031',
  tulum: '2c9e5d18-47fa-4b63-9d20-8a6f1c3e7b42',
  nashville: '3b60f7a9-1d25-4e8c-b7f3-0c94e2a5d853',
  reunion: '4d8127ce-6f93-4a0b-8e57-b1d3f60a9c64',
  japan: '5e04b9f1-c2a8-4376-95de-7f1a2b8c0d75',
  banff: '6a53d2e7-09b4-4fc1-a68e-3d7c5f9b1e86',
  rome: '7f92c8a4-5e61-4d07-b3fa-e60d1b4a2c97',
}

/**
 * Counts in days from today, with a negative first for a start in the past: daysFrom(-1, 4) runs
 * from daysAgo(1), yesterday, to daysAgo(-3), three days ahead. The days are cut from UTC
 * timestamps, the same form that statusOf compares as text.
 */
const daysFrom = (first: number, nights: number): Days => ({
  from: daysAgo(-first).toISOString().slice(0, 10),
  to: daysAgo(-first - nights)
    .toISOString()
    .slice(0, 10),
})

/**
 * Builds a new object on each call, so sample trips don't share a setting. The changes replace
 * whole values: a given TravelOptions list stands in for [1, 2, 3] and isn't merged with it.
 */
const setting = (changes: Partial<TripSetting> = {}): TripSetting => ({
  GroupType: 2,
  GroupPayType: 1,
  TravelOptions: [1, 2, 3],
  BudgetType: 2,
  AdultsCount: 6,
  ChildrenCount: null,
  IsOwnerGoing: true,
  ...changes,
})

export const seed: Seed = (db, people) => {
  const { planner, traveller, maya, liam, aisha, noah, sofia, kenji, grace, priya, chloe } = people
  let made = 0
  // The first id begins with a0000001 and the second with a0000002. A call inserted in the middle
  // shifts the ids of the later records; the trips themselves have fixed ids and don't use the
  // counter.
  const nextId = () => `a0${String(++made).padStart(6, '0')}-5a3e-4c17-9b82-6d1f0e7c4a29`

  // Days, picture and age are taken out because they are inputs and not fields of a stored trip.
  // The remaining values are spread last and so override the defaults, even with null.
  const trip = (
    id: string,
    by: Person,
    name: string,
    city: string,
    { days, picture, age, ...more }: Partial<StoredTrip> & { days?: Days; picture: string; age: number },
  ): StoredTrip =>
    (tripsOf(db)[id] = {
      id,
      plannerId: by.userId,
      name,
      image: `public/samples/${picture}.webp`,
      circleId: null,
      location: placeOf(destinationOf(city)),
      startDate: days?.from ?? null,
      endDate: days?.to ?? null,
      themeId: null,
      setting: setting(),
      inviteSentToCircleAt: null,
      lastGroupPlanReadySentOn: null,
      createdAt: daysAgo(age).toISOString(),
      ...more,
    })

  // The TripId in the data is what removeTraveller and the deletion of a trip match on when they
  // clear notifications, so an alert without it would outlive its trip.
  const alert = (to: Person, by: Person, about: StoredTrip, type: NotificationKind, days: number, data = {}) =>
    addAlert(
      db,
      to.userId,
      { Name: fullName(by), ImageUrl: by.avatarUrl },
      {
        type,
        title: about.name,
        imageUrl: about.image,
        entityId: about.id,
        data: { TripId: about.id, ...data },
      },
      daysAgo(days),
    )

  // Bypasses addTraveller, so no invitation alert arises here; those that the samples need are
  // written at the end of the seed. Travel options and a count of adults are filled in for a yes,
  // while a refusal and an open answer leave them blank.
  const invite = (
    to: StoredTrip,
    person: Person,
    isGoing: boolean | null,
    days: number,
    circleId: string | null = null,
  ) => {
    const id = nextId()
    allTravellers(db)[id] = {
      id,
      tripId: to.id,
      userId: person.userId,
      name: fullName(person),
      email: circleId ? '' : person.email,
      phone: '',
      circleId,
      isGoing,
      travelOptions: isGoing ? [1, 2] : [],
      adultsCount: isGoing ? 1 : null,
      childrenCount: null,
      invitedAt: daysAgo(days).toISOString(),
    }
  }

  // The rest element lets a vote carry several reactions after its side, as in [planner, 'LIKE',
  // 'LOVE', 'FIRE'].
  type Votes = [person: Person, side: VoteSide, ...reactions: string[]][]

  const wish = (to: StoredTrip, hotelId: number, days: Days, age: number, votes: Votes) => {
    const id = nextId()
    const createdAt = daysAgo(age).toISOString()
    wishlistOf(db)[id] = {
      id,
      tripId: to.id,
      entityId: String(hotelId),
      entityInfo: stayOffer(hotelId, days),
      createdAt,
    }
    for (const [{ userId }, side, ...reactions] of votes) {
      // The key joins item and user, so a person listed twice for one wish would keep just the
      // later vote.
      votesOf(db)[voteKey(id, userId)] = { tripId: to.id, itemId: id, userId, vote: voteOf(side, reactions) }
    }
  }

  const plan = (to: StoredTrip, entityType: EntityType, entityId: string, entityInfo: TripEntity, age: number) => {
    const id = nextId()
    planOf(db)[id] = { id, tripId: to.id, entityType, entityId, entityInfo, createdAt: daysAgo(age).toISOString() }
  }

  // Started yesterday and ends in three days, which makes statusOf answer Active whatever is
  // booked.
  const now = daysFrom(-1, 4)
  const charleston = trip(sampleTrips.charleston, planner, 'Long Weekend in Charleston', 'Charleston', {
    days: now,
    picture: 'place-17',
    age: 50,
    circleId: sampleCircles.wanderers,
    inviteSentToCircleAt: daysAgo(48).toISOString(),
  })
  // The const assertion keeps each pair a tuple; without it, person and isGoing would both get the
  // union of the two types. As the circle's invitation counts as sent, followCircle would remove a
  // listed person who isn't a member and add a member who is missing here.
  for (const [person, isGoing] of [
    [traveller, true],
    [maya, true],
    [liam, true],
    [aisha, false],
    [noah, true],
  ] as const) {
    invite(charleston, person, isGoing, 48, sampleCircles.wanderers)
  }
  wish(charleston, 700301, now, 40, [
    [traveller, 'LIKE', 'LOVE'],
    [maya, 'LIKE', 'PARTY'],
    [planner, 'LIKE', 'FIRE'],
  ])
  plan(charleston, 'stays', '700301', stayOffer(700301, now), 30)

  const retreat = daysFrom(24, 5)
  const tulum = trip(sampleTrips.tulum, planner, 'Tulum Wellness Retreat', 'Tulum', {
    days: retreat,
    picture: 'place-09',
    age: 30,
    themeId: 17,
    lastGroupPlanReadySentOn: daysAgo(3).toISOString(),
    setting: setting({ BudgetType: 3, TravelOptions: [1, 2, 3, 4], AdultsCount: 5 }),
  })
  for (const [person, isGoing] of [
    [traveller, true],
    [maya, true],
    [priya, true],
    [chloe, null],
  ] as const) {
    invite(tulum, person, isGoing, 28)
  }
  wish(tulum, 700101, retreat, 20, [
    [planner, 'LIKE', 'LOVE', 'FIRE'],
    [traveller, 'LIKE', 'PARTY'],
    [maya, 'LIKE', 'LOVE'],
    [priya, 'LIKE', 'PRESENT'],
  ])
  wish(tulum, 700102, retreat, 19, [
    [traveller, 'LIKE', 'IDEA'],
    [maya, 'DISLIKE', 'SAD'],
  ])
  wish(tulum, 700103, retreat, 18, [
    [planner, 'DISLIKE', 'CRY'],
    [priya, 'LIKE', 'FIRE'],
  ])
  const flight = flightOffer('SFO', 'CUN', retreat)
  plan(tulum, 'flight', flight.searchRequest.itineraryId!, flight, 5)
  // Repeats the hotel of the first wish above, so the same stay is on both the wishlist and the
  // plan.
  plan(tulum, 'stays', '700101', stayOffer(700101, retreat), 5)
  const kayak = activityOffer('Kayak Tour', 'Tulum', retreat)
  plan(tulum, 'activity', kayak.productCode, kayak, 4)
  const car = carOffer('IFAR', 'CUN', retreat)
  plan(tulum, 'car', String(car.Id), car, 1)

  const party = daysFrom(58, 3)
  const nashville = trip(sampleTrips.nashville, planner, 'Chloe’s Bachelorette Party', 'Nashville', {
    days: party,
    picture: 'place-10',
    age: 9,
    themeId: 2,
  })
  for (const [person, isGoing] of [
    [chloe, true],
    [priya, true],
    [aisha, null],
    [sofia, false],
  ] as const) {
    invite(nashville, person, isGoing, 8)
  }
  // Kept out of the loop because this invitation is a day old instead of eight, in step with the
  // alert about it below.
  invite(nashville, traveller, null, 1)
  wish(nashville, 700201, party, 6, [
    [chloe, 'LIKE', 'PARTY', 'FIRE'],
    [priya, 'LIKE', 'PARTY'],
  ])
  wish(nashville, 700202, party, 6, [
    [chloe, 'LIKE', 'LOVE'],
    [priya, 'DISLIKE', 'CRY'],
    [planner, 'LIKE', 'LOVE'],
  ])
  // Leaves one wish without votes, next to the two that have some.
  wish(nashville, 700203, party, 1, [])

  const summer = daysFrom(130, 7)
  const reunion = trip(sampleTrips.reunion, planner, 'Family Reunion by the Sea', 'San Diego', {
    days: summer,
    picture: 'place-01',
    age: 4,
    themeId: 7,
    setting: setting({ GroupType: 3, GroupPayType: 2, AdultsCount: 12, ChildrenCount: 5 }),
  })
  invite(reunion, traveller, null, 0.2)
  invite(reunion, grace, true, 3)

  // Has neither dates nor answers: the explicit null replaces the default setting, as for a trip
  // whose planner hasn't answered anything yet.
  trip(sampleTrips.japan, planner, 'Japan, One Day', 'Kyoto', { picture: 'activity-walk-02', age: 2, setting: null })

  // Runs from 75 to 69 days ago, so statusOf answers Past and the trip is left out of syncs with
  // circles.
  const skiing = daysFrom(-75, 6)
  const banff = trip(sampleTrips.banff, planner, 'Ski Week in Banff', 'Banff', {
    days: skiing,
    picture: 'place-12',
    age: 140,
    themeId: 18,
  })
  for (const person of [traveller, liam, kenji]) invite(banff, person, true, 135)

  const roman = daysFrom(41, 6)
  // Here the roles are swapped: the traveller plans the trip and the planner is an invitee with an
  // open answer.
  const rome = trip(sampleTrips.rome, traveller, 'Supper Club Goes to Rome', 'Rome', {
    days: roman,
    picture: 'place-11',
    age: 12,
    themeId: 19,
    circleId: sampleCircles.family,
    inviteSentToCircleAt: daysAgo(10).toISOString(),
  })
  for (const [person, isGoing] of [
    [planner, null],
    [sofia, true],
    [kenji, true],
    [grace, null],
  ] as const) {
    invite(rome, person, isGoing, 5, sampleCircles.family)
  }
  wish(rome, 700401, roman, 9, [
    [sofia, 'LIKE', 'LOVE'],
    [kenji, 'LIKE', 'IDEA'],
  ])
  wish(rome, 700402, roman, 9, [[traveller, 'LIKE', 'FIRE']])

  // The recipient comes first, then the person named as sender. Several ages repeat those of the
  // records above and should change with them: 0.2 and 1 are the ages of the two open invitations,
  // 3 that of lastGroupPlanReadySentOn and 18 that of the newest Tulum wish.
  alert(traveller, planner, reunion, 'TRIP_INVITATION_SENT', 0.2)
  alert(traveller, planner, nashville, 'TRIP_INVITATION_SENT', 1)
  alert(traveller, planner, tulum, 'TRIP_GROUP_PLAN_READY', 3)
  alert(traveller, planner, tulum, 'TRIP_NUDGE', 2, { NudgeType: 'book', IsPlanner: true })
  alert(traveller, planner, tulum, 'TRIP_ITINERARY_SAVED', 5)
  alert(traveller, planner, tulum, 'TRIP_NUDGE', 17, { NudgeType: 'vote', IsPlanner: true })
  alert(traveller, planner, tulum, 'TRIP_LIST_NEW_ITEM', 18)
  alert(traveller, planner, tulum, 'TRIP_NUDGE', 27, { NudgeType: 'confirm', IsPlanner: true })
  alert(planner, maya, tulum, 'TRIP_NUDGE', 21, { NudgeType: 'wish', IsPlanner: false })
  alert(planner, maya, tulum, 'TRIP_INVITATION_REPLY', 25)
  alert(planner, chloe, nashville, 'TRIP_LIST_VOTE', 0.4)
  alert(planner, priya, nashville, 'TRIP_NUDGE', 0.1, { NudgeType: 'plan', IsPlanner: false })
  alert(planner, traveller, rome, 'TRIP_INVITATION_SENT', 5)
}
