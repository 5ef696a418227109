import { deviceSelect, dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'

export const RECORD_BUTTON_ICON_SIZES = {
  record: isTV ? { width: dip(24), height: dip(24) } : { width: 13, height: 13 },
  recordSeries: isTV ? { width: dip(44), height: dip(24) } : { width: 24, height: 13 },
}

/** Red alone is hard to see on the focus colour and on grey. */
export const RECORD_SIGN_BACKING = { backgroundColor: COLORS.grayscale6, borderRadius: 50 }

const recordMark = { marginTop: isTV ? dip(16) : 2, tintColor: COLORS.recordRed }

/** The icons that can follow the title of the details screen. */
export const TITLE_ICON_SIZES = {
  record: { ...(isTV ? { width: dip(32), height: dip(32) } : RECORD_BUTTON_ICON_SIZES.record), ...recordMark },
  recordSeries: {
    ...(isTV ? { width: dip(60), height: dip(32) } : RECORD_BUTTON_ICON_SIZES.recordSeries),
    ...recordMark,
  },
  mosaicIconBig: deviceSelect({
    tv: { width: dip(96), height: dip(34), marginTop: dip(12) },
    tablet: { width: 40, height: 25, marginTop: 2 },
    phone: { width: 29, height: 18, marginTop: 2 },
  }),
}
