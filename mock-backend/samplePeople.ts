// biome-ignore-all format: tables read best in rows
export interface Person {
  /**
   * A UUID. It is part of the stored path of private and protected photos, so with another ID a
   * person no longer finds earlier uploads.
   */
  userId: string
  /**
   * The start message in `server.ts` names the addresses of `planner`, `traveller` and `newcomer`
   * literally, so change them together.
   */
  email: string
  /** With "+" and the dialling code: "+14155550101". */
  phone: string
  firstName: string
  /**
   * May contain an apostrophe, as in "O'Connor", so code that puts names into quoted text has to
   * escape them.
   */
  lastName: string
  /** "yyyy-MM-dd", or "". */
  birthdate: string
  /** Key in the object store, or "". */
  avatarUrl: string
}

/**
 * Builds one row of the table below. The first six arguments are all strings, so the compiler
 * can't notice two that are swapped. The picture number is padded to two digits: 1 gives
 * `public/samples/person-01.webp` and 15 gives `person-15.webp`. Without a number, as for `ethan`,
 * the avatar is "", which lets the app show people who have no picture.
 */
const person = (
  userId: string,
  firstName: string,
  lastName: string,
  email: string,
  phone: string,
  birthdate: string,
  picture?: number,
): Person => ({
  userId,
  email,
  phone,
  firstName,
  lastName,
  birthdate,
  avatarUrl: picture ? `public/samples/person-${String(picture).padStart(2, '0')}.webp` : '',
})

/**
 * Users of the sample data. `newcomer` (new@example.com) has no trips, circles or bookings, to show the app's empty
 * states.
 */
export const samplePeople = {
  planner: person('34e5bc21-ddb7-5a37-97f3-3cb7d7ee4d18', 'Paula', 'Planner', 'planner@example.com', '+14155550101', '1988-04-12', 1),
  traveller: person('84819d9e-e430-53c6-a23c-58227c5e2766', 'Theo', 'Traveller', 'traveller@example.com', '+14155550102', '1990-09-03', 2),
  newcomer: person('d5048cc1-3af4-5b8f-96cd-dba7f9b80884', 'Nina', 'Newman', 'new@example.com', '+14155550103', '1995-01-27', 10),
  maya: person('40c24981-ff1d-5604-bb38-5a1d0d6e5655', 'Maya', 'Fernandez', 'maya@example.com', '+14155550111', '1989-06-18', 8),
  liam: person('9ad0fec1-8070-58c9-9cfd-2371a175b972', 'Liam', "O'Connor", 'liam@example.com', '+14155550112', '1986-11-02', 4),
  aisha: person('74a5a148-d371-5b37-8d74-29d4af4fdc15', 'Aisha', 'Rahman', 'aisha@example.com', '+12125550113', '1992-03-30', 15),
  noah: person('98b84cb9-f284-5f7f-b935-009e32d61c87', 'Noah', 'Bennett', 'noah@example.com', '+12125550114', '1984-08-21', 9),
  sofia: person('bfab84ca-dd3f-5fa0-8a35-69141756ca93', 'Sofia', 'Rossi', 'sofia@example.com', '+13125550115', '1993-12-09', 16),
  kenji: person('cdc76ff8-4169-5416-a3a8-525456223d3b', 'Kenji', 'Tanaka', 'kenji@example.com', '+12065550116', '1987-02-14', 13),
  grace: person('017d9eaf-24e0-5d5f-a1ee-ac7d64623e62', 'Grace', 'Okafor', 'grace@example.com', '+17135550117', '1991-07-25', 3),
  lucas: person('9f03f971-0527-56d2-b980-421cc74735c3', 'Lucas', 'Meyer', 'lucas@example.com', '+13055550118', '1985-05-06', 14),
  priya: person('4cbab809-848e-5968-8e68-9b09fc044618', 'Priya', 'Sharma', 'priya@example.com', '+16175550119', '1994-10-17', 12),
  ethan: person('3387c56c-db7a-5306-bfd1-5bc9a6091cc3', 'Ethan', 'Walker', 'ethan@example.com', '+15035550120', '1983-01-11'),
  chloe: person('46ce0332-2702-577d-9119-7d4825264f41', 'Chloe', 'Martin', 'chloe@example.com', '+15125550121', '1996-04-28'),
  omar: person('ce579359-cf84-5d92-baf8-83f35224cf26', 'Omar', 'Haddad', 'omar@example.com', '+16195550122', '1990-12-05'),
}

/**
 * Derived from the table, so the compiler knows each key: a new row is available at once, and
 * using a removed or misspelt one is a type error.
 */
export type SamplePeople = typeof samplePeople
