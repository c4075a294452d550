import task from '@assets/marks/howtriplistworks.png'
import info from '@assets/marks/infoCircle.png'
import { useEffect, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import type { SelectedTrip } from '@/services/records/trips'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { Collapsible } from '@/ui/lists/Collapsible'
import { colorPalette, normalize } from '@/ui/theme'

import { checklistOf } from './progress'

type Props = {
  wishlist: number
  travelers: number
  currentTrip: SelectedTrip
  isFirstVisit: boolean
}

/** Whether the trip's checklist has never been shown on this device. Undefined until the storage was read. */
export const useChecklistVisit = (tripId: string | undefined) => {
  const [isFirstVisit, setFirstVisit] = useState<boolean>()
  useEffect(() => {
    if (!tripId) return
    const key = `firstTimeChecklist_${tripId}`
    const checkFirstVisit = async () => {
      const isFirst = !(await AsyncStorageUtils.getStringValue(key))
      setFirstVisit(isFirst)
      if (isFirst) await AsyncStorageUtils.setStringValue(key, 'true')
    }
    checkFirstVisit().catch(error => {
      console.warn('Error checking first time visit:', error)
      setFirstVisit(before => before ?? false)
    })
  }, [tripId])
  return isFirstVisit
}

export const CheckList = ({ wishlist, travelers, currentTrip, isFirstVisit }: Props) => {
  const [isExpanded, setExpanded] = useState(isFirstVisit)
  const [unfolded, setUnfolded] = useState<string>()
  const [isExplained, setExplained] = useState(false)

  const steps = checklistOf(currentTrip, wishlist, travelers)
  const done = steps.filter(({ completed }) => completed).length

  return (
    <View style={styles.card}>
      {isExplained ? null : (
        <View style={styles.banner}>
          <Image accessible={false} source={info} style={styles.info} />
          <Text body_2 style={styles.bannerText}>
            As you take actions on your Planner checklist, the system will check them automatically!
          </Text>
          <Icon
            accessibilityLabel="Close"
            color={colorPalette.black[500]}
            name="Close"
            onPress={() => setExplained(true)}
            size={normalize(24)}
          />
        </View>
      )}
      <Pressable
        aria-expanded={isExpanded}
        aria-label={`Trip Planner Checklist, ${done} of ${steps.length} done`}
        onPress={() => {
          setExpanded(!isExpanded)
          setUnfolded(undefined)
        }}
        role="button"
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <Image accessible={false} resizeMode="contain" source={task} style={styles.task} />
        <View style={styles.title}>
          <Text h5 style={styles.bold}>
            Trip Planner Checklist
          </Text>
          <View style={styles.progress}>
            {steps.map(({ id, completed }, index) => (
              <View key={id} style={[styles.mark, index > 0 && styles.way]}>
                {index > 0 ? <View style={[styles.line, completed && styles.doneLine]} /> : null}
                <Icon
                  color={completed ? colorPalette.success[900] : colorPalette.black[300]}
                  name={completed ? 'RadioChecked' : 'RadioButton'}
                  size={normalize(20)}
                />
              </View>
            ))}
          </View>
        </View>
        <Icon
          color={colorPalette.black[500]}
          name="ArrowDown"
          size={normalize(24)}
          style={isExpanded ? styles.up : undefined}
        />
      </Pressable>
      <Collapsible isOpen={isExpanded}>
        <View style={styles.steps}>
          {steps.map(({ id, title, content, completed }) => (
            <Pressable
              aria-expanded={completed ? undefined : unfolded === id}
              aria-label={completed ? `${title}, done` : title}
              disabled={completed}
              key={id}
              onPress={() => setUnfolded(unfolded === id ? undefined : id)}
              role={completed ? undefined : 'button'}
              style={styles.step}
            >
              <Icon
                color={completed ? colorPalette.success[900] : colorPalette.black[400]}
                name={completed ? 'RadioChecked' : 'RadioButton'}
                size={normalize(24)}
              />
              <View style={styles.texts}>
                <Text h6 style={[styles.bold, completed && styles.doneText]}>
                  {title}
                </Text>
                {unfolded === id ? (
                  <Text body_2 style={styles.advice}>
                    {content}
                  </Text>
                ) : null}
              </View>
              {completed ? null : (
                <Icon
                  color={colorPalette.black[500]}
                  name="ArrowDown"
                  size={normalize(24)}
                  style={unfolded === id ? styles.up : undefined}
                />
              )}
            </Pressable>
          ))}
        </View>
      </Collapsible>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colorPalette.white, borderRadius: 15, overflow: 'hidden' },
  banner: {
    alignItems: 'center',
    backgroundColor: colorPalette.info[300],
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(12),
  },
  info: { height: normalize(24), width: normalize(24) },
  bannerText: { flex: 1 },
  header: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), padding: normalize(16) },
  pressed: { opacity: 0.8 },
  task: { height: normalize(42), width: normalize(42) },
  title: { flex: 1, gap: normalize(6) },
  bold: { fontWeight: '700' },
  // Places the marks at 2, 48, 94 and 140.
  progress: { flexDirection: 'row', height: normalize(24), padding: normalize(2), width: normalize(162) },
  mark: { alignItems: 'center', flexDirection: 'row' },
  way: { width: normalize(46) },
  line: { backgroundColor: colorPalette.black[300], flex: 1, height: 3 },
  doneLine: { backgroundColor: colorPalette.success[900] },
  up: { transform: [{ rotate: '180deg' }] },
  steps: { backgroundColor: colorPalette.cyan[300], paddingVertical: normalize(6) },
  step: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(10),
  },
  texts: { flex: 1, gap: normalize(4) },
  doneText: { color: colorPalette.success[900] },
  advice: { color: colorPalette.black[500] },
})
