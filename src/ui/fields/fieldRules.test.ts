import { colorPalette } from '@/ui/theme/colorPalette'

import { passwordStrength } from './passwordStrength'
import { typedCode } from './typedCode'

const grey = colorPalette.black[300]
const red = colorPalette.error[900]
const amber = colorPalette.error[500]
const green = colorPalette.success[900]

test.each([
  [0, '', [grey, grey, grey]],
  [1, 'weak', [red, grey, grey]],
  [9, 'weak', [red, grey, grey]],
  [10, 'medium', [amber, amber, grey]],
  [13, 'medium', [amber, amber, grey]],
  [14, 'strong', [green, green, green]],
])('a password of %d characters is "%s"', (length, word, bars) => {
  expect(passwordStrength('x'.repeat(length))).toMatchObject({ word, bars })
})

test.each([
  ['123 456', 6, '123456'],
  ['Code: 98-76-54.', 6, '987654'],
  ['1234567', 6, '123456'],
  ['12345678', 8, '12345678'],
  ['٠١٢٣٤٥', 6, '012345'],
  ['۰۹۸۷۶۵', 6, '098765'],
  ['०१२७८९', 6, '012789'],
])('"%s" typed into %d cells is the code %s', (text, cells, code) => {
  expect(typedCode(text, cells, true)).toBe(code)
})
