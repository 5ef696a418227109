import { appStore, Linear, type Playable, Program, VodAsset } from '@integration'
import { config } from '@/config/config'
import { getBrandId, getClientTag } from '@/environment/deviceType'

export const getYouboraConfig = () => {
  const app = {
    appName: appStore.params.dmsSetting?.applicationName ?? '',
    appReleaseVersion: config.APP_VERSION ?? '',
  }
  return {
    username: appStore.userStore.userData?.externalId ?? '',
    accountCode: config.YOUBORA_ACCOUNT_ID || appStore.dms?.playerSettings.youbora?.accountCode || '',
    ...app,
    app,
    device: { deviceCode: getClientTag(getBrandId()) ?? '' },
  }
}

/** The configuration together with what plays. Undefined for a channel without a current programme. */
export const getYouboraParams = (asset: Playable | undefined) => {
  const content = asset instanceof Linear ? asset.currentProgram : asset
  if (!content) return undefined
  const { title, metas, tags } = content.data
  const getMeta = (name: string) => String(metas[name] || '')
  return {
    ...getYouboraConfig(),
    content: {
      contentTitle: title,
      contentProgram: title,
      contentSeason: getMeta('SeasonNumber'),
      contentEpisodeTitle: getMeta('EpisodeName'),
      contentChannel: (content instanceof Program && content.linear?.data.title) || '',
      contentType: getMeta('ContentType') || (content instanceof VodAsset ? 'VOD' : ''),
      contentImdbId: getMeta('imdb_id'),
      ...(tags.Genre && { contentGenre: tags.Genre.join(', ') }),
      ...(tags.SubtitleLanguage && { contentSubtitles: tags.SubtitleLanguage.join(', ') }),
    },
    contentCustomDimensions: { contentCustomDimension1: String(appStore.params.dmsSetting?.partnerId ?? '') },
  }
}
