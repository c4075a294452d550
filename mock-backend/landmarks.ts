export interface Landmark {
  id: number
  name: string
  /** Second line in a list: "Paris, France". */
  area: string
  lat: number
  lng: number
}

type Row = [name: string, area: string, lat: number, lng: number]

const rows: Row[] = [
  ['Times Square', 'New York, United States', 40.758, -73.9855],
  ['Central Park', 'New York, United States', 40.7829, -73.9654],
  ['Statue of Liberty', 'New York, United States', 40.6892, -74.0445],
  ['Empire State Building', 'New York, United States', 40.7484, -73.9857],
  ['Brooklyn Bridge', 'New York, United States', 40.7061, -73.9969],
  ['Fremont Street Experience', 'Las Vegas, United States', 36.1705, -115.1437],
  ['Las Vegas Strip', 'Las Vegas, United States', 36.1147, -115.1728],
  ['Bayfront Park', 'Miami, United States', 25.7754, -80.1862],
  ['South Beach', 'Miami Beach, United States', 25.7826, -80.1341],
  ['Country Music Hall of Fame', 'Nashville, United States', 36.1583, -86.7761],
  ['Ryman Auditorium', 'Nashville, United States', 36.1612, -86.7785],
  ['French Quarter', 'New Orleans, United States', 29.9584, -90.0644],
  ['Lake Eola Park', 'Orlando, United States', 28.5435, -81.3727],
  ['Balboa Park', 'San Diego, United States', 32.7341, -117.1446],
  ['Griffith Observatory', 'Los Angeles, United States', 34.1184, -118.3004],
  ['Golden Gate Bridge', 'San Francisco, United States', 37.8199, -122.4783],
  ['Millennium Park', 'Chicago, United States', 41.8826, -87.6226],
  ['Navy Pier', 'Chicago, United States', 41.8917, -87.6086],
  ['Fenway Park', 'Boston, United States', 42.3467, -71.0972],
  ['Lincoln Memorial', 'Washington, United States', 38.8893, -77.0502],
  ['Red Rocks Amphitheatre', 'Denver, United States', 39.6654, -105.2057],
  ['Rainbow Row', 'Charleston, United States', 32.7755, -79.927],
  ['Waikiki Beach', 'Honolulu, United States', 21.2766, -157.8278],
  ['Space Needle', 'Seattle, United States', 47.6205, -122.3493],
  ['Grand Canyon National Park', 'Arizona, United States', 36.0544, -112.1401],
  ['Tulum Ruins', 'Tulum, Mexico', 20.2149, -87.429],
  ['CN Tower', 'Toronto, Canada', 43.6426, -79.3871],
  ['Stanley Park', 'Vancouver, Canada', 49.3017, -123.1417],
  ['Tower of London', 'London, United Kingdom', 51.5081, -0.0759],
  ['Buckingham Palace', 'London, United Kingdom', 51.5014, -0.1419],
  ['Edinburgh Castle', 'Edinburgh, United Kingdom', 55.9486, -3.1999],
  ['Eiffel Tower', 'Paris, France', 48.8584, 2.2945],
  ['Louvre Museum', 'Paris, France', 48.8606, 2.3376],
  ['Notre-Dame Cathedral', 'Paris, France', 48.853, 2.3499],
  ['Colosseum', 'Rome, Italy', 41.8902, 12.4922],
  ['Trevi Fountain', 'Rome, Italy', 41.9009, 12.4833],
  ['Ponte Vecchio', 'Florence, Italy', 43.768, 11.2531],
  ["St Mark's Square", 'Venice, Italy', 45.4342, 12.3385],
  ['Sagrada Família', 'Barcelona, Spain', 41.4036, 2.1744],
  ['Belém Tower', 'Lisbon, Portugal', 38.6916, -9.216],
  ['Anne Frank House', 'Amsterdam, Netherlands', 52.3752, 4.884],
  ['Brandenburg Gate', 'Berlin, Germany', 52.5163, 13.3777],
  ['Schönbrunn Palace', 'Vienna, Austria', 48.1845, 16.3122],
  ['Acropolis of Athens', 'Athens, Greece', 37.9715, 23.7257],
  ['Western Wall', 'Jerusalem, Israel', 31.7767, 35.2345],
  ['Jemaa el-Fnaa', 'Marrakesh, Morocco', 31.6258, -7.9892],
  ['Tokyo Tower', 'Tokyo, Japan', 35.6586, 139.7454],
  ['Fushimi Inari Shrine', 'Kyoto, Japan', 34.9671, 135.7727],
  ['Mount Everest', 'Nepal', 27.9881, 86.925],
]

/** Sights that the place search knows by name. */
export const landmarks: Landmark[] = rows.map(([name, area, lat, lng], index) => ({
  id: 1 + index,
  name,
  area,
  lat,
  lng,
}))

const withArticle =
  /^(Colosseum|CN Tower|Eiffel Tower|Sagrada Família)$|\b(Bridge|Statue|Building|Strip|Hall|Auditorium|Quarter|Memorial|Needle|Tower of|Museum|Fountain|House|Gate|Acropolis|Wall|Ruins|Observatory|Experience|Shrine|Center|Station|Garden|Market)\b/

/** With its article: "the Eiffel Tower", "Central Park". */
export const inSentence = ({ name }: Pick<Landmark, 'name'>) => (withArticle.test(name) ? `the ${name}` : name)
