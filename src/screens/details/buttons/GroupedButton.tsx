import { useState } from 'react'
import { View } from 'react-native'
import type { GroupedButtonData, SingleButtonData } from '@/details/buttons/DetailsButton'
import type { FocusableId } from '@/focus/focusableId'
import { ActionButton } from './ActionButton'
import { generateDetailsButtonFocusableId } from './buttonFocusRules'
import type { ActionButtonProps } from './useActionButton'
import { useGroupedButtonFocus } from './useGroupedButtonFocus'

type SharedProps = Pick<ActionButtonProps, 'totalNumberOfButtons' | 'defaultIndex' | 'onButtonsFocus' | 'theme'>

const getChoiceId = ({ group, id }: FocusableId, index: number): FocusableId => ({ group, id: `${id}-${index}` })

interface ChildrenButtonsProps extends SharedProps {
  choices: SingleButtonData[]
  groupedButtonCredentials: FocusableId
  hide: () => void
}

const ChildrenButtons = ({ choices, groupedButtonCredentials: top, hide, ...shared }: ChildrenButtonsProps) =>
  choices.map((choice, index) => {
    const ownId = getChoiceId(top, index)
    return (
      <ActionButton
        key={ownId.id}
        {...shared}
        data={choice}
        buttonIndex={Number(top.id)}
        choiceId={ownId}
        nextFocusOverride={{
          nextFocusUp: index === 0 ? top : getChoiceId(top, index - 1),
          nextFocusDown: getChoiceId(top, Math.min(index + 1, choices.length - 1)),
          nextFocusLeft: ownId,
          nextFocusRight: ownId,
        }}
        onPress={hide}
      />
    )
  })

interface GroupedButtonProps extends SharedProps {
  data: GroupedButtonData
  groupedButtonIndex: number
}

/** On television a press opens the choices in place: the first replaces the button, the others stand below it. */
export const GroupedButton = ({ data, groupedButtonIndex, ...shared }: GroupedButtonProps) => {
  const [isCollapsed, setIsCollapsed] = useState(true)
  const credentials = generateDetailsButtonFocusableId(groupedButtonIndex)
  useGroupedButtonFocus(credentials, isCollapsed)
  const [firstChoice, ...furtherChoices] = data.children ?? []

  return (
    <View>
      <ActionButton
        {...shared}
        data={(!isCollapsed && firstChoice) || data}
        buttonIndex={groupedButtonIndex}
        nextFocusOverride={{ nextFocusDown: isCollapsed ? credentials : getChoiceId(credentials, 0) }}
        onPress={() => setIsCollapsed(!(isCollapsed && data.shouldShowChildren))}
      />
      {!isCollapsed && (
        <ChildrenButtons
          {...shared}
          choices={furtherChoices}
          groupedButtonCredentials={credentials}
          hide={() => setIsCollapsed(true)}
        />
      )}
    </View>
  )
}
