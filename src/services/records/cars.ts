export interface CarLocationOption {
  Id: string
}
export interface CarSearchRequest {
  searchCar: object
}
export type CarSearchResult = object
export type CarQuoteDetails = object
export type CarPreReservation = object
export type CarListDetail = object
export type SelectedEquipment = object
export type CarRefreshRequest = object
export interface CarQuoteParameters {
  QuoteId: string
  PickupLocationId: string
  DropoffLocationId: string
  SIPP: string
}
