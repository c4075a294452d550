import { TripNameInput } from '@/screens/explore'

export { tripNameError } from '@/screens/explore'

type Props = { name: string; setName: (name: string) => void; placeholder: string; errorText: string }

export const TripNameField = ({ errorText, ...field }: Props) => <TripNameInput mistake={errorText} {...field} />
