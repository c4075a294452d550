import { links, stateOfPath } from './deepLinks'

test.each([
  ['zovuroriz://circles/invites/c1', true],
  ['zovuroriz://Home', true],
  ['zovuroriz://Home?code=1&state=abc', false],
  ['zovuroriz://Home?redirectResult=X6XtfGC3%21Y', false],
  ['zovuroriz://Home?PaRes=eNp&MD=djIh', false],
])('%s opens a screen: %s', (link, opens) => expect(links.filter!(link)).toBe(opens))

test.each(['Trips?wasTripDeleted=1&deletedTripName=Call%20me', 'trips#?activeTabId=99'])(
  'ignores the query and the fragment of %s',
  link => expect(stateOfPath(link)).toEqual(stateOfPath('trips')),
)
