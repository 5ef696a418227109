import { appStore } from '@integration'
import { useState } from 'react'
import { useKeyBlock } from '@/focus/keys/useHandleRCU'
import { i18n } from '@/localization/i18n'
import { openLink } from '@/platform/links/openLink'
import { ErrorButton } from '../ErrorButton'
import { ErrorModalFrame } from '../ErrorModalFrame'
import { useErrorModalRetry } from '../useErrorModalRetry'
import { messagesCritical } from './fallbackMessages'

/** Leads to the new version, or where the device can't open its page, says so and offers to start again. */
export const ErrorModalUpdate = () => {
  useKeyBlock()
  const [isPageMissing, setIsPageMissing] = useState(!appStore.forcedUpdateURL)
  const { retrying, onTryAgain, focusableIds } = useErrorModalRetry()
  const openPage = () => openLink(appStore.forcedUpdateURL, () => setIsPageMissing(true))
  return (
    <ErrorModalFrame
      showIcon
      showCross={false}
      showBackButton={false}
      title={i18n.t('page.Error.Update.title')}
      message={i18n.t(isPageMissing ? 'page.Error.Update.findIt' : 'page.Error.Update.description')}
      buttons={
        <ErrorButton
          focusableId={focusableIds.tryAgain}
          requestFocus
          title={
            isPageMissing
              ? i18n.t('page.Error.tryAgain') || messagesCritical.tryAgain
              : i18n.t('page.Error.Update.open')
          }
          loading={retrying}
          onPress={isPageMissing ? onTryAgain : openPage}
        />
      }
    />
  )
}
