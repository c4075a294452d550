import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { GreenTick, isValidEmail, RequiredField } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { updateActivityBookerInfo2 } from '@/services/store/activitiesSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { countries } from '@/services/utils/places'
import { Dropdown, Input, InputPhone } from '@/ui'
import { normalize } from '@/ui/theme'

import { ageBandOf } from './party'

type Field = 'NamePrefix' | 'GivenName' | 'Surname' | 'Email' | 'Phone' | 'CountryRegion'

type Props = {
  bookerInfo: Partial<ActivityTraveler>
  /** Place among the travellers, from 0. The first one's contact is everybody's. */
  id: number
}

const titlesOf = (bookerInfo: Props['bookerInfo']) =>
  ['CHILD', 'INFANT', 'YOUTH'].includes(ageBandOf(bookerInfo) ?? '') ? ['Mstr.', 'Miss.'] : ['Mr.', 'Mrs.', 'Ms.']

const emailMistake = (email: string) => {
  if (!email) return 'Email is required'
  return isValidEmail(email) ? undefined : 'Invalid email format'
}

/** Who a traveller is, and how the group can be reached. */
export const ActivityTravelerForm = ({ bookerInfo, id }: Props) => {
  const dispatch = useAppDispatch()
  const [touched, setTouched] = useState<Partial<Record<Field, true>>>({})
  const { NamePrefix, GivenName = '', Surname = '', Email = '', Phone = '', CountryRegion } = bookerInfo
  const titles = titlesOf(bookerInfo)

  const change = (field: Field) => (text: string) =>
    dispatch(updateActivityBookerInfo2({ key: id, data: { [field]: text } }))
  const leave = (field: Field) => () => setTouched(before => ({ ...before, [field]: true }))

  return (
    <View style={styles.form}>
      <RequiredField label="Title">
        <Dropdown
          headerName="Select Title:"
          onChange={change('NamePrefix')}
          options={titles.map(title => ({ label: title, value: title }))}
          placeholderText="Select Title"
          setShowRoomsSheet={() => {
            if (!NamePrefix) change('NamePrefix')(titles[0]!)
          }}
          value={NamePrefix}
        />
      </RequiredField>
      <RequiredField label="First Name">
        <Input
          autoCapitalize="words"
          errorText={GivenName ? undefined : 'First name is required'}
          iconRight={GivenName ? <GreenTick /> : undefined}
          onBlur={leave('GivenName')}
          onChange={change('GivenName')}
          placeholder="First Name"
          touched={touched.GivenName}
          value={GivenName}
        />
      </RequiredField>
      <RequiredField label="Last Name">
        <Input
          autoCapitalize="words"
          errorText={Surname ? undefined : 'Last name is required'}
          iconRight={Surname ? <GreenTick /> : undefined}
          onBlur={leave('Surname')}
          onChange={change('Surname')}
          placeholder="Last Name"
          touched={touched.Surname}
          value={Surname}
        />
      </RequiredField>
      {id === 0 ? (
        <>
          <RequiredField label="Email Address">
            <Input
              autoCapitalize="none"
              errorText={emailMistake(Email)}
              iconRight={Email ? <GreenTick /> : undefined}
              keyboardType="email-address"
              onBlur={leave('Email')}
              onChange={change('Email')}
              placeholder="Email Address"
              touched={touched.Email}
              value={Email}
            />
          </RequiredField>
          <RequiredField label="Mobile Number">
            <InputPhone
              errorText={Phone ? undefined : 'Phone number is required'}
              onBlur={leave('Phone')}
              onChange={change('Phone')}
              placeholder="Mobile Number"
              touched={touched.Phone}
              value={Phone}
            />
          </RequiredField>
          <RequiredField label="Country">
            <Dropdown
              headerName="Select Country:"
              onChange={change('CountryRegion')}
              options={countries}
              placeholderText="Select Country"
              setShowRoomsSheet={() => {
                if (!CountryRegion) change('CountryRegion')(countries[0]!.value)
              }}
              value={CountryRegion}
            />
          </RequiredField>
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: normalize(14) } })
