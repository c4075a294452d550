import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { AreaMap, type AreaMapRef, MapMarker } from '@/platform/areaMap'
import { Carousel } from '@/platform/carousel'
import { contactsPermission, type DeviceContact, loadContacts } from '@/platform/contacts'
import { openAppSettings } from '@/platform/openAppSettings'
import { SheetHost } from '@/platform/sheet'
import { Button, Text } from '@/ui'
import { AlertHost } from '@/ui/alerts/AlertHost'
import { PaymentProvider } from '@/ui/payment/PaymentProvider'
import { PicturePager } from '@/ui/photos/PicturePager'
import { PictureViewer } from '@/ui/photos/PictureViewer'
import { Markup } from '@/ui/text/Markup'
import { colorPalette, SCREEN_WIDTH } from '@/ui/theme'

const pictures = ['01', '02', '03', '04', '05', '06', '07'].map(number => `/photos/public/samples/hotel-${number}.webp`)

const terms = `<h2>Rental terms</h2><p>The driver is <b>at least 25</b> and <i>carries a licence</i>.</p>
<ul><li>Full tank on return</li><li>No smoking, see the <a href="https://example.com/rules">rules</a></li></ul>
<ol><li>Pick up</li><li>Sign</li></ol><hr><p>Line one<br/>line two<script>alert(1)</script></p><a href="javascript:alert(1)">No link</a>`

const hotels = Array.from({ length: 40 }, (_, index) => ({
  id: index,
  latitude: 38.72 + Math.sin(index * 7) * 0.03,
  longitude: -9.14 + Math.cos(index * 11) * 0.04,
}))
const lisbon = { latitude: 38.72, longitude: -9.14, latitudeDelta: 0.09, longitudeDelta: 0.09 }
const border = [
  { latitude: 38.76, longitude: -9.19 },
  { latitude: 38.765, longitude: -9.1 },
  { latitude: 38.69, longitude: -9.09 },
  { latitude: 38.68, longitude: -9.18 },
]

export default function Page() {
  const map = useRef<AreaMapRef>(null)
  const [log, setLog] = useState('ready')
  const [chosen, setChosen] = useState<number>()
  const [isOpen, setOpen] = useState(false)
  const [card, setCard] = useState(3)
  const [people, setPeople] = useState<DeviceContact[]>([])

  return (
    <SheetHost>
      <ScrollView contentContainerStyle={styles.page}>
        <Text body_2 testID="log">
          {log}
        </Text>
        <PicturePager height={240} onPress={() => setOpen(true)} pictures={pictures} pressLabel="Show the pictures" />
        <PicturePager height={160} marks="dots" pictures={pictures.slice(0, 3)} width={300} />
        <Carousel inset={23} onPage={setCard} page={card} pageWidth={SCREEN_WIDTH - 46}>
          {hotels.slice(0, 6).map(({ id }) => (
            <View key={id} style={styles.offer}>
              <Button onPress={() => setLog(`offer ${id}`)} text={`Offer ${id}`} type="secondary" />
            </View>
          ))}
        </Carousel>
        <View style={styles.map}>
          <AreaMap
            onMoved={({ latitude, longitudeDelta }) =>
              setLog(`moved ${latitude.toFixed(4)} ${longitudeDelta.toFixed(4)}`)
            }
            onPress={() => setChosen(undefined)}
            outline={border}
            ref={map}
            region={lisbon}
          >
            {hotels.map(({ id, ...place }) => (
              <MapMarker
                key={id}
                {...place}
                look={String(chosen === id)}
                onPress={() => {
                  setChosen(id)
                  setLog(`hotel ${id}`)
                }}
                title={`Hotel ${id}`}
              >
                <Text body_3 style={[styles.price, chosen === id && styles.chosen]}>{`$${90 + id}`}</Text>
              </MapMarker>
            ))}
          </AreaMap>
        </View>
        <Button
          onPress={() => map.current?.fit(hotels, { top: 60, right: 30, bottom: 30, left: 30 })}
          text="Fit"
          type="secondary"
        />
        <Markup html={terms} />
        <Button
          onPress={() => {
            void contactsPermission.request().then(setLog)
            void loadContacts().then(setPeople)
          }}
          text="Contacts"
          type="secondary"
        />
        {people.map(({ id, givenName, familyName, phones }) => (
          <Text body_2 key={id}>{`${givenName} ${familyName} ${phones.join()}`}</Text>
        ))}
        <Button onPress={() => void openAppSettings()} text="Settings" type="secondary" />
        <PaymentProvider
          amount={{ value: 43_550, currency: 'USD' }}
          countryCode="US"
          onAdditionalDetails={(_, component) => {
            setLog('confirmed')
            component.hide(true)
          }}
          onComplete={() => setLog('complete')}
          onError={({ errorCode }, component) => {
            setLog(errorCode)
            component.hide(false)
          }}
          onSubmit={({ paymentMethod }, component) => {
            setLog(`submitted by ${String(paymentMethod.holderName)}`)
            if (paymentMethod.holderName === 'Challenged') {
              component.handle({ type: 'threeDS2', paymentMethodType: 'scheme' })
            } else setTimeout(() => component.hide(true), 1000)
          }}
          paymentMethods={{ paymentMethods: [] }}
        >
          {({ startDropIn }) => <Button onPress={startDropIn} text="Book & Pay" type="primary" />}
        </PaymentProvider>
      </ScrollView>
      {isOpen ? <PictureViewer onClose={() => setOpen(false)} pictures={pictures} start={1} /> : null}
      <AlertHost />
    </SheetHost>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 60 },
  offer: { alignItems: 'center', backgroundColor: colorPalette.cyan[100], marginHorizontal: 7, padding: 30 },
  map: { height: 360 },
  price: {
    backgroundColor: colorPalette.orange[900],
    borderRadius: 5,
    color: colorPalette.white,
    fontWeight: '700',
    padding: 5,
  },
  chosen: { backgroundColor: colorPalette.navyBlue[900] },
})
