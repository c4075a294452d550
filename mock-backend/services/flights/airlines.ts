/**
 * Lists the airlines of the generated timetable and expands compact rows into objects when the
 * module loads. The journey search builds routes around the hubs of each airline and uses its
 * reach to decide which airports a hub connects to; the fares look at whether it is low-cost. The
 * kind in a row sets both reach and low-cost status, so changing one word alters the routes,
 * prices and fare choices of that airline together.
 */
export interface Airline {
  /**
   * Part of the flight numbers, the journey ids and the seeds of the timetable. Changing a code
   * therefore gives the airline new departure times, prices and ids, and journey ids handed out
   * before no longer match.
   */
  code: string
  name: string
  /** Hubs, from which it flies to all other airports. */
  hubs: string[]
  /** Longest route in kilometres. */
  reach: number
  /** Sells one plain fare. */
  isLowCost: boolean
  /** Colours of its tail. */
  colors: [tail: string, mark: string]
}

/**
 * Compact form of an airline. The hubs are airport codes separated by exactly one space, since a
 * second space would produce an empty code. The kind has to be a key of reaches, so a new kind
 * needs a distance there as well.
 */
type Row = [code: string, name: string, hubs: string, kind: 'world' | 'region' | 'low cost', tail: string, mark: string]

/**
 * A hub code that the airport list does not know is skipped by the journey search without an
 * error, so a typing mistake here shows only as missing routes. An airline whose hubs are all
 * unknown has no flights. The order of the hubs matters only between routes of equal length, where
 * the earlier one is preferred.
 */
