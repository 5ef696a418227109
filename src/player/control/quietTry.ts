import { playRequests } from './playRequests'

let isCurrent = () => false

/** A play request that the home page repeats by itself: its failure has been reported already. */
export const quietTry = {
  /** Call right after the request. */
  begin(): void {
    isCurrent = playRequests.watch()
  },

  isRunning: (): boolean => isCurrent(),
}
