import { appStore, type OperatorService } from '@integration'
import { useState } from 'react'
import { showFailure, useFailures } from '@/errors/useFailures'
import { useBackButton } from '@/platform/back/useBackButton'
import { noop } from '@/utils/noop'
import { isLoginFormError, isServiceSelectionError } from '../errorActionNames'
import { logout } from '../logout'
import { usePostLoginRedirect } from '../useAuthRedirect'

export const getServiceTitle = ({ id, name }: OperatorService): string => `ID: ${id} / ${name}`

export const useServicesAuth = () => {
  const [isBusy, setIsBusy] = useState(false)
  usePostLoginRedirect()
  // Renewing an expired operator token repeats the form's sign-in, which can fail under its own name.
  useFailures(actionName => isServiceSelectionError(actionName) || isLoginFormError(actionName), showFailure)

  useBackButton(() => {
    logout().catch(noop)
    return false
  })

  const onSelectServicePress = async (id: string): Promise<void> => {
    setIsBusy(true)
    await appStore.servicesStore.selectService(id).catch(() => setIsBusy(false))
  }

  return { servicesList: appStore.servicesStore.servicesList, isBusy, onSelectServicePress }
}
