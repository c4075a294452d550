import activities from '@assets/marks/ActivitiesExplore.png'
import cars from '@assets/marks/CarExplore.png'
import flights from '@assets/marks/Flights.png'
import stays from '@assets/marks/Icon-stays.png'

import { ProductTab } from '@/services/records/routes'

export const products = [
  { name: 'Stays', picture: stays, tab: ProductTab.Stays },
  { name: 'Flights', picture: flights, tab: ProductTab.Flights },
  { name: 'Activities', picture: activities, tab: ProductTab.Activities },
  { name: 'Cars', picture: cars, tab: ProductTab.Cars },
]
