import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { SheetHost, type SheetRef } from '@/platform/sheet'
import { Button, Text } from '@/ui'
import { FloatingMenu } from '@/ui/button/FloatingMenu'
import { RangeSlider } from '@/ui/choices/RangeSlider'
import { InlineDatePicker } from '@/ui/datePicker/InlineDatePicker'
import { TimePickerSheet } from '@/ui/datePicker/TimePickerSheet'
import { WheelPicker } from '@/ui/datePicker/WheelPicker'
import { Collapsible } from '@/ui/lists/Collapsible'
import { SwipeRows } from '@/ui/lists/SwipeRows'
import { ProgressRing } from '@/ui/progress/ProgressRing'
import { Greyscale } from '@/ui/status/Greyscale'
import { Skeleton } from '@/ui/status/Skeleton'
import { colorPalette } from '@/ui/theme'

const people = ['Ann Fields', 'Ben Okoye', 'Cleo Marsh'].map((name, index) => ({ Id: name, disable: index === 0 }))
const snapPoints = Array.from({ length: 20 }, (_, index) => Math.round(40 + ((1000 - 40) / 19) * index))
const bars = [8, 30, 62, 100, 88, 70, 74, 60, 41, 30, 35, 20, 12, 12, 0, 8, 0, 0, 8, 25]
const ages = ['Under 1', ...Array.from({ length: 17 }, (_, index) => String(index + 1))]

export default function Page() {
  const times = useRef<SheetRef>(null)
  const [prices, setPrices] = useState([40, 1000])
  const [hours, setHours] = useState([23.0833])
  const [canScroll, setCanScroll] = useState(true)
  const [isOpen, setOpen] = useState(false)
  const [share, setShare] = useState(0.25)
  const [log, setLog] = useState('')
  const [expiry, setExpiry] = useState(new Date(2031, 4, 20))
  const [toggle, setToggle] = useState(false)

  return (
    <SheetHost>
      <ScrollView contentContainerStyle={styles.page} scrollEnabled={canScroll}>
        <Text body_2 testID="log">{`${prices.join(' to ')} | ${hours.join()} | ${log}`}</Text>
        <RangeSlider
          bars={bars}
          labels={['Lowest price', 'Highest price']}
          maximum={1000}
          minimum={40}
          onChange={setPrices}
          onDragEnd={() => setCanScroll(true)}
          onDragStart={() => setCanScroll(false)}
          snapPoints={snapPoints}
          textOf={value => `$${value}`}
          values={prices}
        />
        <RangeSlider labels={['Duration']} maximum={23.0833} minimum={1.5833} onChange={setHours} values={hours} />
        <SwipeRows
          data={people}
          handleDelete={id => setLog(`full swipe of ${id}`)}
          hidden={({ Id }) => (
            <Button onPress={() => setLog(`delete ${Id}`)} style={styles.hidden} text="Delete" type="error" />
          )}
          toggleRow={toggle}
        >
          {people.map(({ Id }) => (
            <Text h6 key={Id} onPress={() => setLog(`pressed ${Id}`)} style={styles.row}>
              {Id}
            </Text>
          ))}
        </SwipeRows>
        <Button onPress={() => setToggle(!toggle)} text="Close rows" type="secondary" />
        <WheelPicker
          data={ages.map(label => ({ label, value: label }))}
          label="Age"
          onValueChange={value => setLog(`age ${value}`)}
          selectedValue="4"
        />
        <Button onPress={() => times.current?.present()} text="Time" type="secondary" />
        <InlineDatePicker maximumDate={new Date(2045, 11, 31)} onChange={setExpiry} value={expiry} />
        <Text body_2>{expiry.toDateString()}</Text>
        <Button onPress={() => setOpen(!isOpen)} text={isOpen ? 'Fold' : 'Unfold'} type="secondary" />
        <Collapsible isOpen={isOpen}>
          <Text body_1>Anna travels with two children and a dog, and needs a room on the ground floor.</Text>
          <Button onPress={() => setLog('inside')} text="Inside" type="secondary" />
        </Collapsible>
        <View style={styles.line}>
          <ProgressRing share={share}>
            <Text style={styles.count}>1/4</Text>
          </ProgressRing>
          <Button onPress={() => setShare(share >= 1 ? 0.25 : share + 0.25)} text="Next" type="secondary" />
          <Greyscale isGrey style={styles.colours}>
            <Text style={styles.count}>Canceled</Text>
          </Greyscale>
        </View>
        <Skeleton style={styles.picture} />
        <Skeleton style={styles.bar} />
      </ScrollView>
      <FloatingMenu
        actions={[
          { icon: 'Stays', name: 'Stays' },
          { icon: 'Plane', name: 'Flights' },
          { icon: 'CarExplore', name: 'Cars' },
          { icon: 'ActivitiesExplore', name: 'Activities' },
        ]}
        description="You can always search for and add on to your trip using the buttons below."
        label="Add to the plan"
        onPressItem={setLog}
        title="Need additional items for your trip?"
      />
      <TimePickerSheet
        onTimeSelection={time => setLog(time.toTimeString())}
        ref={times}
        snapPoints={['55%']}
        title="Pick-up"
      />
    </SheetHost>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: 120 },
  hidden: { borderRadius: 0, flex: 1, minWidth: 0, paddingHorizontal: 0, width: 75 },
  row: { paddingVertical: 16 },
  line: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  count: { fontSize: 11, fontWeight: '700' },
  colours: { backgroundColor: colorPalette.orange[900], padding: 20 },
  picture: { height: 140 },
  bar: { height: 18, width: 160 },
})
