import { openScreen } from '@/platform/navigation'

import { ChooseWayIn } from './ChooseWayIn'

export const ChooseSignUp = () => (
  <ChooseWayIn
    title="Sign Up"
    ownWay="Use phone and email"
    onOwnWay={() => openScreen('AuthStack', { screen: 'SignUpNameScreen' })}
    otherWay="Log in"
    onOtherWay={() => openScreen('AuthStack', { screen: 'ChooseLogin' })}
  />
)
