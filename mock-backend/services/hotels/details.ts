/*
 * Builds the detail page of a hotel from its static data. The texts and the list of facilities are
 * derived on each call from the hotel, its city and the sights around it, so nothing is stored
 * here. The stay only contributes the session id, and the caller's `picture` function turns photo
 * names into image URLs. Equal input gives an equal page, since the one random choice is seeded
 * with the hotel's id.
 */
import type { HotelDescription, HotelDetail, HotelFacility } from '@/services/records/hotels'

import { distanceBetween } from '../../cities'
import { facilities } from '../../facilities'
import { inSentence } from '../../landmarks'
import { seeded } from '../../seeded'
import { cornersOf, type Hotel, sightsOf } from './hotels'
import { type Stay, stayId } from './stay'

/**
 * The fee must agree with the city tax in the room prices, which also charges 2 dollars per night.
 */
export const houseRules = {
  fee: 'A city tax of 2 US dollars per night is paid at the hotel.',
  arrival: 'Please bring a photo ID and the card that you booked with.',
  quiet: 'Quiet hours are from 10 PM to 7 AM.',
}

/**
 * Writes the texts from the hotel's data. Sections about a pool or a restaurant appear only if the
 * hotel has that facility.
 */
const describe = (hotel: Hotel): HotelDescription[] => {
  const { name, city, category } = hotel
  // Sorted by distance from the hotel, not from the centre, because the texts name the two nearest
  // sights. The list is a sorted copy.
  const sights = sightsOf(city).toSorted((a, b) => distanceBetween(hotel, a) - distanceBetween(hotel, b))
  const has = (id: Hotel['facilities'][number]) => hotel.facilities.includes(id)
  // A city has at least five generic sights, so both names are found. The defaults satisfy the
  // type checker.
  const [nearest = '', second = ''] = sights.map(inSentence)
  // Returns a list of one or none, so that `has(…) && text` can be spread and a false condition
  // leaves no empty section.
  const section = (Title: string, Paragraph: string | false): HotelDescription[] =>
    Paragraph ? [{ Title, Paragraph }] : []
  return [
    ...section(
      'ShortDescription',
      `${name} welcomes you in ${city.city}, a short way from ${nearest}. ` +
        `Guests come back for its calm rooms and for people who know the neighborhood by heart.`,
    ),
    ...section(
      'FullDescription',
      `${name} is ${/^[AI]/.test(category) ? 'an' : 'a'} ${category.toLowerCase()} in ${city.city}, ${city.country}. Its rooms look onto quiet streets, ` +
        `and everything that brings people here is close: ${nearest}, ${second} and the places to eat ` +
        `around them. Groups find rooms next to each other, a place to sit together in the evening and a front desk ` +
        `that helps with tickets, tables and transport.`,
    ),
    ...section('LocationDescription', `The nearest sights are ${nearest} and ${second}. Buses stop around the corner.`),
    ...section(
      'AmenityDescription',
      `Among others: ${hotel.facilities
        .slice(0, 6)
        .map(id => facilities[id])
        .join(', ')}.`,
    ),
    ...section('RecreationDescription', has('2') && 'The pool is open from 8 AM to 9 PM, towels are provided.'),
    ...section('DiningDescription', has('6') && 'The restaurant cooks with what the market offers that day.'),
    ...section('RoomsDescription', 'All rooms have their own bathroom, a desk and a television.'),
    ...section('FeeDescription', houseRules.fee),
    ...section('checkin instructions', houseRules.arrival),
    ...section('know before you go', houseRules.quiet),
  ]
}

/**
 * Adds the check-in and check-out times as entries without a `FacilityName`. From 4 stars, guests
 * arrive from 3 PM and leave by 12 PM; below that it is 4 PM and 11 AM.
 */
const facilitiesOf = (hotel: Hotel): HotelFacility[] => {
  const hour = hotel.stars >= 4 ? 3 : 4
  return [
    ...hotel.facilities.map(id => ({ FacilityId: id, FacilityName: facilities[id], name: facilities[id] })),
    { FacilityId: 'check-in', name: `Check in from ${hour} PM` },
    {
      FacilityId: 'check-out',
      name: `Check out until ${hotel.stars >= 4 ? 12 : 11} ${hotel.stars >= 4 ? 'PM' : 'AM'}`,
    },
  ]
}

/**
 * Points of interest are the three corners near the hotel and the first 2 to 6 sights of the city.
 * The generator is created anew with the hotel's id, so the number stays the same on each request.
 */
export const detailOf = (hotel: Hotel, stay: Stay, picture: (name: string) => string): HotelDetail => {
  const { id, city } = hotel
  return {
    HotelId: id,
    DisplayName: hotel.name,
    PropertyCategory: hotel.category,
    StarRating: hotel.stars,
    Address: hotel.address,
    State: city.region,
    ZipCode: hotel.zipCode,
    CityName: city.city,
    CountryName: city.country,
    CountryCode: city.countryCode,
    Lat: hotel.lat,
    Lng: hotel.lng,
    Images: hotel.pictures.map((name, index) => ({ ImageUrl: picture(name), Priority: index + 1 })),
    Descriptions: describe(hotel),
    Facilities: facilitiesOf(hotel),
    PointOfInterests: [...cornersOf(hotel), ...sightsOf(city).slice(0, 2 + Math.floor(seeded(id)() * 5))].map(
      ({ lat, lng, ...sight }) => ({ ...sight, coordinates: { centerLatitude: lat, centerLongitude: lng } }),
    ),
    Reviews: hotel.rating ? [{ ReviewId: `wenlow-${id}` }] : [],
    TrSessionId: stayId(stay),
  }
}