const rows: Row[] = [
  ['AA', 'American Airlines', 'DFW CLT ORD PHL MIA PHX DCA LAX JFK', 'world', '#2f5d8c', '#d9483b'],
  ['DL', 'Delta Air Lines', 'ATL MSP DTW SLC JFK BOS LAX SEA', 'world', '#1f2f57', '#d8344a'],
  ['UA', 'United Airlines', 'ORD DEN IAH EWR IAD SFO LAX', 'world', '#1d4f9c', '#f2f5fa'],
  [
    'WN',
    'Southwest Airlines',
    'BWI MDW LAS DEN DAL HOU PHX BNA MCO OAK SAN STL AUS TPA',
    'low cost',
    '#3a55c4',
    '#f5b73c',
  ],
  ['B6', 'JetBlue', 'JFK BOS FLL MCO SJU', 'region', '#2a4a9e', '#8fc7ef'],
  ['AS', 'Alaska Airlines', 'SEA PDX SFO SAN ANC', 'region', '#22506e', '#9bd2c0'],
  ['F9', 'Frontier Airlines', 'DEN LAS MCO ATL PHL CLE', 'low cost', '#2f7a55', '#f4f7f2'],
  ['HA', 'Hawaiian Airlines', 'HNL OGG', 'world', '#6c3f91', '#f08cae'],
  ['AC', 'Air Canada', 'YYZ YUL YVR YYC', 'world', '#2b2e33', '#e04848'],
  ['WS', 'WestJet', 'YYC YYZ YVR YWG', 'region', '#1e6f86', '#bfe3e0'],
  ['AM', 'Aeromexico', 'MEX MTY GDL', 'world', '#23386b', '#e1544f'],
  ['Y4', 'Volaris', 'GDL TIJ CUN MEX', 'low cost', '#3e3a48', '#d05ab2'],
  ['CM', 'Copa Airlines', 'PTY', 'region', '#1f4f93', '#e9c65a'],
  ['AV', 'Avianca', 'BOG SAL', 'world', '#b23a3a', '#fbe9e4'],
  ['LA', 'LATAM Airlines', 'SCL GRU LIM', 'world', '#35308a', '#e34d6c'],
  ['G3', 'GOL', 'GRU GIG BSB CGH', 'low cost', '#e07a33', '#fdf3e8'],
  ['AR', 'Aerolíneas Argentinas', 'EZE AEP', 'world', '#3a86b8', '#f3f8fb'],
  ['BA', 'British Airways', 'LHR LGW LCY', 'world', '#26406f', '#d2454a'],
  ['VS', 'Virgin Atlantic', 'LHR MAN', 'world', '#b8323f', '#f6e9ec'],
  ['U2', 'easyJet', 'LGW LTN MXP GVA BER EDI ORY AMS BRS', 'low cost', '#ea7a2a', '#fff6ec'],
  ['FR', 'Ryanair', 'DUB STN BGY CIA BCN MAD PMI CRL', 'low cost', '#20407f', '#f2cf55'],
  ['AF', 'Air France', 'CDG ORY NCE', 'world', '#28406e', '#e3575a'],
  ['KL', 'KLM', 'AMS', 'world', '#3a9fd4', '#f4fafd'],
  ['LH', 'Lufthansa', 'FRA MUC', 'world', '#1c2c50', '#f0bd4e'],
  ['LX', 'SWISS', 'ZRH GVA', 'world', '#cf3d40', '#ffffff'],
  ['OS', 'Austrian', 'VIE', 'world', '#d04343', '#f7efef'],
  ['SN', 'Brussels Airlines', 'BRU', 'world', '#243a66', '#e2605c'],
  ['SK', 'SAS', 'CPH ARN OSL', 'world', '#27427e', '#cfdcf0'],
  ['DY', 'Norwegian', 'OSL CPH ARN BGO', 'low cost', '#cc4747', '#f4f6fa'],
  ['AY', 'Finnair', 'HEL', 'world', '#1c3461', '#e8eef7'],
  ['IB', 'Iberia', 'MAD', 'world', '#c93c39', '#f3c355'],
  ['VY', 'Vueling', 'BCN AGP FCO BIO', 'low cost', '#f0c63f', '#5b5f66'],
  ['TP', 'TAP Air Portugal', 'LIS OPO', 'world', '#3b9467', '#e2524b'],
  ['AZ', 'ITA Airways', 'FCO LIN', 'world', '#2f63b5', '#e9f0fa'],
  ['A3', 'Aegean Airlines', 'ATH SKG HER', 'region', '#2c4a7c', '#e8844a'],
  ['LO', 'LOT Polish Airlines', 'WAW KRK', 'world', '#27457d', '#eef2f8'],
  ['EI', 'Aer Lingus', 'DUB', 'world', '#2b8f7c', '#e4f4ee'],
  ['FI', 'Icelandair', 'KEF', 'world', '#263b73', '#f0c64e'],
  ['TK', 'Turkish Airlines', 'IST', 'world', '#c8393f', '#ffffff'],
  ['LY', 'EL AL', 'TLV', 'world', '#2d5aa8', '#eef4fb'],
  ['AT', 'Royal Air Maroc', 'CMN RAK', 'world', '#b53c3f', '#3d8a64'],
  ['MS', 'EgyptAir', 'CAI', 'world', '#223c6d', '#e2b04e'],
  ['ET', 'Ethiopian Airlines', 'ADD', 'world', '#3d8c4f', '#eecb4c'],
  ['KQ', 'Kenya Airways', 'NBO', 'world', '#c6403c', '#f3e9e6'],
  ['SA', 'South African Airways', 'JNB CPT', 'world', '#2c4f91', '#e7a23f'],
  ['EK', 'Emirates', 'DXB', 'world', '#c04440', '#f3efe8'],
  ['QR', 'Qatar Airways', 'DOH', 'world', '#6b2b4b', '#d9d3dc'],
  ['EY', 'Etihad Airways', 'AUH', 'world', '#a9884f', '#f7f1e4'],
  ['SV', 'Saudia', 'JED RUH', 'world', '#2d6a4f', '#d8b866'],
  ['AI', 'Air India', 'DEL BOM', 'world', '#b23145', '#e6b357'],
  ['6E', 'IndiGo', 'DEL BOM BLR HYD', 'low cost', '#2f3f9b', '#b9c6ee'],
  ['SQ', 'Singapore Airlines', 'SIN', 'world', '#23396d', '#e5b04a'],
  ['MH', 'Malaysia Airlines', 'KUL', 'world', '#2a4b94', '#dd5154'],
  ['AK', 'AirAsia', 'KUL DMK CGK', 'low cost', '#d2413e', '#ffffff'],
  ['TG', 'Thai Airways', 'BKK', 'world', '#5d3a86', '#e9a3c0'],
  ['VN', 'Vietnam Airlines', 'HAN SGN', 'world', '#25618a', '#e6bd55'],
  ['GA', 'Garuda Indonesia', 'CGK DPS', 'world', '#2c6f8e', '#9ad4cf'],
  ['PR', 'Philippine Airlines', 'MNL', 'world', '#28478a', '#ecbf49'],
  ['CX', 'Cathay Pacific', 'HKG', 'world', '#28706b', '#e8f3f1'],
  ['BR', 'EVA Air', 'TPE', 'world', '#2f7a4e', '#ee8f3e'],
  ['KE', 'Korean Air', 'ICN GMP', 'world', '#69aee0', '#f5f9fd'],
  ['NH', 'ANA', 'HND NRT ITM', 'world', '#26469b', '#79bce8'],
  ['JL', 'Japan Airlines', 'HND NRT ITM', 'world', '#f5f3f0', '#cb3a3f'],
  ['CA', 'Air China', 'PEK', 'world', '#eef0f3', '#cc3c3c'],
  ['MU', 'China Eastern', 'PVG SHA', 'world', '#f1f3f7', '#2f4f9d'],
  ['CZ', 'China Southern', 'CAN PKX', 'world', '#2f79b9', '#dd5159'],
  ['QF', 'Qantas', 'SYD MEL BNE PER', 'world', '#cc3f3f', '#ffffff'],
  ['JQ', 'Jetstar', 'MEL SYD OOL', 'low cost', '#ee7d33', '#33373d'],
  ['NZ', 'Air New Zealand', 'AKL CHC WLG', 'world', '#26292e', '#e9eef0'],
]

/**
 * Kilometres for a single flight, not for a whole journey. A leg of 5000 km is open to 'world' and
 * 'region' but not to 'low cost'. Flights between a hub and a small airport are capped further in
 * the journey search. The detour search takes airlines with a reach above 10,000 km, which only
 * 'world' meets, so lowering that value below the limit would leave some airport pairs without any
 * connection.
 */
const reaches = { world: 14_500, region: 5600, 'low cost': 4400 }

/**
 * Runs once on load, and the resulting objects are shared by all flights that refer to them, so
 * they should be treated as read-only.
 */
export const airlines: Airline[] = rows.map(([code, name, hubs, kind, tail, mark]) => ({
  code,
  name,
  hubs: hubs.split(' '),
  reach: reaches[kind],
  isLowCost: kind === 'low cost',
  colors: [tail, mark],
}))
