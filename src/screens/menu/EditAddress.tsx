import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import {
  canadaProvincesAndTerritories,
  canadaStates,
  countries,
  type LabelValueOption,
  usaStates,
} from '@/services/utils/places'
import { Dropdown, Input, Text } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { colorPalette, normalize } from '@/ui/theme'

import { addressForm } from './accountRules'
import type { OwnProfileParams } from './ownProfileParams'
import { useKnownProfile } from './useKnownProfile'
import { useSaveProfile } from './useSaveProfile'

const statesOf: Partial<Record<string, LabelValueOption[]>> = { US: usaStates, CA: canadaProvincesAndTerritories }

/** Newfoundland and Quebec may be stored with a newer code. */
const knownState = (country: string, state: string) => {
  const name = country === 'CA' && canadaStates.find(({ value }) => value === state)?.label
  return canadaProvincesAndTerritories.find(({ label }) => label === name)?.value ?? state
}

export const EditAddress: ScreenOf<OwnProfileParams> = ({ route }) => {
  const stored = useKnownProfile(route.params.profile).address
  const { save, isRunning } = useSaveProfile('address')
  const { control, submit, canSubmit } = useTextForm({
    rules: addressForm,
    start: {
      country: stored?.country ?? '',
      state: knownState(stored?.country ?? '', stored?.state ?? ''),
      address: stored?.street ?? '',
      address2: stored?.street2 ?? '',
      city: stored?.city ?? '',
      zipCode: stored?.zip ?? '',
    },
    onSubmit: async ({ address: street, address2: street2, city, state, zipCode: zip, country }) => {
      await save({ address: { street, street2, city, state, zip, country } })
    },
  })
  const { field: country, fieldState } = useController({ control, name: 'country' })
  const { field: state } = useController({ control, name: 'state' })
  const states = statesOf[country.value]

  return (
    <EditFrame canSave={canSubmit} isRunning={isRunning} onSave={submit} title=" Edit Address">
      <View>
        <Dropdown
          headerName="Country/Region"
          onChange={next => {
            country.onChange(next)
            state.onChange('')
          }}
          options={countries}
          placeholderText="Country/Region"
          setShowRoomsSheet={() => {
            if (!country.value) country.onChange(countries[0]?.value)
          }}
          value={country.value}
        />
        {fieldState.isTouched && fieldState.error ? (
          <Text aria-live="polite" body_2 role="alert" style={styles.error}>
            {fieldState.error.message}
          </Text>
        ) : null}
      </View>
      {states ? (
        <Dropdown
          headerName="State"
          // Remount the wheel for another country's options.
          key={country.value}
          onChange={state.onChange}
          options={states}
          placeholderText="State"
          setShowRoomsSheet={() => {
            if (!state.value) state.onChange(states[0]?.value)
          }}
          value={state.value}
        />
      ) : null}
      <FormField control={control} name="address">
        {field => <Input {...field} autoComplete="address-line1" placeholder="Address" />}
      </FormField>
      <FormField control={control} name="address2">
        {field => <Input {...field} autoComplete="address-line2" placeholder="Address, suite, etc. (optional)" />}
      </FormField>
      <FormField control={control} name="city">
        {field => <Input {...field} placeholder="City" />}
      </FormField>
      <FormField control={control} name="zipCode">
        {field => <Input {...field} autoComplete="postal-code" onSubmitEditing={submit} placeholder="Zip code" />}
      </FormField>
    </EditFrame>
  )
}

const styles = StyleSheet.create({ error: { color: colorPalette.error[900], marginTop: normalize(4) } })
