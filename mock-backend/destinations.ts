import type { Place } from '@/services/records/trips'

export interface Destination {
  cityId: number
  city: string
  /** State or province, or "". */
  region: string
  country: string
  countryCode: string
  lat: number
  lng: number
}

type Row = [city: string, region: string, country: string, countryCode: string, lat: number, lng: number]

const rows: Row[] = [
  ['Las Vegas', 'Nevada', 'United States', 'US', 36.1716, -115.1391],
  ['Miami', 'Florida', 'United States', 'US', 25.7617, -80.1918],
  ['Nashville', 'Tennessee', 'United States', 'US', 36.1627, -86.7816],
  ['New Orleans', 'Louisiana', 'United States', 'US', 29.9511, -90.0715],
  ['New York', 'New York', 'United States', 'US', 40.7128, -74.006],
  ['Orlando', 'Florida', 'United States', 'US', 28.5384, -81.3789],
  ['San Diego', 'California', 'United States', 'US', 32.7157, -117.1611],
  ['Los Angeles', 'California', 'United States', 'US', 34.0522, -118.2437],
  ['San Francisco', 'California', 'United States', 'US', 37.7749, -122.4194],
  ['Chicago', 'Illinois', 'United States', 'US', 41.8781, -87.6298],
  ['Boston', 'Massachusetts', 'United States', 'US', 42.3601, -71.0589],
  ['Washington', 'District of Columbia', 'United States', 'US', 38.9072, -77.0369],
  ['Austin', 'Texas', 'United States', 'US', 30.2672, -97.7431],
  ['Denver', 'Colorado', 'United States', 'US', 39.7392, -104.9903],
  ['Scottsdale', 'Arizona', 'United States', 'US', 33.4942, -111.9261],
  ['Sedona', 'Arizona', 'United States', 'US', 34.8697, -111.761],
  ['Charleston', 'South Carolina', 'United States', 'US', 32.7765, -79.9311],
  ['Honolulu', 'Hawaii', 'United States', 'US', 21.3069, -157.8583],
  ['Seattle', 'Washington', 'United States', 'US', 47.6062, -122.3321],
  ['Salt Lake City', 'Utah', 'United States', 'US', 40.7608, -111.891],
  ['Cancún', 'Quintana Roo', 'Mexico', 'MX', 21.1619, -86.8515],
  ['Tulum', 'Quintana Roo', 'Mexico', 'MX', 20.2114, -87.4654],
  ['Punta Cana', 'La Altagracia', 'Dominican Republic', 'DO', 18.5601, -68.3725],
  ['Montego Bay', 'Saint James', 'Jamaica', 'JM', 18.4762, -77.8939],
  ['Toronto', 'Ontario', 'Canada', 'CA', 43.6532, -79.3832],
  ['Vancouver', 'British Columbia', 'Canada', 'CA', 49.2827, -123.1207],
  ['Banff', 'Alberta', 'Canada', 'CA', 51.1784, -115.5708],
  ['London', 'England', 'United Kingdom', 'GB', 51.5072, -0.1276],
  ['Edinburgh', 'Scotland', 'United Kingdom', 'GB', 55.9533, -3.1883],
  ['Paris', 'Île-de-France', 'France', 'FR', 48.8566, 2.3522],
  ['Rome', 'Lazio', 'Italy', 'IT', 41.9028, 12.4964],
  ['Florence', 'Tuscany', 'Italy', 'IT', 43.7696, 11.2558],
  ['Venice', 'Veneto', 'Italy', 'IT', 45.4408, 12.3155],
  ['Barcelona', 'Catalonia', 'Spain', 'ES', 41.3874, 2.1686],
  ['Lisbon', '', 'Portugal', 'PT', 38.7223, -9.1393],
  ['Amsterdam', 'North Holland', 'Netherlands', 'NL', 52.3676, 4.9041],
  ['Berlin', '', 'Germany', 'DE', 52.52, 13.405],
  ['Vienna', '', 'Austria', 'AT', 48.2082, 16.3738],
  ['Athens', 'Attica', 'Greece', 'GR', 37.9838, 23.7275],
  ['Santorini', 'South Aegean', 'Greece', 'GR', 36.3932, 25.4615],
  ['Reykjavík', '', 'Iceland', 'IS', 64.1466, -21.9426],
  ['Jerusalem', '', 'Israel', 'IL', 31.7683, 35.2137],
  ['Marrakesh', 'Marrakesh-Safi', 'Morocco', 'MA', 31.6295, -7.9811],
  ['Tokyo', '', 'Japan', 'JP', 35.6764, 139.65],
  ['Kyoto', 'Kyoto', 'Japan', 'JP', 35.0116, 135.7681],
  ['Ubud', 'Bali', 'Indonesia', 'ID', -8.5069, 115.2625],
  ['Queenstown', 'Otago', 'New Zealand', 'NZ', -45.0312, 168.6626],
  ['San José', '', 'Costa Rica', 'CR', 9.9281, -84.0907],
]

/** Popular destinations. All services share their ids, so new ones go to the end. */
export const destinations: Destination[] = rows.map(([city, region, country, countryCode, lat, lng], index) => ({
  cityId: 1001 + index,
  city,
  region,
  country,
  countryCode,
  lat,
  lng,
}))

/** Other cities have higher ids. */
export const isPopular = ({ cityId }: Pick<Destination, 'cityId'>) => cityId < 2000

export const destinationOf = (city: string) => {
  const found = destinations.find(one => one.city === city)
  if (!found) throw new Error(`There is no destination named ${city}.`)
  return found
}

/** "Miami, Florida, United States" */
export const fullNameOf = ({ city, region, country }: Destination) => [city, region, country].filter(Boolean).join(', ')

/** The city as the place service describes it. */
export const placeOf = (destination: Destination): Place => {
  const { cityId, city, region, country, countryCode, lat, lng } = destination
  return {
    place_id: `city-${cityId}`,
    name: city,
    formatted_address: fullNameOf(destination),
    vicinity: city,
    geometry: { location: { lat, lng } },
    address_components: [
      { long_name: city, short_name: city, types: ['locality', 'political'] },
      ...(region
        ? [{ long_name: region, short_name: region, types: ['administrative_area_level_1', 'political'] }]
        : []),
      { long_name: country, short_name: countryCode, types: ['country', 'political'] },
    ],
    types: ['locality', 'political'],
  }
}
