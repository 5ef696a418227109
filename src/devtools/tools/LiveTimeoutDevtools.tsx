import { useState } from 'react'
import { navigationServices } from '@/navigation/navigationServices'
import { isTV } from '@/platform/device'
import { localStorage } from '@/platform/localStorage'
import { playerStore } from '@/player/PlayerStore'
import { DTButton } from '../frame/DTButton'
import { DTLabel, DTLabelSmall } from '../frame/DTLabel'
import { DTTextInput } from '../frame/DTTextInput'

/** Takes effect at once, and is stored for later starts. */
export const setLiveTimeout = (minutes: number) => {
  playerStore.resumeLiveTimeout = minutes
  localStorage.setItem('liveTimeout', String(minutes))
}

const LiveTimeoutDevtools = () => {
  const [minutes, setMinutes] = useState(playerStore.resumeLiveTimeout)
  return (
    <>
      <DTLabelSmall>{`Current live timeout (min): ${playerStore.resumeLiveTimeout}`}</DTLabelSmall>
      <DTLabel>Change Live Resume Timeout:</DTLabel>
      <DTTextInput
        value={String(minutes)}
        onChangeText={text => {
          const typed = Number(text)
          if (Number.isFinite(typed) && typed >= 0) setMinutes(typed)
        }}
        keyboardType="numeric"
        autoFocus
      />
      <DTButton
        title={isTV ? 'Settt' : 'Set'}
        focusId="buttonSetTimeout"
        onPress={() => {
          setLiveTimeout(minutes)
          navigationServices.goBack()
        }}
      />
    </>
  )
}

export { LiveTimeoutDevtools as LiveTimeoutDevtoolsMobile, LiveTimeoutDevtools as LiveTimeoutDevtoolsTV }
