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

export const CarsFilter: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const data = useAppSelector(({ cars }) => cars.data)
  const filter = useAppSelector(({ cars }) => cars.filter)
  const [picked, setPicked] = useState({ from: filter, tags: filter })
  // What is changed elsewhere counts over what was picked here.
  const tags = picked.from === filter ? picked.tags : filter

  // Nobody knows how many there are while they are searched for.
  const count = data.Vehicles && `${getFilterCount(data.Vehicles, tags)} `

  const show = () => {
    dispatch(setCarsFilter(tags))
    goBack()
  }

  return (
    <FilterFrame
      clearText="Clear All"
      footer={<Button fullWidth onPress={show} text={`Show ${count ?? ''}results`} />}
      onClear={() => {
        dispatch(setCarsFilter(none))
        setPicked({ from: filter, tags: none })
      }}
      title="Filter by"
    >
      {sections.map(({ title, facet, list, most = Infinity }, index) => (
        <FilterSection isLast={index === sections.length - 1} key={facet} title={title}>
          <FirstEntries
            entries={data.Filter?.[facet]}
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
