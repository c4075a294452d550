import { openScreen } from '@/platform/navigation'
import { isIos } from '@/services/utils/device'

import { BirthdayForm } from './BirthdayForm'
import { signInFlow } from './signInFlow'

const information = {
  height: isIos ? '49%' : '45%',
  paragraphs: [
    "We'll use your birthday to help appropriately personalize your experience, including promotions. Additionally certain travel entities may have age restrictions or requirements.",
    'This will only be visible to others based on your permissions settings.',
    "This won't be part of your public profile.",
  ],
}

export const SignUpBirthdayScreen = () => (
  <BirthdayForm
    information={information}
    onNext={birthdate => {
      signInFlow.addToSignUp({ birthdate })
      openScreen('AuthStack', { screen: 'SignUpPhoneEmailScreen' })
    }}
  />
)
