import { RevudaAssetType } from '../../../service-client/types/assets'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { addBookmarkToPlayable } from '../../viewing/assembly/bookmarks'

/** For a mixed list: the service keeps the bookmarks of programmes and of VOD titles apart. */
export const addBookmarks = async (items: Entity[]) => {
  const programs = items.filter(item => item instanceof Program)
  const titles = items.filter(item => item instanceof VodAsset)
  await Promise.all([
    programs.length > 0 && addBookmarkToPlayable(programs, RevudaAssetType.epg),
    titles.length > 0 && addBookmarkToPlayable(titles, RevudaAssetType.media),
  ])
}
