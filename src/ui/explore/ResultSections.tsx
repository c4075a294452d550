import { Pressable, StyleSheet, View } from 'react-native'

import { isAndroid } from '@/services/utils/device'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { RenderIcon } from './RenderIcon'

export enum ResultSection {
  None,
  Filter,
  Sort,
  Map,
}

const sections = [
  { id: ResultSection.Filter, name: 'Filter' },
  { id: ResultSection.Sort, name: 'Sort' },
  { id: ResultSection.Map, name: 'Map' },
] as const

type ResultSectionsProps = {
  /** Sections with a red dot: their value differs from the default. */
  marked: { Filter: boolean; Sort: boolean }
  selectedSection?: ResultSection | null
  onSectionSelection: (id: ResultSection) => void
  hasMap?: boolean
  /** As wide as their content if not set. */
  areEqual?: boolean
  disabled?: boolean
}

export const ResultSections = ({
  marked,
  selectedSection,
  onSectionSelection,
  hasMap = false,
  areEqual = hasMap,
  disabled = false,
}: ResultSectionsProps) => (
  <View style={[styles.sections, !areEqual && styles.apart]}>
    {sections
      .filter(({ name }) => hasMap || name !== 'Map')
      .map(({ id, name }) => {
        const isSelected = id === selectedSection
        return (
          <Pressable
            key={id}
            disabled={disabled}
            onPress={() => onSectionSelection(id)}
            role="button"
            style={({ pressed }) => [styles.section, areEqual && styles.equal, pressed && styles.pressed]}
          >
            <View>
              <RenderIcon iconName={name} isActive={isSelected} />
              {name !== 'Map' && marked[name] ? <View aria-label="Changed" role="img" style={styles.dot} /> : null}
            </View>
            <Text body_2 style={[styles.name, isSelected && styles.selectedName]}>{` ${name} `}</Text>
          </Pressable>
        )
      })}
  </View>
)

const DOT = normalize(isAndroid ? 9 : 8)

const styles = StyleSheet.create({
  sections: {
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    height: normalize(44),
    justifyContent: 'center',
  },
  apart: { gap: normalize(16) },
  section: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  equal: { width: normalize(112) },
  pressed: { opacity: 0.6 },
  name: { color: colorPalette.black[500], fontWeight: '700' },
  selectedName: { color: colorPalette.orange[900] },
  dot: {
    backgroundColor: colorPalette.error[900],
    borderRadius: 100,
    height: DOT,
    position: 'absolute',
    right: -DOT / 2,
    top: -DOT / 3,
    width: DOT,
  },
})
