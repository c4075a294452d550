import globe from '@assets/marks/globe.png'
import smartPhone from '@assets/marks/smart-phone.png'
import ticketMark from '@assets/marks/ticket.png'
import { Image, type ImageProps } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { Text } from '@/ui'
import { Icon, type IconName } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import type { TicketSummary } from './bookedActivity'

type FactProps = { picture?: ImageProps['source']; icon?: IconName; children: ReactNode }

export const Fact = ({ picture, icon, children }: FactProps) => (
  <View style={styles.fact}>
    {picture ? <Image source={picture} style={styles.mark} /> : null}
    {icon ? <Icon color={colorPalette.cyan[900]} name={icon} size={normalize(24)} /> : null}
    <View style={styles.texts}>{children}</View>
  </View>
)

type Props = { ticket: TicketSummary; isOwnBooking?: boolean }

export const TicketFacts = ({ ticket, isOwnBooking = true }: Props) => {
  const { travelerInfo, dayAndTime, languageGuide, digitalTicket } = ticket
  const parts = travelerInfo.split(', ')
  return (
    <>
      <Fact picture={ticketMark}>
        <View style={styles.parts}>
          {parts.map((part, index) => (
            <Text h6_1 key={part}>
              {index < parts.length - 1 ? `${part}, ` : part}
            </Text>
          ))}
        </View>
      </Fact>
      {dayAndTime ? (
        <Fact icon="Calendar">
          <Text h6_1>{dayAndTime}</Text>
        </Fact>
      ) : null}
      {languageGuide ? (
        <Fact picture={globe}>
          <Text h6_1>{languageGuide}</Text>
        </Fact>
      ) : null}
      {digitalTicket ? (
        <Fact picture={smartPhone}>
          <Text h6_1>{digitalTicket}</Text>
          {isOwnBooking ? (
            <Text body_1 style={checkoutStyles.quiet}>
              {"We'll email your tickets so you can show\n them on your phone at the venue."}
            </Text>
          ) : null}
        </Fact>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: normalize(10) },
  mark: { height: normalize(24), width: normalize(24) },
  texts: { flex: 1, gap: normalize(2) },
  parts: { flexDirection: 'row', flexWrap: 'wrap' },
})
