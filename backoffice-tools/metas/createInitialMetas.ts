import { catchError, defer, forkJoin, map, type Observable, of, shareReplay, switchMap, tap, throwError } from 'rxjs'
import {
  META_ENUMERATION_TYPE,
  META_ENUMERATION_TYPE_MULTIPLE,
  maskSecrets,
  revudaClient,
  unloggedFailureAsValue,
} from '../../integration'
import {
  MetaListAction,
  RevudaFilterPager,
  type RevudaMeta,
  type RevudaTag,
  RevudaTagFilter,
  TagListAction,
} from '../../service-client'
import { switchMapUnlessError } from '../common/errorValues'
import { joinAll } from '../common/joinAll'
import { DEFAULT_LANGUAGE, stringToTranslationToken } from '../common/stringToTranslationToken'
import { createMetaTag } from './createMetaTag'
import { type MetaDefinition, type MetaTable, toDynamicData } from './MetaDefinition'
import { createMeta } from './metas'

/** The value for a meta that is no enumeration. Callers compare with this spelling. */
const NO_TAGS = 'emty'

/** More than any enumeration of the tables has. */
const ALL_TAGS = new RevudaFilterPager({ pageSize: 500 })

/** An earlier run has left the meta, perhaps without all of its values. */
interface FoundMeta {
  meta: RevudaMeta
  tags: RevudaTag[]
}

const findTags = (meta: RevudaMeta): Observable<FoundMeta> =>
  revudaClient()
    .request(new TagListAction({ filter: new RevudaTagFilter({ typeEqual: Number(meta.id) }), pager: ALL_TAGS }))
    .pipe(map(({ objects }) => ({ meta, tags: objects })))

const createTags = (
  { meta, tags: found }: FoundMeta,
  { features = [], tags = [] }: MetaDefinition,
  language: string,
): Observable<RevudaTag[] | typeof NO_TAGS> =>
  features.includes(META_ENUMERATION_TYPE) || features.includes(META_ENUMERATION_TYPE_MULTIPLE)
    ? joinAll(
        tags.map(tag => {
          const known = found.find(other => other.tag === tag)
          return known ? of(known) : createMetaTag({ tag, metaId: Number(meta.id) }, language)
        }),
      )
    : of(NO_TAGS)

const createFromDefinition = (
  systemName: string,
  definition: MetaDefinition,
  language: string,
  existingMetas: Observable<RevudaMeta[]>,
) => {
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
    map(meta => ({ meta, tags: [] as RevudaTag[] })),
    catchError(refusal =>
      existingMetas.pipe(
        map(metas => metas.find(meta => meta.systemName === systemName)),
        catchError(() => of(undefined)),
        switchMap(meta => (meta ? findTags(meta) : throwError(() => refusal))),
      ),
    ),
    tap({ error: error => console.error('Basic Metas', maskSecrets(error)) }),
    unloggedFailureAsValue(),
    switchMapUnlessError(found => createTags(found, definition, language)),
  )
}

/**
 * Creates all metas of a table at once, and the values of its enumerations. Those that exist are completed, so that a
 * run that broke off can be repeated. A meta that can't be created has its error in the list and doesn't stop the
 * others; a tag that can't be created fails the whole. An empty table gives no value.
 */
export const createInitialMetas = (table: MetaTable, language = DEFAULT_LANGUAGE) => {
  const existingMetas = defer(() => revudaClient().request(new MetaListAction())).pipe(
    map(({ objects }) => objects),
    shareReplay(1),
  )
  return forkJoin(
    Object.entries(table).map(([name, definition]) => createFromDefinition(name, definition, language, existingMetas)),
  )
}
