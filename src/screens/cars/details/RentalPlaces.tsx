/*
 * Lists where and when a rental starts and ends, in one block for a shared branch or in two for
 * different ones. RentalPlaces chooses the blocks, Block lays out an address with its optional
 * copy button, and DateLine adds the times. CarDetails uses it without copying, CarRentalLocation
 * with it.
 */
import copy from '@assets/marks/document-copy.png'
import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

/** Address and date as display texts. */
export type RentalPlace = { Address: string; DateTime: string }

type Props = {
  Pickup: RentalPlace
  Dropoff: RentalPlace
  IsDifferentDropOff?: boolean
  /** Adds a copy button to each address. */
  onCopy?: (address: string) => void
}

export const RentalPlaces = ({ Pickup, Dropoff, IsDifferentDropOff = false, onCopy }: Props) => {
  // Gives undefined when there is no onCopy, which is how Block knows to leave out the button.
  // Returning a function in every case would show a button that does nothing.
  const copyOf = ({ Address }: RentalPlace) => onCopy && (() => onCopy(Address))
  // Built once and placed either under the pick-up time or in a block of its own. With a shared
  // branch Dropoff.Address is not shown, only its time.
  const dropOff = <DateLine name="Drop-off" time={Dropoff.DateTime} />
  return (
    <>
      <Block
        address={Pickup.Address}
        onCopy={copyOf(Pickup)}
        title={IsDifferentDropOff ? 'Pick up Address:' : 'Pick-up & Drop-off'}
      >
        <DateLine name="Pick-up" time={Pickup.DateTime} />
        {IsDifferentDropOff ? null : dropOff}
      </Block>
      {IsDifferentDropOff ? (
        <Block address={Dropoff.Address} onCopy={copyOf(Dropoff)} title="Drop off Address:">
          {dropOff}
        </Block>
      ) : null}
    </>
  )
}

type BlockProps = { title: string; address: string; onCopy?: () => void; children: ReactNode }

/**
 * The texts take the remaining width, so a long address wraps instead of pushing the copy button
 * out of the row. hitSlop adds 10 on each side, which gives an icon drawn at 24 a touch area of
 * 44.
 */
const Block = ({ title, address, onCopy, children }: BlockProps) => (
  <View style={styles.block}>
    <Text h6 role="heading" style={styles.bold}>
      {title}
    </Text>
    <View style={styles.row}>
      <Icon color={colorPalette.cyan[900]} name="Explore" size={normalize(22)} />
      <View style={styles.texts}>
        <Text body_1>{address}</Text>
        {children}
      </View>
      {onCopy ? (
        <Pressable
          aria-label={`Copy the address: ${address}`}
          hitSlop={10}
          onPress={onCopy}
          role="button"
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Image source={copy} style={styles.copy} />
        </Pressable>
      ) : null}
    </View>
  </View>
)

/**
 * The name is nested inside the outer Text so that both parts flow and wrap as one line of text.
 */
const DateLine = ({ name, time }: { name: string; time: string }) => (
  <Text body_1>
    <Text style={styles.bold}>{`${name}: `}</Text>
    {time}
  </Text>
)

const styles = StyleSheet.create({
  block: { gap: normalize(8) },
  bold: { fontWeight: '700' },
  row: { flexDirection: 'row', gap: normalize(10) },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.5 },
  copy: { height: normalize(24), width: normalize(24) },
})
