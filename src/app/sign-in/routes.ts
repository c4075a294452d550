import type { NavigatorScreenParams } from '@react-navigation/native'

// Names, passwords and codes are kept in `signInFlow`: route parameters end up in the browser's history.
export type AuthStackParams = {
  StartScreen: undefined
  ChooseLogin: undefined
  ChooseSignUp: undefined
  LogInCredentials: undefined
  SignUpNameScreen: undefined
  HomeScreen: undefined
  SignUpPhoneEmailScreen: undefined
  ConfirmSignUpScreen: undefined
  SignUpBirthdayScreen: undefined
  GettingStartedScreen: undefined
  LoginScreen: undefined
  OTPLoginScreen: undefined
  ConfirmOTPScreen: undefined
  ResetPasswordScreen: { resetWith: 'email' | 'phone' }
  ResetPasswordCodeScreen: undefined
  ConfirmResetPasswordScreen: undefined
  TermsAndConditionsModal: undefined
  PrivacyModal: undefined
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AuthStack: NavigatorScreenParams<AuthStackParams> | undefined
    }
  }
}
