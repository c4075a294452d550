import { readDetails } from './googlePlaces'

test('the details of a place have the form in which trips store it', () => {
  const found = {
    id: 'ChIJ',
    formattedAddress: 'Rome, Metropolitan City of Rome Capital, Italy',
    location: { latitude: 41.9, longitude: 12.5 },
    viewport: { low: { latitude: 41.7, longitude: 12.2 }, high: { latitude: 42.1, longitude: 12.9 } },
    addressComponents: [{ longText: 'Italy', shortText: 'IT', types: ['country', 'political'], languageCode: 'en' }],
    types: ['locality', 'political'],
  }
  expect(readDetails(found)).toEqual({
    place_id: 'ChIJ',
    formatted_address: 'Rome, Metropolitan City of Rome Capital, Italy',
    geometry: {
      location: { lat: 41.9, lng: 12.5 },
      viewport: { northeast: { lat: 42.1, lng: 12.9 }, southwest: { lat: 41.7, lng: 12.2 } },
    },
    address_components: [{ long_name: 'Italy', short_name: 'IT', types: ['country', 'political'] }],
    types: ['locality', 'political'],
  })
})
