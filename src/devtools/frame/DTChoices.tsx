import { DTButton } from './DTButton'

interface DTChoicesProps<Choice extends string> {
  choices: readonly Choice[]
  /** The prefix of each button's focus id; its index is appended. */
  focusId: string
  onChoose: (choice: Choice) => void
}

/** One button per choice. */
export const DTChoices = <Choice extends string>({ choices, focusId, onChoose }: DTChoicesProps<Choice>) =>
  choices.map((choice, index) => (
    <DTButton
      key={choice}
      title={choice}
      focusId={`${focusId}${index}`}
      requestFocus={index === 0}
      onPress={() => onChoose(choice)}
    />
  ))
