import type { BookingDocument, FullBookingReply } from '@/services/records/bookings'
import { roundToCents } from '@/services/utils/prices'

type DocumentType = BookingDocument['BookingDocumenType']
type DataOf<Type extends DocumentType> = Extract<BookingDocument, { BookingDocumenType: Type }>['BookingDocumentData']

/** The data of a booking's document; undefined until the supplier has sent it. */
export const documentOf = <Type extends DocumentType>(documents: BookingDocument[] | undefined, type: Type) =>
  documents?.find(({ BookingDocumenType }) => BookingDocumenType === type)?.BookingDocumentData as
    | DataOf<Type>
    | undefined

/** In whole units; for an activity, the price at which its tickets are held. */
export const payableAmount = ({ booking, documents }: Pick<FullBookingReply, 'booking' | 'documents'>) =>
  roundToCents(documentOf(documents, 'ActivityHoldResponse')?.totalPrice.price.recommendedRetailPrice ?? booking.Amount)

export const amountInCents = ({ Amount = 0, Currency }: { Amount?: number; Currency?: string }) => ({
  value: Math.round(roundToCents(Amount) * 100),
  currency: Currency || 'USD',
})
