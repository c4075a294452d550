import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import {
  Avatar,
  AvatarMembers,
  AvatarWithName,
  AvatarWithSubHeader,
  Button,
  Checkbox,
  CodeField,
  Dropdown,
  Input,
  InputPhone,
  InputSearch,
  LoadingSpinner,
  PasswordInput,
  RadioButton,
  RNSwitch,
  StatusTag,
  Switch,
  Text,
} from '@/ui'
import type { ButtonType } from '@/ui/button/buttonLooks'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { Icon } from '@/ui/icon'
import { type TextSize, textSizeNames } from '@/ui/text/textSizes'
import { colorPalette } from '@/ui/theme'

const buttonTypes: ButtonType[] = ['primary', 'secondary', 'tertiary', 'error', 'transparent', 'declineActive']
const onDark = ['transparent', 'declineActive']

const states = [
  'Alabama',
  'Alaska',
  'Arizona',
  'Arkansas',
  'California',
  'New Jersey',
  'New Mexico',
  'New York',
  'Texas',
]

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text body_2 style={styles.heading}>
      {title}
    </Text>
    {children}
  </View>
)

const Texts = () => (
  <Section title="Text">
    {textSizeNames.map(size => (
      <Text key={size} numberOfLines={1} {...({ [size]: true } as { [name in TextSize]?: boolean })}>
        Typography gjpqy {size}
      </Text>
    ))}
    <Text className="mt-2 font-bold">
      Bold with a <Text style={{ fontWeight: '400' }}>regular run</Text> and{' '}
      <Text onPress={() => {}} style={{ color: colorPalette.cyan[900] }}>
        a press
      </Text>
    </Text>
  </Section>
)

const Buttons = () => {
  const [count, setCount] = useState(0)
  return (
    <Section title="Button: at rest, disabled, loading, small">
      {buttonTypes.map(type => (
        <View key={type} style={[styles.row, onDark.includes(type) && styles.dark]}>
          <Button text="Paying" type={type} />
          <Button disabled text="Paying" type={type} />
          <Button loader text="Paying" type={type} />
          <Button small text="Paying" type={type} />
        </View>
      ))}
      <View style={styles.row}>
        <Button disabled opacity text="Paying" type="secondary" />
        <Button aria-label="Add" icon={<Icon color="white" name="AddCircle" size={20} />} rounded />
        <Button icon={<Icon color="white" name="Send" size={20} />} text="Invite" />
        <LoadingSpinner color={colorPalette.cyan[900]} />
      </View>
      <Button fullWidth onPress={() => setCount(count + 1)} text={`Pressed ${count} times`} />
      <View style={styles.row}>
        <Button fullWidthRow text="Decline" type="secondary" />
        <Button fullWidthRow text="Accept" />
      </View>
    </Section>
  )
}

const Inputs = () => {
  const [name, setName] = useState('')
  const [search, setSearch] = useState('')
  const [opened, setOpened] = useState(0)
  return (
    <Section title="Input">
      <Input onChange={setName} placeholder="First name*" value={name} />
      <Input active placeholder="Focused" />
      <Input placeholder="Filled" value="Margaret Gypsy" />
      <Input errorText="Please enter your last name." placeholder="Last name*" touched value="" />
      <Input error errorText="Invalid email format." placeholder="Email*" value="gary@" />
      <Input disabled editable={false} placeholder="Disabled" value="Can’t be changed" />
      <Input
        editable={false}
        icon="Calendar"
        iconRight={
          <View style={{ paddingRight: 12 }}>
            <Icon name="ArrowDown" size={20} />
          </View>
        }
        onInputPress={() => setOpened(opened + 1)}
        placeholder="Select dates"
        value={opened ? `Opened ${opened} times` : ''}
      />
      <Input multiline placeholder="Tell your friends about the trip" />
      <InputSearch onChange={setSearch} value={search} />
    </Section>
  )
}

const Passwords = () => {
  const [password, setPassword] = useState('')
  return (
    <Section title="PasswordInput">
      <PasswordInput onChange={setPassword} placeholder="Password*" value={password} />
      <PasswordInput placeholder="Password*" value="twelve chars" />
      <PasswordInput
        errorText="Password must include at least one number."
        placeholder="Password*"
        value="fourteen chars"
      />
      <PasswordInput errorText="Please enter a value." passwordStrength={false} placeholder="Current Password" />
    </Section>
  )
}

const Phones = () => {
  const [phone, setPhone] = useState('')
  return (
    <Section title="InputPhone">
      <InputPhone onChange={setPhone} placeholder="Phone number*" value={phone} />
      <Text body_2>Hands over: {phone || 'nothing'}</Text>
      <InputPhone initialValue="+447400123456" />
      <InputPhone errorText="Please enter your phone number with country code." touched />
    </Section>
  )
}

