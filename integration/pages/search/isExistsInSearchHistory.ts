import type { Entity } from '../../catalogue/entities/Entity'

const seriesIdOf = ({ data }: Entity) => ('seriesId' in data ? data.seriesId : undefined)

/** Looks at the first `count` entries. All episodes of a series count as one entry. */
export const isExistsInSearchHistory = (entity: Entity, history: readonly Entity[], count: number) => {
  const seriesId = seriesIdOf(entity)
  return history.slice(0, count).some(entry => entry.id === entity.id || (seriesId && seriesId === seriesIdOf(entry)))
}
