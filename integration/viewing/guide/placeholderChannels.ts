import { Linear } from '../../catalogue/entities/Linear'
import { MediaType } from '../../foundation/dms/vocabulary'

const PLACEHOLDER_ROWS = 10

/** The rows that the guide shows while its channels load. Their ids count from 0. */
export const createPlaceholderChannels = () =>
  Array.from(
    { length: PLACEHOLDER_ROWS },
    (_, id) =>
      new Linear({
        id,
        images: {},
        title: '',
        adult: false,
        parentalRating: 0,
        type: 0,
        metas: {},
        tags: {},
        catchUpBuffer: 0,
        channelNumber: 0,
        description: '',
        mediaType: MediaType.Linear,
        isPlaceholder: true,
        mediaFiles: [],
        mediaFilesTypes: [],
        representPackage: false,
      }),
  )
