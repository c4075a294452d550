import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js/min'
import { type Ref, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { Flag } from './Flag'
import { holdsWords } from './holdsWords'
import { InputSearch } from './InputSearch'
import { OptionList } from './OptionList'
import { phoneCountries } from './phoneCountries'

type CountrySheetProps = {
  ref: Ref<SheetRef>
  country: CountryCode
  onPick: (country: CountryCode) => void
  onDismiss: () => void
}

const countries = phoneCountries.map(([code, name]) => ({ code, name, callingCode: `+${getCountryCallingCode(code)}` }))

/** Prefix matches come first: "can" finds Canada before Vatican City. */
const findCountries = (search: string) => {
  const beginning = search.trim().toLowerCase()
  const begins = ({ name }: { name: string }) => name.toLowerCase().startsWith(beginning)
  return countries
    .filter(({ code, name, callingCode }) => holdsWords(`${name} ${code} ${callingCode}`, search))
    .sort((a, b) => Number(begins(b)) - Number(begins(a)))
}

export const CountrySheet = ({ ref, country, onPick, onDismiss }: CountrySheetProps) => (
  <BottomSheetModal
    accessibilityLabel="Country"
    enableContentPanningGesture={false}
    onDismissAction={onDismiss}
    ref={ref}
    snapPoints={['85%']}
  >
    <Countries country={country} onPick={onPick} />
  </BottomSheetModal>
)

/** Holds the search text, so that each opening starts with the full list. */
const Countries = ({ country, onPick }: Pick<CountrySheetProps, 'country' | 'onPick'>) => {
  const [search, setSearch] = useState('')
  const [marked, setMarked] = useState<string>(country)
  const list = useRef<{ scrollToTop: () => void }>(null)
  const found = findCountries(search)

  return (
    <View style={styles.content}>
      <Text h4 role="heading" style={styles.title}>
        Country
      </Text>
      <InputSearch
        onChange={text => {
          setSearch(text)
          list.current?.scrollToTop()
        }}
        placeholder="Search country or code"
        value={search}
      />
      {found.length ? (
        <OptionList
          isLast
          label="Countries"
          onChange={setMarked}
          onPick={code => onPick(code as CountryCode)}
          options={found.map(({ code, name, callingCode }) => ({
            label: name,
            value: code,
            detail: callingCode,
            picture: <Flag country={code} size={24} />,
          }))}
          ref={list}
          value={marked}
        />
      ) : (
        <Text body_1 style={styles.nothing}>
          No country found
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, gap: normalize(14), paddingHorizontal: normalize(16), paddingTop: normalize(12) },
  title: { fontWeight: '700' },
  nothing: { color: colorPalette.black[500], paddingTop: normalize(24), textAlign: 'center' },
})
