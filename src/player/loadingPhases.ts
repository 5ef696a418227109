import { performanceMeasurementTool } from '@/logging/performanceMeasurementTool'

/** The phases from the viewer's choice to the first picture, by the numbers that the log shows. */
export const LoadingPhase = { navigation: 1, stopping: 2, playout: 3, firstFrame: 5, total: 10 } as const

export const startLoadingPhase = (phase: number): void =>
  performanceMeasurementTool.emmit({ type: 'playerLoading', phase, position: 'start' })

/** Ends the phase and starts the next. */
export const completeLoadingPhase = (phase: number): void =>
  performanceMeasurementTool.emmit({ type: 'playerLoading', phase, position: 'stop', hasNextPhase: true })

export const startLoadingMeasurement = (): void => {
  startLoadingPhase(LoadingPhase.navigation)
  startLoadingPhase(LoadingPhase.total)
}

export const stopLoadingMeasurement = (): void => {
  for (const phase of [LoadingPhase.firstFrame, LoadingPhase.total])
    performanceMeasurementTool.emmit({ type: 'playerLoading', phase, position: 'stop', hasNextPhase: false })
}
