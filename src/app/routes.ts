import type { FareOption, FlightRevalidateRequest } from '@/services/records/flights'
import type { PlanStep } from '@/services/records/routes'

declare global {
  namespace ReactNavigation {
    // The tab bar and the stacks declare their own routes.
    interface RootParamList {
      LoadingScreen: undefined
      UpdateBirthdayScreen: undefined
      UpdatePhoneScreen: undefined
      SendEmailVerificationCodeScreen: undefined
      /** `attributeValue` is empty when the address is unknown here. */
      ConfirmAttributeScreen: { attributeKey: 'email' | 'phone_number'; attributeValue: string }
      OnboardingStack: undefined
      ChooseFare: (PlanStep & { additionalFares?: FareOption[]; searchRequest?: FlightRevalidateRequest }) | undefined
    }
  }
}

/** All root routes as a parameter list for navigators. */
export type RootRoutes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] }
