/*
 * Generates the flight connections between two airports for a day. For each airline it looks for
 * direct, one-stop and two-stop routes over its hubs, falls back to a detour if no airline has
 * one, and turns each route into one to three journeys with times, fare and seats. Two seeded
 * generators supply the variation: one without the date for the timetable, one with it for the
 * market. The result is free of duplicates, sorted by value and cut to a maximum length.
 */
import { arcBetween } from '@/services/utils/arcBetween'
import { MINUTE } from '@/services/utils/durations'

import { type Airport, airportByCode } from '../../airports'
import { seeded, seedOf } from '../../seeded'
import { toCents } from '../../toCents'
import { type Airline, airlines } from './airlines'
import { momentOf } from './clock'

export interface Flight {
  airline: Airline
  number: string
  from: Airport
  to: Airport
  /** Moments, in milliseconds. */
  departs: number
  lands: number
}

/** A connection between two airports on one day. */
export interface Journey {
  /** Stable for the same flights on the same day. */
  id: string
  flights: Flight[]
  /** For an adult in Economy, in US dollars. */
  fare: number
  seats: number
}

const MOST_JOURNEYS = 36

/** In kilometres. */
const flyingDistance = (from: Airport, to: Airport) => 6371 * arcBetween(from, to)

/** Degrees of longitude to the east, by the shorter way round. */
const eastward = (from: Airport, to: Airport) => ((to.lng - from.lng + 540) % 360) - 180

const flyingMinutes = (from: Airport, to: Airport) => {
  const distance = flyingDistance(from, to)
  // The jet stream shortens flights to the east.
  const wind = distance < 1500 ? 1 : 1 - 0.06 * Math.sign(eastward(from, to))
  // Fixed time on the ground plus cruising, rounded to five minutes. For 1360 km that is 38 + 100
  // = 138, so 140 minutes. Over 6800 km it is 510 minutes eastward and 570 westward.
  return Math.round((38 + (distance / 13.6) * wind) / 5) * 5
}

const hubsOf = (airline: Airline) => airline.hubs.flatMap(code => airportByCode(code) ?? [])

const SHORTEST = 110

/** Small airports have flights to nearby hubs only. */
const serves = ({ reach }: Airline, hub: Airport, other: Airport) => {
  const distance = flyingDistance(hub, other)
  // A small airport is served up to 2800 km from the hub, even by an airline with a longer reach.
  return distance > SHORTEST && distance <= (other.isLarge ? reach : Math.min(reach, 2800))
}

type Route = { airline: Airline; stops: Airport[] }

const lengthOf = ({ stops }: Route) =>
  stops.slice(1).reduce((sum, stop, index) => sum + flyingDistance(stops[index] ?? stop, stop), 0)

const shortest = (routes: Route[], most: number) =>
  routes
    .map(route => ({ route, length: lengthOf(route) }))
    .sort((a, b) => a.length - b.length)
    .slice(0, most)
    .map(({ route }) => route)

const routesOf = (airline: Airline, from: Airport, to: Airport, direct: number): Route[] => {
  const hubs = hubsOf(airline)
  // Compares objects, not codes, so from and to have to be the same objects that airportByCode
  // returns.
  const isHub = (airport: Airport) => hubs.includes(airport)
  // A direct flight needs a hub of the airline at one end at least.
  const hasDirect = (isHub(from) && serves(airline, from, to)) || (isHub(to) && serves(airline, to, from))
  const inner = hubs.filter(hub => hub !== from && hub !== to)
  const reached = inner.filter(hub => serves(airline, hub, from))
  const reaching = inner.filter(hub => serves(airline, hub, to))
  const within = (limit: number) => (route: Route) => lengthOf(route) <= limit
  // Takes the two shortest and then drops those with too long a detour. With 1000 km direct, up to
  // 1800 km are allowed.
  const oneStop = shortest(
    reached.filter(hub => reaching.includes(hub)).map(hub => ({ airline, stops: [from, hub, to] })),
    2,
  ).filter(within(direct * 1.35 + 450))
  // Two-stop routes are tried only if the airline has neither a direct nor a one-stop route. Up to
  // 600 km, one-stop routes are left out of the result.
  if (hasDirect || oneStop.length) {
    return [...(hasDirect ? [{ airline, stops: [from, to] }] : []), ...(direct > 600 ? oneStop : [])]
  }
  return shortest(
    reached.flatMap(first =>
      reaching
        .filter(second => second !== first && serves(airline, first, second))
        .map(second => ({ airline, stops: [from, first, second, to] })),
    ),
    1,
  ).filter(within(direct * 1.5 + 800))
}

/** Adds a detour over hubs if there is no other connection. */
const longWay = (from: Airport, to: Airport): Route[] => {
  // Ignores whether the airline really serves both legs, so that distant small airports get a
  // connection too. The check for three different stops drops hubs that are themselves the start
  // or the destination.
  const around = airlines
    .filter(({ reach }) => reach > 10_000)
    .flatMap(airline => hubsOf(airline).map(hub => ({ airline, stops: [from, hub, to] })))
    .filter(({ stops }) => new Set(stops).size === 3)
  return shortest(around, 3)
}

