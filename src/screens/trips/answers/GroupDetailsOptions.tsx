import { ChoiceList } from './ChoiceList'

export enum GroupOptions {
  UNKNOWN = "I don't know yet",
  NOT_GOING = "I'm not going",
}

const unknown = { label: GroupOptions.UNKNOWN, value: GroupOptions.UNKNOWN }
const notGoing = { label: GroupOptions.NOT_GOING, value: GroupOptions.NOT_GOING }

type Props = {
  selectedOption?: GroupOptions
  setSelectedOption: (option: GroupOptions | undefined) => void
  /** Travellers can't choose "I'm not going" here. */
  isOwner?: boolean
}

export const GroupDetailsOptions = ({ isOwner = true, ...choice }: Props) => (
  <ChoiceList {...choice} options={isOwner ? [unknown, notGoing] : [unknown]} />
)
