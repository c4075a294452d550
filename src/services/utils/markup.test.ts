import { plainText, readMarkup } from './markup'

test.each([
  ['<p>Check-in   from 3 pm.</p><p>No <b>pets</b>.</p>', 'Check-in from 3 pm.\nNo pets.'],
  ['&lt;p&gt;Bed &amp;amp; breakfast&lt;/p&gt;', 'Bed & breakfast'],
  ['First<br/>second<BR>third', 'First\nsecond\nthird'],
  ['<ul><li>Towels<li>Soap</ul><ol><li><p>Wait</p></li><li>Pay</li></ol>', '• Towels\n• Soap\n1. Wait\n2. Pay'],
  ['<table><tr><td>Deposit</td><td>$200</td></tr></table>', 'Deposit $200'],
  ['5 < 6 & 7 > 2', '5 < 6 & 7 > 2'],
  ['', ''],
])('%s reads as text', (html, text) => {
  expect(plainText(html)).toBe(text)
})

test.each([
  '<script>alert(1)</script>',
  '<style>p { color: red }</style>',
  '<svg><a href="https://example.com"><text>x</text></a><script>alert(1)</script></svg>',
  '<iframe src="https://example.com">x</iframe>',
  '<template><img src=x onerror=alert(1)></template>',
  '&lt;script&gt;alert(1)&lt;/script&gt;',
  '<img src=x onerror=alert(1)>',
])('%s leaves nothing', html => {
  expect(readMarkup(html)).toEqual([])
})

test.each([
  ['https://example.com/terms?a=1', 'https://example.com/terms?a=1'],
  ['http://example.com', 'http://example.com'],
  ['javascript:alert(1)', undefined],
  [' java\nscript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['//example.com', undefined],
  ['zovuroriz://Home', undefined],
])('a link to %s leads to %s', (href, address) => {
  expect(readMarkup(`<a href="${href}" onclick="alert(1)">Terms</a>`)[0]?.runs[0]).toEqual({
    text: 'Terms',
    tags: [],
    href: address,
  })
})
