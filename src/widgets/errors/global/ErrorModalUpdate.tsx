import { appStore } from '@integration'
import { useState } from 'react'
import { useKeyBlock } from '@/focus/keys/useHandleRCU'
import { i18n } from '@/localization/i18n'
import { openLink } from '@/platform/links/openLink'
import { ErrorButton } from '../ErrorButton'
import { ErrorModalFrame } from '../ErrorModalFrame'
import { useErrorModalRetry } from '../useErrorModalRetry'
import { messagesUpdate } from './fallbackMessages'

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
      title={i18n.t('page.Error.Update.title') || messagesUpdate.title}
      message={
        isPageMissing
          ? i18n.t('page.Error.Update.findIt') || messagesUpdate.findIt
          : i18n.t('page.Error.Update.description') || messagesUpdate.description
      }
      buttons={
        <ErrorButton
          focusableId={focusableIds.tryAgain}
          requestFocus
          title={
            isPageMissing
              ? i18n.t('page.Error.tryAgain') || messagesUpdate.tryAgain
              : i18n.t('page.Error.Update.open') || messagesUpdate.open
          }
          loading={retrying}
          onPress={isPageMissing ? onTryAgain : openPage}
        />
      }
    />
  )
}
