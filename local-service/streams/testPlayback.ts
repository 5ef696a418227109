/*
 * Signs in through the service client and returns the calls that tests need for playback. The
 * login comes first, because the session it returns goes into the client's default options, which
 * the later calls share. Each call gives a promise for the first answer.
 */
import { firstValueFrom } from 'rxjs'
import * as client from '../../service-client'
import type { LocalService } from '../startLocalService'

export interface PlaybackOptions {
  type?: `${client.RevudaAssetType}`
  context?: `${client.RevudaPlaybackContextType}`
  streamerType?: string
}

/** Signs a device in, and gives the calls that its player would make. */
export const signInPlayer = async ({ url }: LocalService, username: string, udid = 'test-box') => {
  const revuda = new client.RevudaClient({ endpointUrl: url, clientTag: 'test' })
  const request = <R>(action: client.RevudaRequest<R>) => firstValueFrom(revuda.request(action))
  const { loginSession } = await request(new client.OttUserLoginAction({ username, password: 'demo', udid }))
  // Later requests carry this session, so a request before this line goes out without it.
  revuda.appendDefaultRequestOptions({ zs: loginSession?.zs })

  return {
    request,
    getContext: (
      id: number,
      { type = 'media', context = 'PLAYBACK', streamerType = 'mpegdash' }: PlaybackOptions = {},
    ) =>
      request(
        new client.AssetGetPlaybackContextAction({
          assetId: String(id),
          assetType: type,
          contextDataParams: new client.RevudaPlaybackContextOptions({ context, streamerType }),
        }),
      ),
    // The file ID is worked out from the asset's: asset 12 reports on file 121.
    report: (id: number, action: `${client.RevudaBookmarkActionType}`, position = 0) =>
      request(
        new client.BookmarkAddAction({
          bookmark: new client.RevudaBookmark({
            id: String(id),
            type: 'media',
            position,
            playerData: new client.RevudaBookmarkPlayerData({ action, fileId: id * 10 + 1 }),
          }),
        }),
      ),
  }
}

export type TestPlayer = Awaited<ReturnType<typeof signInPlayer>>
