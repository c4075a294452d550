import { StyleSheet } from 'react-native'

import { Strip } from '@/platform/strip'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

import { SortingTabItem } from './SortingTabItem'

type Id = number | string

type SortingTabsProps = {
  tabs: { id: Id; label: string }[]
  activeTabId?: Id | null
  onTabItemPress: (id: Id) => void
  variant?: 'default' | 'blue'
}

/** Scrolls horizontally, page by page. */
export const SortingTabs = ({ tabs, activeTabId, onTabItemPress, variant = 'default' }: SortingTabsProps) => (
  <Strip
    contentContainerStyle={styles.content}
    pagingEnabled
    role="tablist"
    style={[styles.row, variant === 'default' ? styles.default : styles.blue]}
  >
    {tabs.map(({ id, label }) => (
      <SortingTabItem
        key={id}
        isActive={String(id) === String(activeTabId)}
        label={label}
        onPress={() => onTabItemPress(id)}
        variant={variant}
      />
    ))}
  </Strip>
)

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: normalize(45) },
  content: { paddingHorizontal: normalize(8) },
  default: { backgroundColor: colorPalette.white },
  blue: {
    backgroundColor: colorPalette.cyan[900],
    borderBottomColor: 'rgba(214, 213, 212, 0.5)',
    borderBottomWidth: 1,
  },
})
