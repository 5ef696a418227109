/** "NONE": nothing was loaded since the last reset. */
export type PlayMode = 'NONE' | 'LIVE' | 'STARTOVER' | 'CATCHUP' | 'RECORDING' | 'VOD'

export const isPlayModeSupportZapper = (mode: PlayMode): boolean =>
  mode === 'LIVE' || mode === 'CATCHUP' || mode === 'STARTOVER'
