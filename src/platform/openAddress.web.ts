/** Opens a web address in a new tab; a mail or a call leaves the page standing. */
export const openAddress = (address: string) => {
  if (/^(mailto|tel):/.test(address)) window.location.assign(address)
  else window.open(address, '_blank', 'noopener')
}
