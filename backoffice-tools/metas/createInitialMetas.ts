import { forkJoin, type Observable, of, tap } from 'rxjs'
import {
  META_ENUMERATION_TYPE,
  META_ENUMERATION_TYPE_MULTIPLE,
  maskSecrets,
  unloggedFailureAsValue,
} from '../../integration'
import type { RevudaMeta, RevudaTag } from '../../service-client'
import { switchMapUnlessError } from '../common/errorValues'
import { joinAll } from '../common/joinAll'
import { DEFAULT_LANGUAGE, stringToTranslationToken } from '../common/stringToTranslationToken'
import { createMetaTag } from './createMetaTag'
import { type MetaDefinition, type MetaTable, toDynamicData } from './MetaDefinition'
import { createMeta } from './metas'

/** The value for a meta that is no enumeration. Callers compare with this spelling. */
const NO_TAGS = 'emty'

const createTags = (
  meta: RevudaMeta,
  { features = [], tags = [] }: MetaDefinition,
  language: string,
): Observable<RevudaTag[] | typeof NO_TAGS> =>
  features.includes(META_ENUMERATION_TYPE) || features.includes(META_ENUMERATION_TYPE_MULTIPLE)
    ? joinAll(tags.map(tag => createMetaTag({ tag, metaId: Number(meta.id) }, language)))
    : of(NO_TAGS)

const createFromDefinition = (systemName: string, definition: MetaDefinition, language: string) => {
  const { name, dataType, multipleValue, helpText, isProtected, features, dynamicData } = definition
  return createMeta({
    systemName,
    multilingualName: [stringToTranslationToken(name, language)],
    dataType,
    multipleValue,
    helpText,
    isProtected,
    features: features?.join(','),
    dynamicData: dynamicData && toDynamicData(dynamicData),
  }).pipe(
    tap({ error: error => console.error('Basic Metas', maskSecrets(error)) }),
    unloggedFailureAsValue(),
    switchMapUnlessError(meta => createTags(meta, definition, language)),
  )
}

/**
 * Creates all metas of a table at once, and the values of its enumerations. A meta that can't be created has its error
 * in the list and doesn't stop the others; a tag that can't be created fails the whole. An empty table gives no value.
 */
export const createInitialMetas = (table: MetaTable, language = DEFAULT_LANGUAGE) =>
  forkJoin(Object.entries(table).map(([name, definition]) => createFromDefinition(name, definition, language)))
