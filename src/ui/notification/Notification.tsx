import EmptyImage from '@assets/marks/EmptyImage.png'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useId } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { useClockValue } from '@/platform/useClockValue'
import type { UserNotification } from '@/services/records/social'
import { formatDateDifference } from '@/services/utils/dates'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { NotificationActions, type NotificationActionsProps } from './NotificationActions'
import { NotificationBadge } from './NotificationBadge'

export type NotificationProps = Omit<NotificationActionsProps, 'nudgeType'> & {
  /** May contain bold parts. */
  text: ReactNode
  description?: string
  border?: boolean
  /** Without effect. */
  showMoreIcon?: boolean
  createdAt: string
  imageUrl?: string
  iconName?: string
  notification?: Pick<UserNotification, 'Data'>
}

export const Notification = ({
  text,
  description,
  seen,
  border = false,
  createdAt,
  imageUrl,
  iconName,
  catgory,
  isInvite = false,
  acitionType,
  type,
  notification,
  handlePress,
}: NotificationProps) => {
  const textId = useId()
  const age = useClockValue(() => formatDateDifference(new Date(createdAt), new Date()))
  return (
    <Pressable
      // As one accessible element the row would hide its buttons from screen readers.
      accessible={false}
      // In browsers the row itself is focusable.
      aria-labelledby={textId}
      onPress={() => handlePress?.('SELECT')}
      role="group"
      style={[styles.row, !seen && styles.new, border && styles.border]}
    >
      <View style={styles.left}>
        {seen ? <View style={styles.gap} /> : <View accessible aria-label="New" role="img" style={styles.dot} />}
        <View>
          {imageUrl ? (
            <Image recyclingKey={imageUrl} source={getImageCDNUrl(imageUrl)} style={styles.picture} transition={150} />
          ) : (
            <View style={styles.picture}>
              <Image source={EmptyImage} style={StyleSheet.absoluteFill} />
              <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)']} style={StyleSheet.absoluteFill} />
            </View>
          )}
          <NotificationBadge iconName={iconName} />
        </View>
      </View>
      <View style={styles.middle}>
        <Text body_2 id={textId} style={styles.text}>
          {text}
        </Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
        <NotificationActions
          acitionType={acitionType}
          catgory={catgory}
          handlePress={handlePress}
          isInvite={isInvite}
          nudgeType={notification?.Data.NudgeType}
          seen={seen}
          type={type}
        />
      </View>
      <Text body_3 style={styles.age}>
        {age}
      </Text>
    </Pressable>
  )
}

const DOT = normalize(8)

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    // The next row would cover a focus ring around this one.
    outlineOffset: -3,
    padding: normalize(15),
    paddingLeft: normalize(11),
  },
  new: { backgroundColor: colorPalette.info['900.1'] },
  border: { borderColor: colorPalette.black[300], borderWidth: 0.5 },
  left: { alignItems: 'center', flexDirection: 'row' },
  dot: {
    backgroundColor: colorPalette.error[900],
    borderRadius: 100,
    height: DOT,
    marginRight: normalize(8),
    width: DOT,
  },
  gap: { width: normalize(15) },
  picture: { borderRadius: 6, height: normalize(46), overflow: 'hidden', width: normalize(57) },
  middle: { alignItems: 'flex-start', flex: 1, marginLeft: normalize(12), minWidth: 0 },
  // Breaks a word that is longer than the line.
  text: { alignSelf: 'stretch' },
  description: { color: colorPalette.black[500], fontSize: normalize(11), marginTop: 2 },
  age: { color: colorPalette.black[400], marginLeft: 'auto', paddingLeft: normalize(8), paddingTop: normalize(3) },
})