const Dropdowns = () => {
  const [state, setState] = useState('')
  const options = states.map(label => ({ label, value: label }))
  return (
    <Section title="Dropdown">
      <Dropdown
        headerName="State"
        onChange={setState}
        options={options}
        placeholderText="State*"
        setShowRoomsSheet={() => setState(state || 'Alabama')}
        value={state}
      />
      <Dropdown headerName="State" onChange={setState} options={options} placeholderText="With search" showSearch />
      <Dropdown childNumber={2} hasError onChange={setState} options={options} />
    </Section>
  )
}

const Choices = () => {
  const [isOn, setIsOn] = useState(true)
  return (
    <Section title="Checkbox, RadioButton, Switch, RNSwitch">
      <View style={styles.row}>
        <Checkbox checked={isOn} label="Checked" onPress={() => setIsOn(!isOn)} />
        <Checkbox label="Not" />
        <Checkbox label="Mixed" mixed />
      </View>
      <View style={styles.row}>
        <RadioButton checked={isOn} label="Pick up" onPress={() => setIsOn(true)} />
        <RadioButton checked={!isOn} label="Own way" onPress={() => setIsOn(false)} />
      </View>
      <View style={styles.row}>
        <Switch aria-label="Alerts" isSwitchedOn={isOn} onSwitch={setIsOn} />
        <Switch aria-label="Off" />
        <Switch aria-label="Disabled, on" disabled isSwitchedOn />
        <Switch aria-label="Disabled, off" disabled />
        <RNSwitch aria-label="Alerts" checked={isOn} onChange={setIsOn} />
        <RNSwitch aria-label="Off" />
      </View>
    </Section>
  )
}

const Codes = () => {
  const [code, setCode] = useState('')
  return (
    <Section title="CodeField">
      <CodeField onChangeText={setCode} value={code} />
      <CodeField cellCount={8} value="1234" />
      <CodeField isIncorrect value="123456" />
    </Section>
  )
}

const face = 'https://picsum.photos/id/64/200'

const Avatars = () => (
  <Section title="Avatars">
    <View style={styles.row}>
      <Avatar imgAlt="MG" largeCircle />
      <Avatar imgAlt="MG" />
      <Avatar imgAlt="+3" smallCircle />
      <Avatar imgAlt="MG" memberWithoutImg smallCircle />
      <Avatar backgroundStyle={{ backgroundColor: colorPalette.cyan[900] }} imgAlt="W" outline size={40} />
      <Avatar imgAlt="MG" uri={face} />
    </View>
    <View style={styles.row}>
      <AvatarWithName name="Margaret Gypsy" role="Planner" status="Checked" />
      <AvatarWithName name="Gary" status="Pending" />
      <AvatarWithName name="Blue sky team" status="Removable" />
      <AvatarWithName name="Nobody" />
    </View>
    <AvatarWithSubHeader
      email="margaret@example.com"
      fullName="Margaret Gypsy"
      isChecked
      phoneNumber="+1 (555) 123-4567"
    />
    <AvatarWithSubHeader boldHeader buttonType="radioButton" fullName="Gary Payne" subHeader="Friend" />
    <AvatarMembers members={[{ imgAlt: 'MG' }, { imgAlt: 'GP' }, { imgAlt: 'BT' }, {}, {}]} />
  </Section>
)

const Tags = () => (
  <Section title="StatusTag">
    <View style={[styles.row, { flexWrap: 'wrap' }]}>
      <StatusTag label="Default" />
      <StatusTag label="Outline" outline />
      <StatusTag label="Warning" warning />
      <StatusTag error label="Error" />
      <StatusTag label="Cheapest" success />
      <StatusTag blue label="Blue" />
      <StatusTag label="Fastest" lightBlue />
      <StatusTag gray icon={<Icon color="white" name="airplane" size={10} />} label="Nonstop" />
    </View>
  </Section>
)

const Dates = () => {
  const [day, setDay] = useState(new Date())
  return (
    <Section title="InlineDatePicker">
      <Text body_1>{day.toDateString()}</Text>
      <InlineDatePicker onChange={setDay} value={day} />
    </Section>
  )
}

export default function Page() {
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <Texts />
      <Buttons />
      <Inputs />
      <Passwords />
      <Phones />
      <Dropdowns />
      <Codes />
      <Choices />
      <Avatars />
      <Tags />
      <Dates />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: 28, padding: 24 },
  section: { gap: 10 },
  heading: { color: colorPalette.black[400], fontWeight: '600' },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  dark: { backgroundColor: colorPalette.navyBlue[900], padding: 6 },
})
