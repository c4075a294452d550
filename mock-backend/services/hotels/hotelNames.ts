// biome-ignore-all format: tables read best in rows
/** Name endings by category of hotel. */
export const endings = [
  ['Hotel', 'Hotel'],
  ['Suites', 'Hotel'],
  ['Inn', 'Inn'],
  ['Resort & Spa', 'Resort'],
  ['Apartments', 'Apartment'],
  ['Boutique Hotel', 'Boutique hotel'],
  ['Guesthouse', 'Guest house'],
  ['Plaza Hotel', 'Hotel'],
  ['Lodge', 'Lodge'],
  ['Bed & Breakfast', 'Bed and breakfast'],
  ['Park Hotel', 'Hotel'],
  ['Hostel', 'Hostel'],
] as const

/**
 * Union of the second column, which `as const` keeps as literal types. Several endings share a
 * category: "Suites" and "Plaza Hotel" are both "Hotel". A new category also needs an entry in the
 * table of stars, or the types no longer match.
 */
export type Category = (typeof endings)[number][1]

/**
 * Vocabulary of one language, used for all hotels of a country.
 */
interface Words {
  /**
   * Each language has 24 names. With 12 endings that makes 288 pairs, more than the 220 hotels
   * that a city can have, so no generated name repeats within a city. Fewer than 19 names would be
   * too few.
   */
  names: string[]
  /**
   * The lists may differ in length, because a street is picked by the length of its list.
   */
  streets: string[]
  /**
   * Puts number and street in the order that is usual in the language.
   */
  address: (street: string, number: number) => string
}

/**
 * Also the fallback for countries that no entry of `speakers` lists.
 */
const english: Words = {
  names: [
    'Willow Court', 'Harbor Light', 'Blue Heron', 'Golden Lantern', 'Marigold', 'Silver Birch', 'Northgate', 'Juniper',
    'Cedar & Stone', 'Magnolia', 'Copper Kettle', 'Old Mill', 'Wrenfield', 'Sunstone', 'Orchard House', 'Riverbend',
    'Larkspur', 'Foxglove', 'Beacon Hill', 'Hazelwood', 'Amber Court', 'Kingfisher', 'Ivy Gate', 'Brightwater',
  ],
  streets: ['Market Street', 'Church Street', 'Park Avenue', 'Station Road', 'Mill Lane', 'Harbor Drive', 'High Street', 'Garden Street'],
  // Number first: "12 Market Street".
  address: (street, number) => `${number} ${street}`,
}

const spanish: Words = {
  names: [
    'Casa Luna', 'Las Palmas', 'Villa Rosa', 'El Mirador', 'Casa del Sol', 'La Ceiba', 'Los Naranjos', 'Patio Azul',
    'Flor de Sal', 'Santa Lucía', 'La Golondrina', 'Monte Verde', 'Puerta Vieja', 'El Jardín', 'Bahía Clara', 'Tres Fuentes',
    'La Candela', 'Sol y Sombra', 'Agua Dulce', 'Torre Blanca', 'Los Almendros', 'La Paloma', 'Río Alto', 'Casa Mariposa',
  ],
  streets: ['Calle Mayor', 'Avenida Central', 'Calle del Sol', 'Paseo del Mar', 'Calle Real', 'Plaza Nueva'],
  // Number last: "Calle Mayor 12".
  address: (street, number) => `${street} ${number}`,
}

const french: Words = {
  names: [
    'Belle Rive', 'Les Tilleuls', 'Petit Jardin', 'La Colombe', 'Vieux Port', 'Clair de Lune', 'Les Arcades', 'Bellevue',
    'Saint-Clément', 'Le Marronnier', 'Trois Ponts', 'La Verrière', 'Fontaine Bleue', 'Les Lilas', 'Montclair', 'La Lanterne',
    'Quai des Arts', 'Bois Joli', 'Le Moulin', 'Rive Douce', 'La Glycine', 'Grand Cerf', 'Les Remparts', 'Aubépine',
  ],
  streets: ['Rue des Fleurs', 'Rue du Marché', 'Avenue de la Gare', 'Rue Saint-Michel', 'Quai du Port', 'Rue du Moulin'],
  // Number first, as in English: "12 Rue du Moulin".
  address: (street, number) => `${number} ${street}`,
}

const italian: Words = {
  names: [
    'Bella Vista', 'Corte Antica', 'Villa dei Pini', 'La Lanterna', 'Casa Verde', 'San Marco', 'Il Glicine', 'Ponte Vecchio',
    'Le Rondini', 'Torre Rossa', 'Giardino Segreto', 'La Fontana', 'Sole e Luna', 'Borgo Alto', 'Il Melograno', 'Santa Chiara',
    'Riva Azzurra', 'Le Magnolie', 'Palazzo Fiore', 'Il Gabbiano', 'Campo Reale', 'La Loggia', 'Monte Chiaro', 'Gli Ulivi',
  ],
  streets: ['Via Roma', 'Via Garibaldi', 'Corso Italia', 'Via del Mercato', 'Via dei Fiori', 'Viale della Stazione'],
  // Number last: "Via Roma 12".
  address: (street, number) => `${street} ${number}`,
}

const german: Words = {
  names: [
    'Lindenhof', 'Goldener Hirsch', 'Am Stadtpark', 'Rosengarten', 'Zum Anker', 'Seeblick', 'Alte Mühle', 'Schlossblick',
    'Birkenhain', 'Weisses Ross', 'Am Marktplatz', 'Sonnenhof', 'Kastanie', 'Drei Linden', 'Blaue Gans', 'Domblick',
    'Eichenhof', 'Am Wall', 'Grüner Baum', 'Zur Brücke', 'Morgenstern', 'Waldfrieden', 'Nordlicht', 'Kranich',
  ],
  streets: ['Hauptstraße', 'Bahnhofstraße', 'Gartenweg', 'Marktplatz', 'Lindenallee', 'Schulstraße'],
  // Number last: "Hauptstraße 12".
  address: (street, number) => `${street} ${number}`,
}

/**
 * Country codes are in capitals and separated by single spaces, since the lookup splits the text
 * and compares whole codes. The first match wins, so a country with several languages belongs in
 * one row: CH gets German names and BE French ones.
 */
const speakers: [Words, string][] = [
  [spanish, 'ES MX AR CL CO PE CR DO CU EC GT PA PR UY VE HN NI SV BO PY'],
  [french, 'FR BE MC LU SN CI HT RE MQ GP'],
  [italian, 'IT SM'],
  [german, 'DE AT CH LI'],
]

/** Words for names of hotels and streets by country. */
export const wordsOf = (countryCode: string) =>
  speakers.find(([, countries]) => countries.split(' ').includes(countryCode))?.[0] ?? english
