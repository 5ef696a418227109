import { RevudaTag, TagAddAction } from '../../service-client'
import { allLanguagesClient } from '../common/allLanguagesClient'
import { DEFAULT_LANGUAGE, stringToTranslationToken } from '../common/stringToTranslationToken'

/** Adds one value to an enumeration meta. */
export const createMetaTag = ({ metaId, tag }: { metaId: number; tag: string }, language = DEFAULT_LANGUAGE) =>
  allLanguagesClient().request(
    new TagAddAction({
      tag: new RevudaTag({ type: metaId, multilingualTag: [stringToTranslationToken(tag, language)] }),
    }),
  )
