/*
 * Lets the user pick a privacy level for another profile and save it. The level in the route is
 * the starting point, and a tap on a row changes local state only. Save sends the chosen level
 * through the profile context and goes back once the save reports that it is done, while Cancel
 * goes back without sending anything.
 */
import { useFocusEffect } from '@react-navigation/native'
import { Image } from 'expo-image'
import { useCallback, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useProfileContext } from '@/services/contexts/ProfileContext'
import type { PrivacyLevel } from '@/services/records/social'
import { privacyLevels } from '@/services/utils/privacyLevels'
import { Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { useSave } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

export const PrivacySetting: ScreenOf<{ profileId: string; currentLevel: PrivacyLevel }> = ({ route }) => {
  // currentLevel is the value handed over when the screen was opened. It serves both as the first
  // selection and as the value that a choice is compared with.
  const { profileId, currentLevel } = route.params
  const { top, bottom } = useSafeAreaInsets()
  const { updateUserProfileRelationship } = useProfileContext()
  // Undefined means that nothing was tapped since the screen last got focus. Keeping the tap apart
  // from currentLevel lets the focus effect clear it without having to know the level.
  const [choice, setChoice] = useState<PrivacyLevel>()
  const { save, isSaving } = useSave()
  // The navigator may reuse the screen for another profile.
  useFocusEffect(useCallback(() => setChoice(undefined), []))

  const chosen = choice ?? currentLevel
  // Tapping another level and then the first one again makes this false, so there is nothing to
  // save. With currentLevel 'high' and no tap, chosen is 'high' too and Save stays disabled.
  const hasChanged = chosen !== currentLevel
  const canSave = hasChanged && !isSaving

  const saveLevel = () => {
    // Covers an empty profileId as well, which canSave doesn't look at: without an id no update is
    // sent.
    if (!profileId || !canSave) return
    // The promise is deliberately not awaited. Going back belongs in onDone, since a call placed
    // after this line would leave the screen before the update has finished.
    void save(() => updateUserProfileRelationship({ ProfileId: profileId, RelationshipType: chosen }), {
      onDone: goBack,
    })
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text h6_1 onPress={goBack} style={styles.control}>
          Cancel
        </Text>
        <Text aria-level={1} h6_1 role="heading" style={styles.title}>
          {' Privacy Setting '}
        </Text>
        <Pressable aria-disabled={!canSave} disabled={!canSave} onPress={saveLevel} role="button">
          <Text h6_1 style={[styles.control, styles.save, !hasChanged && styles.off]}>
            Save
          </Text>
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={[styles.levels, { paddingBottom: bottom + normalize(24) }]} role="radiogroup">
        <FormArea isSending={isSaving}>
          {privacyLevels.map(({ level, title, description, shield }) => (
            <Pressable
              aria-checked={level === chosen}
              key={level}
              onPress={() => setChoice(level)}
              role="radio"
              style={styles.level}
            >
              <Image source={shield} style={styles.shield} />
              <View style={styles.texts}>
                <Text h6 style={styles.levelTitle}>
                  {title}
                </Text>
                <Text body_2 style={styles.description}>
                  {description}
                </Text>
              </View>
              <Icon
                color={colorPalette.cyan[900]}
                name={level === chosen ? 'RadioChecked' : 'RadioButton'}
                size={normalize(22)}
              />
            </Pressable>
          ))}
        </FormArea>
      </ScrollView>
    </View>
  )
}

/**
 * The off style has to come after control in the Save label's style list, because both set the
 * color and the later one wins.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: normalize(56),
    paddingHorizontal: normalize(16),
  },
  control: { color: colorPalette.cyan[900], fontWeight: '600', minWidth: normalize(60), paddingVertical: 10 },
  title: { fontWeight: '700' },
  save: { textAlign: 'right' },
  off: { color: colorPalette.gray[500] },
  levels: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  level: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: normalize(14),
    paddingVertical: normalize(18),
  },
  shield: { height: normalize(36), width: normalize(36) },
  texts: { flex: 1 },
  levelTitle: { fontWeight: '700' },
  description: { marginTop: normalize(4) },
})
