import { links } from './deepLinks'

test.each([
  ['zovuroriz://circles/invites/c1', true],
  ['zovuroriz://Home', true],
  ['zovuroriz://Home?code=1&state=abc', false],
  ['zovuroriz://Home?redirectResult=X6XtfGC3%21Y', false],
  ['zovuroriz://Home?PaRes=eNp&MD=djIh', false],
])('%s opens a screen: %s', (link, opens) => expect(links.filter!(link)).toBe(opens))
