import { i18n } from '@/localization/i18n'
import { type CardData, toTitleData } from '../CardData'

/** A locked channel doesn't tell what it is showing. */
export const getHeroTexts = ({ locked, title, episode }: CardData) =>
  locked
    ? { title: i18n.t('page.Program.restricted'), episode: undefined }
    : { title: toTitleData(title).text, episode }
