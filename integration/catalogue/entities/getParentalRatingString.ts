import type { PlainTags } from '../../foundation/metadata/plainMetadata'

/** The age rating as the catalogue writes it, such as "12" or "R". A negative number means that there is none. */
export const getParentalRatingString = (record?: { tags?: PlainTags }): string | undefined => {
  const rating = record?.tags?.ParentalRating?.[0]
  return !rating || Number.parseInt(rating, 10) < 0 ? undefined : rating
}
