import { catchError, type Observable, of, switchMap, throwError } from 'rxjs'
import { getJson } from '../../foundation/client/getJson'
import { logFailure } from '../../foundation/client/logFailure'
import { postForm } from '../../foundation/client/post'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { QelError } from '../../foundation/errors/QelError'

/** From dotted key to text. */
export type Translation = Readonly<Record<string, string>>

const through = (proxy: string | undefined, url: string) => (proxy ? `${proxy}/${url}` : url)

const orEmpty = (tables: Observable<Translation>) =>
  tables.pipe(
    logFailure(),
    catchError(() => of<Translation>({})),
  )

/** A failed download gives an empty table. */
export const downloadTranslation = (url: string | undefined, proxy?: string): Observable<Translation> =>
  url ? orEmpty(getJson<Translation>(through(proxy, url))) : throwError(() => new QelError("Can't get download url"))

export interface ExportParameters {
  /** Two letters. */
  language: string
  projectId: string
  proxy?: string
  poEditorToken: string
  exportProjectPoeditorAPI: string
}

/** Has the translation service export a language, and downloads the result. A failure gives an empty table. */
export const exportProjectFromPOEditor = (parameters: ExportParameters): Observable<Translation> => {
  const { language, projectId, proxy, poEditorToken, exportProjectPoeditorAPI } = parameters
  const exported = postForm<{ result?: { url?: string } }>(through(proxy, exportProjectPoeditorAPI), {
    api_token: poEditorToken,
    id: projectId,
    language,
    type: 'key_value_json',
  })
  return orEmpty(withTimeLimit(exported).pipe(switchMap(({ result }) => downloadTranslation(result?.url, proxy))))
}
