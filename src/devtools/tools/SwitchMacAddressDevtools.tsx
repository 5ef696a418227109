import { useState } from 'react'
import { devToolsDebugMacAddresses } from '@/environment/macAddress'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { logger } from '@/logging/logger'
import { getLauncherMacAddress, isLauncher } from '@/platform/device'
import { deviceIdentity } from '@/platform/identity/identity'
import { localStorage } from '@/platform/localStorage'
import { restartApp } from '@/platform/restart/restartApp'
import { runState } from '@/stores/runState'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { DTChoices } from '../frame/DTChoices'
import { DTColumn, DTColumns } from '../frame/DTColumns'
import { DTLabelSmall } from '../frame/DTLabel'

export const switchMacAddress = (address: string) => {
  localStorage.setItem('macAddress', address)
  restartApp()
}

export const switchMigrationFlag = () => {
  localStorage.setItem('migrationFlag', String(!runState.migrationFlag))
  restartApp()
}

const readDefaultAddress = async () => (isLauncher() ? getLauncherMacAddress() : deviceIdentity.uniqueId)

const SwitchMacAddressDevtools = () => {
  const [defaultAddress, setDefaultAddress] = useState('')
  useRunOnMount(() => {
    readDefaultAddress().then(address => setDefaultAddress(address ?? ''), logger.error)
  })
  const mark = runState.macAddress === defaultAddress ? ' (default)' : ''

  return (
    <DTColumns>
      <DTColumn>
        <DTLabelSmall>{`Current MAC address: ${runState.macAddress}${mark}`}</DTLabelSmall>
        <DTButtonList>
          <DTChoices choices={devToolsDebugMacAddresses} focusId="macAdress" onChoose={switchMacAddress} />
          <DTButton
            title="Set Default Mac Address"
            focusId="buttonMacAdressDefault"
            onPress={() => switchMacAddress(defaultAddress)}
          />
        </DTButtonList>
      </DTColumn>
      <DTColumn>
        <DTLabelSmall>{`Emulate Migration Flag: ${runState.migrationFlag ? 'On' : 'Off'}`}</DTLabelSmall>
        <DTButton
          title={`Turn ${runState.migrationFlag ? 'Off' : 'On'}`}
          focusId="buttonMigration"
          onPress={switchMigrationFlag}
        />
      </DTColumn>
    </DTColumns>
  )
}

export {
  SwitchMacAddressDevtools as SwitchMacAddressDevtoolsMobile,
  SwitchMacAddressDevtools as SwitchMacAddressDevtoolsTV,
}
