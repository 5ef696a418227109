import { Program } from '@integration'
import { useRef } from 'react'
import { playerStore } from '@/player/PlayerStore'
import { getMosaicProgram } from '@/programmes/mosaic'

/**
 * What the row of buttons holds besides those that are always there. Until a new channel's programme and tracks are
 * known, the places stay as they were: the other buttons would jump sideways. Call it in an observer.
 */
export const useSteadyButtons = () => {
  const { asset, isMetasLoaded, tracksLoaded, noTracksToSelect } = playerStore
  const places = useRef({ record: false, settings: false }).current
  const program = getMosaicProgram(asset)
  const recordable = program instanceof Program ? program : undefined
  if (isMetasLoaded) places.record = recordable !== undefined
  if (tracksLoaded) places.settings = !noTracksToSelect
  return {
    program: recordable,
    hasRecordPlace: places.record,
    hasSettingsPlace: places.settings,
    areTracksReady: tracksLoaded && !noTracksToSelect,
  }
}
