import { useState } from 'react'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { FilterFrame, FilterSection, FirstEntries } from '@/screens/explore'
import type { CarFacets } from '@/services/records/cars'
import { setCarsFilter } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import type { RootState } from '@/services/store/store'
import { Button } from '@/ui'

import { getFilterCount } from './carResults'
import { TagsList } from './TagsList'

type Tags = RootState['cars']['filter']

const sections: { title: string; facet: keyof CarFacets; list: keyof Tags; most?: number }[] = [
  { title: 'Car Class', facet: 'Classes', list: 'carClassTags', most: 7 },
  { title: 'Car Operator', facet: 'Operators', list: 'carOperatorTags', most: 7 },
  { title: 'Transmission', facet: 'Transmissions', list: 'transmissionTags' },
  { title: 'Electric Cars', facet: 'ElectricOptions', list: 'electricCarsTags' },
]

const none: Tags = { carClassTags: [], carOperatorTags: [], transmissionTags: [], electricCarsTags: [] }

/** The filter outlives a search, so active values that the new search lacks are listed first and can be removed. */
const withActive = (offered: string[] = [], active: string[]) => [
  ...active.filter(value => !offered.includes(value)),
  ...offered,
]

export const CarsFilter: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const data = useAppSelector(({ cars }) => cars.data)
  const filter = useAppSelector(({ cars }) => cars.filter)
  const [picked, setPicked] = useState({ from: filter, tags: filter })
  // A change of the stored filter replaces the local picks.
  const tags = picked.from === filter ? picked.tags : filter

  const show = () => {
    dispatch(setCarsFilter(tags))
    goBack()
  }

  return (
    <FilterFrame
      clearText="Clear All"
      footer={<Button fullWidth onPress={show} text={`Show ${getFilterCount(data.Vehicles, tags)} results`} />}
      onClear={() => {
        dispatch(setCarsFilter(none))
        setPicked({ from: filter, tags: none })
      }}
      title="Filter by"
    >
      {sections.map(({ title, facet, list, most = Infinity }, index) => (
        <FilterSection isLast={index === sections.length - 1} key={facet} title={title}>
          <FirstEntries
            entries={withActive(data.Filter?.[facet], filter[list])}
            most={most}
            render={entries => (
              <TagsList
                data={entries}
                selectedTags={tags[list]}
                setSelectedTags={chosen => setPicked({ from: filter, tags: { ...tags, [list]: chosen } })}
              />
            )}
          />
        </FilterSection>
      ))}
    </FilterFrame>
  )
}
