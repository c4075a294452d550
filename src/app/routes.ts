import type { FareOption, FlightRevalidateRequest } from '@/services/records/flights'
import type { PlanStep } from '@/services/records/routes'

declare global {
  namespace ReactNavigation {
    // The tab bar and the stacks add theirs where they stand.
    interface RootParamList {
      LoadingScreen: undefined
      UpdateBirthdayScreen: undefined
      UpdatePhoneScreen: undefined
      SendEmailVerificationCodeScreen: undefined
      /** `attributeValue` is empty when the address isn't known here. */
      ConfirmAttributeScreen: { attributeKey: 'email' | 'phone_number'; attributeValue: string }
      OnboardingStack: undefined
      ChooseFare: (PlanStep & { additionalFares?: FareOption[]; searchRequest?: FlightRevalidateRequest }) | undefined
    }
  }
}

/** All root routes, in the form that navigators take. */
export type RootRoutes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] }