/**
 * Indexed by getUTCDay, so the list starts with Sunday.
 */
const dayFactors = [1.14, 1, 0.92, 0.92, 1, 1.13, 1.02]

const fareOf = (route: Route, day: string, direct: number, taste: number) => {
  const weekday = new Date(`${day}T00:00:00Z`).getUTCDay()
  // 1000 km give 42 + 45 = 87 dollars; 5000 km give 42 + 225 + 85 = 352.
  const plain = 42 + direct * 0.045 + (direct > 4600 ? 85 : 0)
  // Picked by the number of changes: direct flights cost more, each change makes the journey
  // cheaper.
  const comfort = [1.06, 0.95, 0.9][route.stops.length - 2] ?? 0.9
  const brand = route.airline.isLowCost ? 0.74 : 1
  return toCents(plain * comfort * brand * (dayFactors[weekday] ?? 1) * (0.86 + taste * 0.34))
}

const journeyOn = (route: Route, slot: number, slots: number, day: string, direct: number): Journey => {
  const { airline, stops } = route
  const path = stops.map(({ code }) => code).join('')
  // Only prices and free seats depend on the date.
  const timetable = seeded(seedOf(`${airline.code}${path}${slot}`))
  const market = seeded(seedOf(`${airline.code}${path}${slot}${day}`))
  const [first, last] = [stops[0]!, stops.at(-1)!]
  // Long flights to the east leave in the evening, so connecting flights leave earlier.
  const isOvernight = direct > 4600 && eastward(first, last) > 25
  const changes = stops.length - 2
  // Each change moves the latest departure forward. By day that is 21:00 for a direct flight,
  // 17:00 with one change and 13:00 with two.
  const [earliest, latest] = isOvernight ? [15 * 60, (23 - 2 * changes) * 60] : [6 * 60, (21 - 4 * changes) * 60]
  const span = (latest - earliest) / slots
  // Each slot has its own part of the window, so departures spread over the day. Three slots
  // between 6:00 and 21:00 get five hours each.
  const leaves = Math.round((earliest + span * (slot + timetable())) / 5) * 5
  // Only the first departure is converted from local time. Later flights add durations to this
  // moment, so time zones on the way need no care.
  let moment = momentOf(day, leaves, first.zone)
  const flights = stops.slice(1).map((to, index): Flight => {
    const from = stops[index]!
    const departs = moment
    const lands = departs + flyingMinutes(from, to) * MINUTE
    const isAbroad = from.countryCode !== to.countryCode
    // Time to change planes, longer after a flight across a border. The draws from timetable
    // follow a fixed order of departure, then change and number for each flight; an extra draw in
    // between would alter all later values.
    moment = lands + Math.round(((isAbroad ? 75 : 45) + timetable() * 150) / 5) * 5 * MINUTE
    return { airline, number: String(100 + Math.floor(timetable() * 2800)), from, to, departs, lands }
  })
  return {
    id: [...flights.map(({ number }) => airline.code + number), day.replaceAll('-', '')].join('-'),
    flights,
    fare: fareOf(route, day, direct, market()),
    // Enough seats for the largest group of a search.
    seats: 9 + Math.floor(market() * 12),
  }
}

/**
 * From first departure to last landing, waiting times included; 0 without flights.
 */
export const minutesOf = ({ flights }: Journey) => ((flights.at(-1)?.lands ?? 0) - (flights[0]?.departs ?? 0)) / MINUTE

/** Ranks by price, duration and stops. */
const costOf = (journey: Journey) => journey.fare + minutesOf(journey) * 0.45 + journey.flights.length * 30

/**
 * An hour weighs as much as 27 dollars and each flight 30. A direct flight for 300 dollars in 300
 * minutes scores 465 and comes before a one-stop journey for 280 in 420 minutes, which scores 529.
 */
export const byValue = (a: Journey, b: Journey) => costOf(a) - costOf(b)

/** All connections between two airports on a date, "yyyy-MM-dd". */
export const journeysOf = (from: Airport, to: Airport, day: string): Journey[] => {
  const direct = flyingDistance(from, to)
  if (direct < SHORTEST) return []
  const regular = airlines.flatMap(airline => routesOf(airline, from, to, direct))
  const routes = regular.length ? regular : longWay(from, to)
  const journeys = routes.flatMap(route => {
    const isBusy = from.isLarge && to.isLarge && direct < 4600 && route.stops.length === 2
    // Direct flights between two large airports less than 4600 km apart run three times a day,
    // other direct flights twice, connections once.
    const slots = isBusy ? 3 : route.stops.length === 2 ? 2 : 1
    return Array.from({ length: slots }, (_, slot) => journeyOn(route, slot, slots, day, direct))
  })
  // The id is the key, so of two journeys with the same flight numbers on that day only the later
  // one stays.
  const unique = new Map(journeys.map(journey => [journey.id, journey]))
  return [...unique.values()].sort(byValue).slice(0, MOST_JOURNEYS)
}
