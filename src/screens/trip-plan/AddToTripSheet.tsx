import documentLike from '@assets/marks/document-like.png'
import documentLikeFilled from '@assets/marks/document-like-filled.png'
import { Image } from 'expo-image'
import type { ReactNode, Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { useGetUserTripsQuery } from '@/services/api/tripsApi'
import type { HotelSearchRequest } from '@/services/records/hotels'
import type { EntityType } from '@/services/records/trips'
import { useAppSelector } from '@/services/store/hooks'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { getEntityId } from './getEntityId'

type Props = {
  ref?: Ref<SheetRef>
  entityType: EntityType
  closeSheet: () => void
  /** Summary of the search in one line. */
  description?: string
  searchRequest?: object | null
  /** Saving leads back to the offer's own page. */
  isDetailsPage?: boolean
  onChange?: (index: number) => void
}

/** Saves the store's `entity` to a trip's wishlist or group plan. */
export const AddToTripSheet = ({
  ref,
  entityType,
  closeSheet,
  description,
  searchRequest = null,
  isDetailsPage = false,
  onChange,
}: Props) => {
  const { bottom } = useSafeAreaInsets()
  const entity = useAppSelector(({ trips }) => trips.entity)
  const entityId = getEntityId(entity, entityType)
  const isKnown = entityId !== undefined
  const { currentData: links, refetch } = useGetUserTripsQuery(
    { entityId: entityId ?? '', entityType },
    { skip: !isKnown },
  )

  const go = (open: () => void) => {
    closeSheet()
    open()
  }
  const params = { entityId: entityId ?? null, description, isDetailsPage }

  return (
    <BottomSheetModal
      accessibilityLabel="Add to a Trip"
      onChange={index => {
        onChange?.(index)
        if (index >= 0 && isKnown) refetch()
      }}
      ref={ref}
    >
      <View style={{ paddingBottom: bottom + normalize(16) }}>
        <View style={styles.close}>
          <Icon accessibilityLabel="Close" name="Close" onPress={closeSheet} size={normalize(18)} />
        </View>
        <Text role="heading" style={styles.title}>
          Add to a Trip <Text style={styles.hint}>(Planners Only)</Text>
        </Text>
        {entityType === 'stays' ? (
          <Choice
            explanation="Save stays to your Wishlist if you're still deciding on options and/or want others to vote and share their reactions."
            mark={
              <Icon
                color={colorPalette.error[900]}
                name={links?.tripList.length ? 'HeartFilled' : 'HeartDefault'}
                size={normalize(links?.tripList.length ? 30 : 32)}
              />
            }
            onPress={() =>
              go(() =>
                openScreen('ExploreStack', {
                  screen: 'AddToTripList',
                  params: { ...params, searchRequest: searchRequest as HotelSearchRequest | null },
                }),
              )
            }
            title="Save to Trip Wishlist"
          />
        ) : null}
        <Choice
          explanation="Save final travel items to the Group Plan if you and your Circle will be purchasing this selection (you can always remove it)."
          mark={
            links?.tripPlanner.length ? (
              <Image source={documentLikeFilled} style={styles.filled} />
            ) : (
              <Image source={documentLike} style={styles.document} />
            )
          }
          onPress={() =>
            go(() =>
              openScreen('ExploreStack', { screen: 'AddToTripPlan', params: { ...params, entityType, searchRequest } }),
            )
          }
          title="Save to Group Plan"
        />
      </View>
    </BottomSheetModal>
  )
}

type ChoiceProps = { mark: ReactNode; title: string; explanation: string; onPress: () => void }

const Choice = ({ mark, title, explanation, onPress }: ChoiceProps) => (
  <Pressable onPress={onPress} role="button" style={({ pressed }) => [styles.choice, pressed && styles.pressed]}>
    <View style={styles.mark}>{mark}</View>
    <View style={styles.texts}>
      <Text h6 style={styles.choiceTitle}>
        {title}
      </Text>
      <Text body_2 style={styles.explanation}>
        {explanation}
      </Text>
    </View>
    <Icon color={colorPalette.black[400]} name="ArrowRight" size={normalize(22)} />
  </Pressable>
)

const styles = StyleSheet.create({
  close: { left: normalize(16), position: 'absolute', top: normalize(10), zIndex: 1 },
  title: {
    fontSize: normalize(19),
    fontWeight: '700',
    marginBottom: normalize(12),
    marginTop: normalize(6),
    textAlign: 'center',
  },
  hint: { color: colorPalette.black[500], fontSize: normalize(15), fontWeight: '400' },
  choice: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(10),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
  },
  pressed: { backgroundColor: colorPalette.black[200] },
  mark: { alignItems: 'center', width: normalize(40) },
  document: { height: normalize(26), width: normalize(26) },
  filled: { height: normalize(40), marginTop: normalize(-10), width: normalize(40) },
  texts: { flex: 1 },
  choiceTitle: { fontWeight: '500' },
  explanation: { color: colorPalette.black[500], marginTop: normalize(2) },
})
