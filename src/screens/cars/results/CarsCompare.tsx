import rentalCompany from '@assets/marks/rental-company.png'
import { Image } from 'expo-image'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { ScreenOf } from '@/platform/screenOf'
import { FilterFrame } from '@/screens/explore'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { Collapsible } from '@/ui/lists/Collapsible'
import { colorPalette, normalize } from '@/ui/theme'

const PRICE = '$40/day'

const types = [
  { id: 1, name: 'Comfort', companies: ['comfort-1', 'comfort-2'] },
  { id: 2, name: 'Economy', companies: ['economy-1'] },
  { id: 3, name: 'Premium Elite', companies: ['premium-1'] },
]

export const CarsCompare: ScreenOf = () => {
  const [openId, setOpenId] = useState(0)
  const [company, setCompany] = useState('')
  const { bottom } = useSafeAreaInsets()

  return (
    <FilterFrame
      clearText="Clear All"
      footer={
        <View style={bottom ? undefined : styles.apart}>
          <Button disabled={!company} fullWidth text="Apply" />
        </View>
      }
      onClear={() => undefined}
    >
      <Text h4 role="heading" style={styles.heading}>
        Compare Car rental prices to get the best deal!
      </Text>
      {types.map(({ id, name, companies }) => {
        const isOpen = id === openId
        return (
          <View key={id} style={styles.type}>
            <Pressable
              aria-expanded={isOpen}
              onPress={() => setOpenId(isOpen ? 0 : id)}
              role="button"
              style={styles.head}
            >
              <Text h6 style={styles.bold}>
                {name}
              </Text>
              <Icon color={colorPalette.black[500]} name={isOpen ? 'ArrowUp' : 'ArrowDown'} size={24} />
            </Pressable>
            <Collapsible isOpen={isOpen} style={styles.companies}>
              {companies.map(one => {
                const isChosen = one === company
                return (
                  <Pressable
                    aria-checked={isChosen}
                    key={one}
                    onPress={() => setCompany(one)}
                    role="radio"
                    style={[styles.company, isChosen && styles.chosen]}
                  >
                    <Image accessibilityLabel="Northway" source={rentalCompany} style={styles.logo} />
                    <Text h6 style={[styles.bold, isChosen && styles.chosenText]}>
                      {PRICE}
                    </Text>
                  </Pressable>
                )
              })}
            </Collapsible>
          </View>
        )
      })}
    </FilterFrame>
  )
}

const styles = StyleSheet.create({
  apart: { paddingBottom: normalize(20) },
  heading: { fontWeight: '700', marginVertical: normalize(20) },
  type: { borderBottomColor: colorPalette.black[300], borderBottomWidth: 1 },
  head: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: normalize(56) },
  bold: { fontWeight: '700' },
  companies: { gap: normalize(10), paddingBottom: normalize(16) },
  company: {
    alignItems: 'center',
    borderColor: colorPalette.black[300],
    borderRadius: 6,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: normalize(12),
  },
  chosen: { backgroundColor: colorPalette.cyan[300], borderColor: colorPalette.cyan[900] },
  chosenText: { color: colorPalette.cyan[900] },
  logo: { height: normalize(30), width: normalize(100) },
})
