import { RequiredField } from '@/screens/booking'
import type { ActivityLanguageGuide } from '@/services/records/activities'
import { setTourLanguage } from '@/services/store/activitiesSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { Dropdown, Text } from '@/ui'

import { ActivityLanguageCode, ActivityLanguageOptions } from './languages'
import { Section } from './Section'

/** Empty if there is nothing to choose. */
export const languagesOf = (guides: ActivityLanguageGuide[]) =>
  guides.length > 1
    ? ActivityLanguageOptions.filter(({ value }) => guides.some(({ language }) => language === value))
    : []

type Props = {
  guides: ActivityLanguageGuide[]
  LanguageCode: string
}

export const TourLanguage = ({ guides, LanguageCode }: Props) => {
  const [guide] = guides
  const languages = languagesOf(guides)
  if (!guide || (guides.length > 1 && !languages.length)) return null
  const name = ActivityLanguageCode[guide.language] ?? ''
  return (
    <Section>
      <RequiredField label="Tour language">
        {languages.length ? (
          <ActivityLanguageGuidePicker LanguageCode={LanguageCode} languageCodes={languages} />
        ) : (
          <Text h6_1>{guide.type ? `${name} - ${guide.type}` : name}</Text>
        )}
      </RequiredField>
    </Section>
  )
}

type PickerProps = { languageCodes: typeof ActivityLanguageOptions; LanguageCode: string }

const ActivityLanguageGuidePicker = ({ languageCodes, LanguageCode }: PickerProps) => {
  const dispatch = useAppDispatch()
  const choose = (code: string) => void dispatch(setTourLanguage(code))
  return (
    <Dropdown
      headerName="Select Language:"
      onChange={choose}
      onDone={choose}
      options={languageCodes}
      placeholderText="Tour language"
      value={LanguageCode}
    />
  )
}
