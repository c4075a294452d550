/*
 * Shows one optional extra with its counter and, if there is one, its description. It keeps no
 * count of its own: a press reports the new number through onChange, 2 becoming 3 on plus, and the
 * display changes only when the parent passes that number back. An extra that isPriced rejects is
 * shown with a disabled counter.
 */
import { StyleSheet, View } from 'react-native'

import type { CarEquipment } from '@/services/records/cars'
import { Text } from '@/ui'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { colorPalette, normalize } from '@/ui/theme'

import { descriptionOf, isPriced, MAX_OF_EACH } from './equipment'

type Props = { extra: CarEquipment; count: number; onChange: (count: number) => void }

export const CarItemCounter = ({ extra, count, onChange }: Props) => {
  const description = descriptionOf(extra)
  return (
    <View>
      <ItemCounter
        count={count}
        isDisabled={!isPriced(extra)}
        max={MAX_OF_EACH}
        onPressMinus={() => onChange(count - 1)}
        onPressPlus={() => onChange(count + 1)}
        title={extra.Descr}
      />
      {description ? (
        <Text body_1 style={styles.description}>
          {description}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ description: { color: colorPalette.black[500], maxWidth: normalize(250) } })
