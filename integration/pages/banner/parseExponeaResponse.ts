import { qelLogger } from '../../foundation/client/qelLogger'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'

export interface BannerButton {
  position?: string
  text?: string
  type?: string
  link?: string | null
}

/** Fields that are not named here pass through as the banner service sent them. */
export interface Banner {
  display?: unknown
  buttons: BannerButton[]
  /** Seconds for which the banner stays. */
  time?: number
  [field: string]: unknown
}

const CLOSE_BUTTON: BannerButton = { position: 'down', text: 'Close', type: 'close', link: null }

/** Adds a close button and a display time where they are missing. Throws for a banner without a button list. */
export const parseExponeaResponse = (body: Banner | undefined, dms?: Pick<DmsRecord, 'exponea'>): Banner | null => {
  if (!body?.display) return null
  const canClose = body.buttons.some(({ type }) => type === CLOSE_BUTTON.type)
  const banner = { ...body, buttons: canClose ? body.buttons : [...body.buttons, { ...CLOSE_BUTTON }] }
  if (banner.time) return banner
  const time = dms?.exponea.defaultDisplayTimeInSeconds
  if (time) return { ...banner, time }
  qelLogger('Exponea dms.exponea.defaultDisplayTimeInSeconds is empty')
  return banner
}
