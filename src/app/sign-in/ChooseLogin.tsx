import { openScreen } from '@/platform/navigation'

import { ChooseWayIn } from './ChooseWayIn'

export const ChooseLogin = () => (
  <ChooseWayIn
    title="Log In"
    ownWay="Use phone / email"
    onOwnWay={() => openScreen('AuthStack', { screen: 'LoginScreen' })}
    otherWay="Sign up"
    onOtherWay={() => openScreen('AuthStack', { screen: 'ChooseSignUp' })}
  />
)
