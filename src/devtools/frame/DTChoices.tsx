import { DTButton } from './DTButton'

interface DTChoicesProps<Choice extends string> {
  choices: readonly Choice[]
  /** Stands before the number of the choice. */
  focusId: string
  onChoose: (choice: Choice) => void
}

/** A button for each, titled with it. */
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
