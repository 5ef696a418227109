import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusablePurchaseButtonsIds } from '@/focus/knownFocusables'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { PURCHASE_SUBSCRIBED_SINCE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { PurchaseNotAllowed } from '@/widgets/PurchaseNotAllowed'
import { LoadFailure } from '../../profile/parts/SectionFailure'
import { BackButton } from '../BackButton'
import { type PackageData, PurchasePreStateType } from './useSubscriptionPurchase'

const BACK_BUTTON_ID = { group: FocusableGroups.purchaseScreenButtons, id: FocusablePurchaseButtonsIds.back }

interface NoticeProps {
  theme: Theme
  onBackPress: () => void
}

const Back = ({ theme, onBackPress, marginTop }: NoticeProps & { marginTop: number }) => (
  <BackButton
    theme={theme}
    title={i18n.t('page.Purchase.back')}
    focusableId={BACK_BUTTON_ID}
    onPress={onBackPress}
    style={{ marginTop }}
  />
)

export const AlreadyPurchased = ({ purchaseDate, ...notice }: NoticeProps & Pick<PackageData, 'purchaseDate'>) => {
  if (!purchaseDate) return null
  const { fontSize, textColor } = notice.theme
  return (
    <>
      <FastText style={font400(fontSize * PURCHASE_SUBSCRIBED_SINCE_SCALE, textColor)}>
        {`${i18n.t('page.Purchase.subscribedSince') ?? ''} ${formatDateTime(purchaseDate * 1000, 'dayMonthShortYear')}`}
      </FastText>
      <Back {...notice} marginTop={isTV ? dip(20) : 30} />
    </>
  )
}

export const PurchaseDisabled = (notice: NoticeProps) => (
  <>
    <PurchaseNotAllowed theme={notice.theme} />
    <Back {...notice} marginTop={isTV ? dip(35) : 8} />
  </>
)

/** Packages aren't sold in the application, so one that is ready for purchase gets the same notice. */
export const PurchasePreState = (
  props: NoticeProps & { state: PurchasePreStateType; data: PackageData; onRetry: () => void },
) => {
  const { state, data, onRetry, ...notice } = props
  if (state === PurchasePreStateType.Loading) return null
  if (state === PurchasePreStateType.Failed) return <LoadFailure theme={notice.theme} onRetry={onRetry} />
  if (state !== PurchasePreStateType.AlreadyPurchased) return <PurchaseDisabled {...notice} />
  return <AlreadyPurchased {...notice} purchaseDate={data.purchaseDate} />
}
