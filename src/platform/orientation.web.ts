import { allowLandscapePage } from './page.web'

/** A browser window can't be locked, but a phone's page can turn within it. */
export const lockOrientation = async (orientation: string): Promise<void> =>
  allowLandscapePage(orientation !== 'portrait')
