import type { PackageRoom, TaxOrFee } from '@/services/records/hotels'

/** Fees that aren't part of the price. */
export const dueAtHotel = (fees: (TaxOrFee | null)[] | undefined) =>
  (fees ?? []).flatMap(fee => (fee?.IsIncludedInPrice === false ? [fee] : []))

/** The fees due at the hotel for all rooms. Equal lists are the whole stay's fees, which some suppliers repeat. */
export const feesOfRooms = (rooms: (PackageRoom | null)[] | null | undefined) => {
  // The readers leave the rooms as received, since they go back to the service.
  const lists = Array.isArray(rooms) ? rooms.map(room => dueAtHotel(room?.Price?.TaxesAndFees)) : []
  if (new Set(lists.map(fees => JSON.stringify(fees))).size < 2) return lists[0]
  const sums = new Map<string, TaxOrFee>()
  for (const fee of lists.flat()) {
    sums.set(fee.FeeTitle, { ...fee, Value: (fee.Value || 0) + (sums.get(fee.FeeTitle)?.Value ?? 0) })
  }
  return [...sums.values()]
}
