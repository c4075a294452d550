import { type ReactNode, type Ref, useId, useImperativeHandle, useRef } from 'react'
import { Platform, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetFlatList, type SheetListRef } from '@/platform/sheet'
import { Icon } from '@/ui/icon/Icon'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { useOptionKeys } from './useOptionKeys'

export type Option = { label: string; value: string; detail?: string; picture?: ReactNode }

type OptionListProps = {
  label: string
  options: Option[]
  value?: string
  /** Marks the first option while `value` matches none. */
  marksFirst?: boolean
  /** Called with each option that a press or an arrow key marks. */
  onChange: (value: string) => void
  /** Called when a press or Enter chooses an option. Without it, the marked option is the chosen one. */
  onPick?: (value: string) => void
  numberOfLines?: number
  /** Marks the row by a radio glyph in place of a colour, with a gap between rows. */
  withRadios?: boolean
  /** Focuses the list for arrow keys when it opens. */
  autoFocus?: boolean
  /** Set it when nothing is below the list: its last row then stays above the system's navigation bar. */
  isLast?: boolean
  ref?: Ref<{ scrollToTop: () => void }>
}

const isWeb = Platform.OS === 'web'

/** A single-choice list. In the browser it is one tab stop; arrow keys and letters move the mark. */
export const OptionList = ({
  label,
  options,
  value,
  marksFirst = true,
  onChange,
  onPick,
  numberOfLines = 1,
  withRadios = false,
  autoFocus = false,
  isLast = false,
  ref,
}: OptionListProps) => {
  const id = useId()
  const { bottom } = useSafeAreaInsets()
  const list = useRef<SheetListRef>(null)
  const marked = Math.max(
    marksFirst ? 0 : -1,
    options.findIndex(option => option.value === value),
  )
  const rowHeight = (withRadios ? RADIO_ROW_HEIGHT : ROW_HEIGHT) + (numberOfLines - 1) * LINE_HEIGHT
  const rowGap = withRadios ? RADIO_ROW_GAP : 0
  const rowStep = rowHeight + rowGap

  const show = (index: number) => {
    if (options.length) list.current?.scrollToIndex({ index: Math.max(0, index), viewPosition: 0.5, animated: false })
  }
  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }))
  const keys = useOptionKeys({
    id,
    options,
    marked,
    autoFocus,
    onMark: index => {
      show(index)
      const option = options[index]
      if (option) onChange(option.value)
    },
    onPick: () => {
      const option = options[marked]
      if (option) onPick?.(option.value)
    },
  })

  return (
    <View aria-label={label} role="radiogroup" style={styles.list} {...keys}>
      <SheetFlatList
        contentContainerStyle={isLast && { paddingBottom: bottom }}
        data={options}
        // The browser's search and screen readers only find rows that are rendered.
        disableVirtualization={isWeb}
        focusable={false}
        getItemLayout={(_, index) => ({ index, length: rowStep, offset: rowStep * index })}
        initialNumToRender={isWeb ? options.length : 12}
        keyExtractor={option => option.value}
        keyboardShouldPersistTaps="handled"
        onLayout={() => show(marked)}
        ref={list}
        role="group"
        renderItem={({ item, index }) => {
          const isMarked = index === marked
          return (
            <Pressable
              aria-checked={isWeb ? undefined : isMarked}
              aria-selected={isMarked}
              id={`${id}${index}`}
              onPress={() => {
                onChange(item.value)
                onPick?.(item.value)
              }}
              role={isWeb ? 'option' : 'radio'}
              style={({ pressed }) => [
                styles.row,
                { height: rowHeight, marginBottom: rowGap },
                isMarked && !withRadios && styles.marked,
                pressed && styles.pressed,
              ]}
              tabIndex={-1}
            >
              {item.picture}
              <Text
                adjustsFontSizeToFit={false}
                h6_1
                numberOfLines={numberOfLines}
                style={[styles.label, withRadios ? styles.radioLabel : isMarked && styles.markedLabel]}
              >
                {item.label}
              </Text>
              {item.detail ? (
                <Text h6_1 style={styles.detail}>
                  {item.detail}
                </Text>
              ) : null}
              {withRadios || (isMarked && !onPick) ? (
                <Icon
                  color={isMarked ? colorPalette.cyan[900] : colorPalette.black[400]}
                  name={isMarked ? 'RadioChecked' : 'RadioButton'}
                  size={normalize(22)}
                />
              ) : null}
            </Pressable>
          )
        }}
      />
    </View>
  )
}

const ROW_HEIGHT = normalize(46)
const RADIO_ROW_HEIGHT = normalize(48)
const RADIO_ROW_GAP = normalize(8)
const LINE_HEIGHT = normalize(24)

const styles = StyleSheet.create({
  list: { flex: 1, borderRadius: 10 },
  row: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(14),
  },
  marked: { backgroundColor: colorPalette.cyan[300] },
  pressed: { backgroundColor: colorPalette.black[200] },
  label: { flex: 1 },
  markedLabel: { fontWeight: '600' },
  radioLabel: { fontWeight: '500' },
  detail: { color: colorPalette.black[500] },
})
