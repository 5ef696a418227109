import { CardSubTitle, type CardSubTitleProps } from './CardSubTitle'
import { CardTitle, type CardTitleProps } from './CardTitle'
import { CardTitleMultiline, type CardTitleMultilineProps } from './CardTitleMultiline'

export interface CardTextsProps {
  title?: { text: string | undefined; props: CardTitleProps } | undefined
  subTitle?: { text: string | undefined; props: CardSubTitleProps } | undefined
  multilineTitle?: CardTitleMultilineProps | undefined
}

/** The lines under a card's image. */
export const CardTexts = ({ title, subTitle, multilineTitle }: CardTextsProps) => (
  <>
    {title && <CardTitle {...title.props}>{title.text}</CardTitle>}
    {subTitle && <CardSubTitle {...subTitle.props}>{subTitle.text}</CardSubTitle>}
    {multilineTitle && <CardTitleMultiline {...multilineTitle} />}
  </>
)
