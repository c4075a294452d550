// Calling codes by length. Four-digit ones are 1 with the area code of an island state.
const CALLING_CODES = [
  `213 216 218 220-246 248-258 260-269 290 291 297-299 350-359 370-378 380-383 385-387 389 420 421 423 500-509 590-599
   670 672-692 850 852 853 855 856 880 886 960-968 970-977 992-996 998
   1242 1246 1264 1268 1284 1340 1345 1441 1473 1649 1664 1670 1671 1684 1758 1767 1784 1787 1809 1829 1849 1868 1869
   1876 1939`,
  '20 27 30-34 36 39-41 43-49 51-58 60-66 81 82 84 86 90-95 98',
  '1 7',
].flatMap(codes =>
  codes.split(/\s+/).flatMap(range => {
    const [first = 0, last = first] = range.split('-').map(Number)
    return Array.from({ length: last - first + 1 }, (_, index) => String(first + index))
  }),
)

/** A stored number in readable groups, with its calling code in brackets: "(+44) (207) 946-0018". */
export const formatPhoneNumberForDisplay = (phone: string | null | undefined) => {
  if (!phone) return ''
  const digits = phone.replace(/\D/g, '')
  const grouped = (number: string) => `(${number.slice(0, 3)}) ${number.slice(3, 6)}-${number.slice(6)}`

  if (digits.length === 10) return grouped(digits)
  if (digits.length === 11 && digits.startsWith('1')) return `(+1) ${grouped(digits.slice(1))}`
  if (digits.length <= 11) return phone

  const code = CALLING_CODES.find(known => digits.startsWith(known)) ?? digits.slice(0, digits.length >= 14 ? 3 : 2)
  const rest = digits.slice(code.length)
  if (rest.length >= 10) return `(+${code}) ${grouped(rest)}`
  return `(+${code}) ${rest.slice(0, 3)}-${rest.slice(3, 6)}-${rest.slice(6)}`
}

/** E.164 form. A number without "+" counts as North American. */
export const removePhoneFormatingAndAddCountryCode = (phone: string | null | undefined) =>
  !phone || phone.startsWith('+') ? (phone ?? '') : `+1${phone}`

/** Ignores separators: the numbers of address books keep theirs in invitations. */
export const isSamePhone = (one: string | null | undefined, other: string | null | undefined) =>
  Boolean(one && other) && one?.replace(/\D/g, '') === other?.replace(/\D/g, '')
