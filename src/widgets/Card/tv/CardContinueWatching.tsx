import { CardProgressOverlay } from '../parts/CardProgressOverlay'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import { type CardContent, type CardPropsTV, toFrameProps } from './CardPropsTV'
import { Card } from './ui/card/Card'

export const useContinueWatching = ({ card, theme }: CardContent) => ({
  ...useMultilineTitle({ theme, title: card.title, episode: card.episode }),
  bottom: card.watchedPercentage !== undefined,
})

export const CardContinueWatching = (props: CardPropsTV) => {
  const { multilineTitle, bottom } = useContinueWatching(props)
  return (
    <Card {...toFrameProps(props)} multilineTitle={multilineTitle}>
      <CardProgressOverlay card={props.card} theme={props.theme} bottom={bottom} />
    </Card>
  )
}
