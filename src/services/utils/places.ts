/** Option of a picker with its label and stored value. */
export type LabelValueOption = { label: string; value: string }

const options = (rows: string): LabelValueOption[] =>
  rows
    .trim()
    .split('\n')
    .map(row => ({ value: row.trim().slice(0, 2), label: row.trim().slice(3) }))

/** ISO codes. The first option is the default of a picker. */
export const countries = options(`
  US United States of America
  CA Canada
  AF Afghanistan
  AL Albania
  DZ Algeria
  AD Andorra
  AO Angola
  AG Antigua and Barbuda
  AR Argentina
  AM Armenia
  AU Australia
  AT Austria
  AZ Azerbaijan
  BS Bahamas
  BH Bahrain
  BD Bangladesh
  BB Barbados
  BY Belarus
  BE Belgium
  BZ Belize
  BJ Benin
  BT Bhutan
  BO Bolivia
  BA Bosnia and Herzegovina
  BW Botswana
  BR Brazil
  BN Brunei
  BG Bulgaria
  BF Burkina Faso
  BI Burundi
  CV Cabo Verde
  KH Cambodia
  CM Cameroon
  CF Central African Republic
  TD Chad
  CL Chile
  CN China
  CO Colombia
  KM Comoros
  CD Congo, Democratic Republic of the
  CG Congo, Republic of the
  CR Costa Rica
  HR Croatia
  CU Cuba
  CY Cyprus
  CZ Czech Republic
  DK Denmark
  DJ Djibouti
  DM Dominica
  DO Dominican Republic
  EC Ecuador
  EG Egypt
  SV El Salvador
  GQ Equatorial Guinea
  ER Eritrea
  EE Estonia
  SZ Eswatini
  ET Ethiopia
  FJ Fiji
  FI Finland
  FR France
  GA Gabon
  GM Gambia
  GE Georgia
  DE Germany
  GH Ghana
  GR Greece
  GD Grenada
  GT Guatemala
  GN Guinea
  GW Guinea-Bissau
  GY Guyana
  HT Haiti
  HN Honduras
  HU Hungary
  IS Iceland
  IN India
  ID Indonesia
  IR Iran
  IQ Iraq
  IE Ireland
  IL Israel
  IT Italy
  CI Ivory Coast
  JM Jamaica
  JP Japan
  JO Jordan
  KZ Kazakhstan
  KE Kenya
  KI Kiribati
  KP Korea, North
  KR Korea, South
  XK Kosovo
  KW Kuwait
  KG Kyrgyzstan
  LA Laos
  LV Latvia
  LB Lebanon
  LS Lesotho
  LR Liberia
  LY Libya
  LI Liechtenstein
  LT Lithuania
  LU Luxembourg
  MG Madagascar
  MW Malawi
  MY Malaysia
  MV Maldives
  ML Mali
  MT Malta
  MH Marshall Islands
  MR Mauritania
  MU Mauritius
  MX Mexico
  FM Micronesia
  MD Moldova
  MC Monaco
  MN Mongolia
  ME Montenegro
  MA Morocco
  MZ Mozambique
  MM Myanmar (Burma)
  NA Namibia
  NR Nauru
  NP Nepal
  NL Netherlands
  NZ New Zealand
  NI Nicaragua
  NE Niger
  NG Nigeria
  MK North Macedonia
  NO Norway
  OM Oman
  PK Pakistan
  PW Palau
  PS Palestine
  PA Panama
  PG Papua New Guinea
  PY Paraguay
  PE Peru
  PH Philippines
  PL Poland
  PT Portugal
  QA Qatar
  RO Romania
  RU Russia
  RW Rwanda
  KN Saint Kitts and Nevis
  LC Saint Lucia
  VC Saint Vincent and the Grenadines
  WS Samoa
  SM San Marino
  ST Sao Tome and Principe
  SA Saudi Arabia
  SN Senegal
  RS Serbia
  SC Seychelles
  SL Sierra Leone
  SG Singapore
  SK Slovakia
  SI Slovenia
  SB Solomon Islands
  SO Somalia
  ZA South Africa
  SS South Sudan
  ES Spain
  LK Sri Lanka
  SD Sudan
  SR Suriname
  SE Sweden
  CH Switzerland
  SY Syria
  TW Taiwan
  TJ Tajikistan
  TZ Tanzania
  TH Thailand
  TL Timor-Leste
  TG Togo
  TO Tonga
  TT Trinidad and Tobago
  TN Tunisia
  TR Turkey
  TM Turkmenistan
  TV Tuvalu
  UG Uganda
  UA Ukraine
  AE United Arab Emirates
  GB United Kingdom
  UY Uruguay
  UZ Uzbekistan
  VU Vanuatu
  VA Vatican City
  VE Venezuela
  VN Vietnam
  YE Yemen
  ZM Zambia
  ZW Zimbabwe
`)

export const usaStates = options(`
  AL Alabama
  AK Alaska
  AZ Arizona
  AR Arkansas
  CA California
  CO Colorado
  CT Connecticut
  DE Delaware
  FL Florida
  GA Georgia
  HI Hawaii
  ID Idaho
  IL Illinois
  IN Indiana
  IA Iowa
  KS Kansas
  KY Kentucky
  LA Louisiana
  ME Maine
  MD Maryland
  MA Massachusetts
  MI Michigan
  MN Minnesota
  MS Mississippi
  MO Missouri
  MT Montana
  NE Nebraska
  NV Nevada
  NH New Hampshire
  NJ New Jersey
  NM New Mexico
  NY New York
  NC North Carolina
  ND North Dakota
  OH Ohio
  OK Oklahoma
  OR Oregon
  PA Pennsylvania
  RI Rhode Island
  SC South Carolina
  SD South Dakota
  TN Tennessee
  TX Texas
  UT Utah
  VT Vermont
  VA Virginia
  WA Washington
  WV West Virginia
  WI Wisconsin
  WY Wyoming
`)

/** For billing addresses. */
export const canadaStates = options(`
  AB Alberta
  BC British Columbia
  MB Manitoba
  NB New Brunswick
  NL Newfoundland and Labrador
  NT Northwest Territories
  NS Nova Scotia
  NU Nunavut
  ON Ontario
  PE Prince Edward Island
  QC Quebec
  SK Saskatchewan
  YT Yukon
`)

const OLDER_CODES: Partial<Record<string, string>> = { NL: 'NF', QC: 'PQ' }

/** Profiles and car rentals use older codes for two provinces. */
export const canadaProvincesAndTerritories = canadaStates.map(({ label, value }) => ({
  label,
  value: OLDER_CODES[value] ?? value,
}))
