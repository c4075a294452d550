import { ScrollView, View } from 'react-native'

import { Button } from '@/ui/button/Button'
import { type ButtonType } from '@/ui/button/buttonLooks'
import { LoadingSpinner } from '@/ui/button/LoadingSpinner'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme'

const types: ButtonType[] = ['primary', 'secondary', 'tertiary', 'error', 'transparent', 'declineActive']

export default function Page() {
  return (
    <ScrollView contentContainerStyle={{ padding: 24 }}>
      <Text h1 numberOfLines={1}>Typography h1</Text>
      <Text h2 numberOfLines={1}>Typography h2</Text>
      <Text h3 numberOfLines={1}>Typography h3</Text>
      <Text h4 numberOfLines={1}>Typography gjpqy h4</Text>
      <Text h5 numberOfLines={1}>Typography gjpqy h5</Text>
      <Text h6 numberOfLines={1}>Typography gjpqy h6</Text>
      <Text h6_1 numberOfLines={1}>Typography gjpqy h6_1</Text>
      <Text body_1 numberOfLines={1}>Typography gjpqy body_1</Text>
      <Text body_2 numberOfLines={1}>Typography gjpqy body_2</Text>
      <Text body_3 numberOfLines={1}>Typography gjpqy body_3</Text>
      <Text className="mt-2 font-bold">A bold text with a <Text style={{ fontWeight: '400' }}>regular run</Text> and <Text style={{ color: colorPalette.cyan[900] }}>a cyan one</Text></Text>
      {types.map(type => (
        <View key={type} style={{ flexDirection: 'row', gap: 8, alignItems: 'center', padding: 4, backgroundColor: type === 'transparent' || type === 'declineActive' ? colorPalette.navyBlue[900] : undefined }}>
          <Button text="Paying" type={type} />
          <Button disabled text="Paying" type={type} />
          <Button loader text="Paying" type={type} />
          <Button small text="Paying" type={type} />
        </View>
      ))}
      <Button fullWidth text="Next" />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button fullWidthRow text="Decline" type="secondary" />
        <Button fullWidthRow text="Accept" />
      </View>
      <LoadingSpinner color={colorPalette.cyan[900]} />
    </ScrollView>
  )
}
