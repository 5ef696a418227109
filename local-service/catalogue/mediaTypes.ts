/** The operator's numbers for the logical media types, as the configuration document lists them. */
export const MEDIA_TYPES = {
  Program: 0,
  Linear: 600,
  Movie: 601,
  Series: 602,
  Episode: 603,
  Season: 604,
  Package: 605,
  Person: 606,
  Logo: 607,
  in_application_link_asset: 608,
} as const

/** The type of the assets behind the nodes of the category tree; the configuration document doesn't name it. */
export const CATEGORY_TYPE = 610

/** Per role, the media file type that plays it and how it is delivered. */
export const FILES_FORMAT = {
  LIVE: ['Live_DASH', 'mpegdash'],
  VOD: ['Main_DASH', 'mpegdash'],
  TRAILER: ['Trailer_DASH', 'mpegdash'],
  WELCOME_POPUP: ['Main_DASH', 'mpegdash'],
} as const

/**
 * Image types with the same aspect ratio spell it differently ("16x9", "16:9"): readers look an image up by the exact
 * text, some taking the first match and some the last.
 */
export const RATIOS = [
  { id: 1, name: '16x9' },
  { id: 2, name: '2x3' },
  { id: 3, name: '1x1' },
  { id: 4, name: '3x4' },
  { id: 5, name: '4x3' },
  { id: 6, name: '5x3' },
  { id: 7, name: '21x9' },
  { id: 8, name: '16:9' },
  { id: 9, name: '5:2' },
  { id: 10, name: '6x1' },
] as const

export type Ratio = (typeof RATIOS)[number]['name']

/** The plain pictures are named like their ratio: some callers ask for an image type by that name. */
export const IMAGE_TYPES = [
  { id: 308, ratioId: 1, systemName: '16x9' },
  { id: 309, ratioId: 2, systemName: '2x3' },
  { id: 310, ratioId: 3, systemName: '1x1' },
  { id: 311, ratioId: 4, systemName: '3x4' },
  { id: 312, ratioId: 5, systemName: '4x3' },
  { id: 313, ratioId: 6, systemName: '5x3' },
  { id: 314, ratioId: 7, systemName: 'background' },
  { id: 315, ratioId: 8, systemName: 'title_card' },
  { id: 316, ratioId: 9, systemName: 'title_logo' },
  { id: 317, ratioId: 10, systemName: 'page_logo' },
] as const

export type ImageTypeName = (typeof IMAGE_TYPES)[number]['systemName']

export const ratioOf = (imageType: ImageTypeName): Ratio => {
  const { ratioId } = IMAGE_TYPES.find(({ systemName }) => systemName === imageType) ?? IMAGE_TYPES[0]
  return (RATIOS.find(({ id }) => id === ratioId) ?? RATIOS[0]).name
}
