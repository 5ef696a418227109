import type { Linear } from '@integration'
import { showFailure } from '@/errors/useFailures'
import { createMoment } from '@/utils/createMoment'
import { noop } from '@/utils/noop'

const changingIds = new Set<number>()
const justChanged = createMoment(500)

/**
 * Shows the new state at once, and the old one again if the service refuses. A press during a change is ignored, and so
 * is the second of two quick ones.
 */
export const toggleChannel = async (channel: Linear, setStar: (isFavorite: boolean) => void = noop): Promise<void> => {
  if (changingIds.has(channel.id) || justChanged.isOn(channel.id)) return
  changingIds.add(channel.id)
  const isFavorite = !channel.isFavorite
  setStar(isFavorite)
  const isAccepted = await channel.setFavorite(isFavorite)
  changingIds.delete(channel.id)
  if (isAccepted) {
    justChanged.begin(channel.id)
    return
  }
  setStar(channel.isFavorite)
  showFailure()
}
