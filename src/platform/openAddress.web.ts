/** Opens web addresses in a new tab; mail and phone addresses don't leave the page. */
export const openAddress = (address: string) => {
  if (/^(mailto|tel):/.test(address)) window.location.assign(address)
  else window.open(address, '_blank', 'noopener')
}
