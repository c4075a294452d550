export const PLAN_COMPLETE = 'Plan Booking Complete!'

export const congratulation = (tripName: string) =>
  `Congrats, you have completed booking all your selected Plan items for your upcoming trip ${tripName}!`
