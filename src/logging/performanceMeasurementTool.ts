import { EventEmitter } from 'eventemitter3'
import { logger } from './logger'

export interface PhaseEvent {
  type: 'playerLoading'
  phase: number
  position: 'start' | 'stop'
  /** With "stop": the next phase starts now. */
  hasNextPhase?: boolean
}

/** Logs how long each phase takes between the viewer's choice and the first picture. */
export class MeasurementTool {
  private readonly events = new EventEmitter<Record<PhaseEvent['type'], [PhaseEvent]>>()
  private readonly startTimesMs = new Map<number, number>()

  emmit(event: PhaseEvent): void {
    this.events.emit(event.type, event)
  }

  /** Logs until the returned function is called. */
  init(): () => void {
    const listener = (event: PhaseEvent) => this.handlePhase(event)
    this.events.addListener('playerLoading', listener)
    return () => void this.events.removeListener('playerLoading', listener)
  }

  private handlePhase({ phase, position, hasNextPhase }: PhaseEvent): void {
    const now = Date.now()
    if (position === 'start') {
      this.startTimesMs.set(phase, now)
      return
    }
    const start = this.startTimesMs.get(phase)
    if (start !== undefined)
      logger.log(`Phase => ${phase} : time - ${(now - start) / 1000} sec`, { category: 'PERFORMANCE_MEASUREMENT' })
    this.startTimesMs.delete(phase)
    if (hasNextPhase) this.startTimesMs.set(phase + 1, now)
  }
}

export const performanceMeasurementTool = new MeasurementTool()
