import { useRef, useState } from 'react'
import { Keyboard, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SnapPoint } from '@/platform/sheet'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { holdsWords } from './holdsWords'
import { OptionList } from './OptionList'
import { SheetSearchField } from './SheetSearchField'

export type DropdownProps<Value extends number | string> = {
  options: { label: string; value: Value }[]
  value?: number | string | null
  /** Called with each newly marked option, before "Done" is pressed. */
  onChange?: (value: Value) => void
  /** Called by "Done" with the marked option. */
  onDone?: (value: Value) => void
  onPress?: () => void
  /** Called when the sheet has closed, however it was closed. */
  onClose?: () => void
  /** Called when "Done" has closed the sheet. A form without a value then takes the first option, which is marked. */
  setShowRoomsSheet?: () => void
  headerName?: string
  childNumber?: number
  placeholderText?: string
  style?: StyleProp<ViewStyle>
  hasError?: boolean
  numberOfLines?: number
  showSearch?: boolean
  searchPlaceholder?: string
  sheetHeight?: SnapPoint
}

export const Dropdown = <Value extends number | string>({
  options,
  value,
  onChange,
  onDone,
  onPress,
  onClose,
  setShowRoomsSheet,
  childNumber,
  headerName: givenName,
  placeholderText = 'Select age at the time of check-out',
  style,
  hasError = false,
  numberOfLines = 1,
  showSearch = false,
  searchPlaceholder = 'Search...',
  sheetHeight = normalize(showSearch ? 420 : 360),
}: DropdownProps<Value>) => {
  const [search, setSearch] = useState('')
  const [pending, setPending] = useState<string>()
  const sheet = useRef<SheetRef>(null)
  const { bottom } = useSafeAreaInsets()
  // 5 and "5" are the same value; 0 is a valid age.
  const chosenValue = String(value ?? '')
  const chosen = chosenValue && (options.find(option => String(option.value) === chosenValue)?.label ?? chosenValue)
  const found = search ? options.filter(({ label }) => holdsWords(label ?? '', search)) : options

  const firstFound = onDone && search ? found[0] : undefined
  const marked = pending ?? (firstFound ? String(firstFound.value) : chosenValue)
  const headerName = givenName ?? `Age of child ${childNumber ?? ''}`
  const name = headerName.trim().replace(/:$/, '')

  return (
    <>
      <Pressable
        aria-label={chosen ? `${name}: ${chosen}` : placeholderText}
        onPress={() => {
          Keyboard.dismiss()
          sheet.current?.present()
          onPress?.()
        }}
        role="button"
        style={[
          styles.field,
          style,
          { borderColor: hasError ? colorPalette.error[900] : colorPalette.black[chosen ? 500 : 300] },
        ]}
      >
        <Text
          adjustsFontSizeToFit={false}
          h6_1
          numberOfLines={1}
          style={[styles.chosen, !chosen && styles.placeholder]}
        >
          {chosen || placeholderText}
        </Text>
        <Icon color={colorPalette.black[500]} name="ArrowDown" size={normalize(20)} />
      </Pressable>
      {hasError ? (
        <Text aria-live="polite" body_3 role="alert" style={styles.error}>
          For safety reasons, there must be one adult traveler with every infant traveler.
        </Text>
      ) : null}
      <BottomSheetModal
        accessibilityLabel={name}
        enableContentPanningGesture={false}
        index={0}
        name="dropdownPickerSheet"
        onChange={at => {
          if (at >= 0) return
          setPending(undefined)
          onClose?.()
        }}
        ref={sheet}
        snapPoints={[sheetHeight]}
      >
        <View style={styles.body}>
          <Text h4 role="heading" style={styles.title}>
            {headerName}
          </Text>
          {showSearch ? (
            <View style={styles.search}>
              <SheetSearchField
                onChange={text => {
                  setSearch(text)
                  setPending(undefined)
                }}
                placeholder={searchPlaceholder}
                start={search}
              />
            </View>
          ) : null}
          <OptionList
            autoFocus={!showSearch}
            label={name}
            // Only marked when "Done" would choose it.
            marksFirst={onDone !== undefined || (setShowRoomsSheet !== undefined && !chosen && !search)}
            numberOfLines={numberOfLines}
            onChange={picked => {
              const option = found.find(({ value: own }) => String(own) === picked)
              if (!option) return
              if (onDone) setPending(picked)
              // Fields that depend on the value are cleared when it changes.
              if (picked !== chosenValue) onChange?.(option.value)
            }}
            options={found.map(({ label, value: own }) => ({ label, value: String(own) }))}
            value={marked}
          />
        </View>
        <View style={[styles.footer, { paddingBottom: bottom + normalize(16) }]}>
          <Button
            fullWidth
            onPress={() => {
              sheet.current?.close()
              setSearch('')
              const option = found.find(({ value: own }) => String(own) === marked) ?? found[0]
              if (option) onDone?.(option.value)
              setShowRoomsSheet?.()
            }}
            text="Done"
          />
        </View>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  field: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 10,
    borderWidth: 1.5,
    flexDirection: 'row',
    gap: normalize(10),
    height: normalize(45),
    justifyContent: 'space-between',
    paddingHorizontal: normalize(15),
  },
  chosen: { flexShrink: 1 },
  placeholder: { color: colorPalette.black[500] },
  error: { color: colorPalette.error[900], marginTop: normalize(5) },
  body: { flex: 1, paddingHorizontal: normalize(16), paddingTop: normalize(18) },
  title: { fontWeight: '700', marginBottom: normalize(10), textAlign: 'left' },
  search: { marginBottom: normalize(10) },
  footer: {
    alignItems: 'center',
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    padding: normalize(16),
  },
})
