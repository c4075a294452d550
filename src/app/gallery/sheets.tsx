import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { SheetHost, type SheetRef, SheetScrollView, SheetTextInput } from '@/platform/sheet'
import { AlertHost } from '@/ui/alerts/AlertHost'
import { Button } from '@/ui/button/Button'
import { Icon } from '@/ui/icon/Icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'
import { showToast } from '@/ui/toasts/showToast'
import { ToastHost } from '@/ui/toasts/ToastHost'
import { ToastMessage } from '@/ui/toasts/ToastMessage'
import { ToastNotification } from '@/ui/toasts/ToastNotification'

const Open = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button fullWidth onPress={onPress} text={text} type="secondary" />
)

const Heading = ({ children }: { children: string }) => (
  <Text h5 className="mt-5 mb-1.5 font-bold">
    {children}
  </Text>
)

const Sheets = () => {
  const form = useRef<SheetRef>(null)
  const second = useRef<SheetRef>(null)
  const list = useRef<SheetRef>(null)
  const own = useRef<SheetRef>(null)
  const question = useRef<SheetRef>(null)
  const tall = useRef<SheetRef>(null)
  const [name, setName] = useState('')
  const [place, setPlace] = useState('closed')
  return (
    <>
      <Heading>Sheets</Heading>
      <Open onPress={() => form.current?.present()} text="A form" />
      <Open onPress={() => list.current?.present()} text="A list with two heights" />
      <Open onPress={() => own.current?.present()} text="As tall as its content" />
      <Open onPress={() => question.current?.present()} text="Question" />
      <Open onPress={() => tall.current?.present()} text="Taller question" />
      <Text body_2>{`Snap point: ${place}`}</Text>

      <BottomSheetModal ref={form} snapPoints={['60%']} withCloseButton>
        <View style={styles.content}>
          <Text h4 className="font-bold mb-5">
            Name your trip
          </Text>
          <SheetTextInput aria-label="Trip name" onChangeText={setName} style={styles.field} value={name} />
          <Button fullWidth onPress={() => second.current?.present()} text="Choose a colour" type="primary" />
          <Button
            fullWidth
            onPress={() =>
              showAlert('Delete trip?', 'Everybody in it loses the plan.', [
                { text: 'Cancel', style: 'cancel' },
                { text: 'Delete', style: 'destructive', onPress: () => form.current?.dismiss() },
              ])
            }
            text="Delete"
            type="tertiary"
          />
        </View>
      </BottomSheetModal>
      <BottomSheetModal closeLeft ref={second} snapPoints={['40%']} withCloseButton>
        <View style={styles.content}>
          <Text h5 className="font-bold text-center">
            Choose a colour
          </Text>
          <Button fullWidth onPress={() => second.current?.dismiss()} text="Cyan" type="primary" />
        </View>
      </BottomSheetModal>
      <BottomSheetModal onChange={index => setPlace(String(index))} ref={list} snapPoints={['45%', '92%']}>
        <SheetScrollView contentContainerStyle={styles.content}>
          {Array.from({ length: 60 }, (_, index) => (
            <Text key={index} body_1 className="mb-5">
              {`Airport ${index + 1}`}
            </Text>
          ))}
        </SheetScrollView>
      </BottomSheetModal>
      <BottomSheetModal ref={own}>
        <View style={styles.content}>
          <Text h5 className="font-bold">
            Need help?
          </Text>
          <Text body_1>Our agents answer around the clock.</Text>
        </View>
      </BottomSheetModal>
      <QuestionSheet
        bottomSheetModalRef={question}
        closeIcon
        description="Members can no longer see its trips."
        handleConfirm={() => question.current?.dismiss()}
        primaryButtonText="Delete"
        question="Are you sure you want to delete this Circle?"
      />
      <QuestionSheet
        bottomSheetModalRef={tall}
        closeIcon
        description="Leaving will remove you from this circle and any active trips you are currently a part of."
        description2={'You can still access any past trips \nyou went on.'}
        handleConfirm={() => undefined}
        loader
        question={'Are you sure you want to \nleave this Circle?'}
        snapPoints={[normalize(350)]}
      />
    </>
  )
}

const Alerts = () => {
  const [answer, setAnswer] = useState('none')
  const long = 'The hotel has changed the price of this room since you have chosen it. '
  return (
    <>
      <Heading>Alerts</Heading>
      <Open onPress={() => showAlert('Trip saved')} text="One button" />
      <Open
        onPress={() =>
          showAlert('Leave this page?', 'Your changes are lost.', [
            { text: 'Stay', style: 'cancel', onPress: () => setAnswer('Stay') },
            { text: 'Leave', onPress: () => setAnswer('Leave') },
          ])
        }
        text="Two buttons"
      />
      <Open
        onPress={() => {
          showAlert(
            'The price has changed',
            long.repeat(12),
            [{ text: 'Choose another room', style: 'cancel' }, { text: 'Continue with the new price' }],
            { onlyButtonCloses: true },
          )
          showAlert('Another one')
        }}
        text="Long words, then a second one"
      />
      <Text body_2>{`Answer: ${answer}`}</Text>
    </>
  )
}

const Toasts = () => {
  const [message, setMessage] = useState('')
  return (
    <>
      <Heading>Toasts</Heading>
      <Open onPress={() => showToast({ text1: 'Circle ID is copied', visibilityTime: 3000 })} text="Plain" />
      <Open
        onPress={() =>
          showToast({
            text1: 'Anna has invited you to “Lisbon with friends”. Press here to see the trip and to answer her.',
            props: {
              backgroundColor: '#fdefe6',
              handlePress: () => showAlert('Pressed'),
              leftIcon: () => <Icon color={colorPalette.error[900]} name="Send" size={16} />,
            },
          })
        }
        text="With an icon"
      />
      <Open
        onPress={() => showDone({ text1: `Trip: ${'Wanderlust'.repeat(5)} has been Deleted!` })}
        text="One long word"
      />
      <Open onPress={() => setMessage('top')} text="Message" />
      <Open onPress={() => setMessage('bottom')} text="Message below" />
      <Open onPress={() => setMessage('notification')} text="Notification" />
      <ToastMessage
        handleClose={() => setMessage('')}
        hideCloseIcon={message === 'bottom'}
        leftIcon={<Icon color={colorPalette.success[900]} name="RadioChecked" size={18} />}
        message="New contact added to Circle invite."
        position={message === 'bottom' ? 'bottom' : 'top'}
        showToast={message === 'top' || message === 'bottom'}
      />
      {message === 'notification' ? (
        <ToastNotification handleClose={() => setMessage('')} showToast text="The trip has been deleted" />
      ) : null}
    </>
  )
}

export default function Page() {
  return (
    <SheetHost>
      <ScrollView contentContainerStyle={styles.page}>
        <Sheets />
        <Alerts />
        <Toasts />
      </ScrollView>
      <ToastHost />
      <AlertHost />
    </SheetHost>
  )
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 60 },
  content: { gap: 8, padding: 20 },
  field: { borderColor: colorPalette.black[300], borderRadius: 10, borderWidth: 1, fontSize: 16, padding: 12 },
})
