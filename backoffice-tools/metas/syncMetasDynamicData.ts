/*
 * Lists the account's metas, builds an update for each one that has dynamic data in the widget
 * table, and sends the updates as one multi-request. A failed listing skips the sending and comes
 * out as the value, as does a failed update.
 */
import { tap } from 'rxjs'
import { failureAsValue, revudaClient } from '../../integration'
import { MetaUpdateAction, RevudaMeta } from '../../service-client'
import { switchMapUnlessError } from '../common/errorValues'
import { findDefinition, toDynamicData } from './MetaDefinition'
import { getMetasList } from './metas'
import { WIDGET_QEL_METAS } from './widgetMetas'

const toUpdate = (listed: RevudaMeta) => {
  const defined = findDefinition(WIDGET_QEL_METAS, listed.systemName)?.dynamicData
  // An empty list makes flatMap drop the meta, so nothing is sent for it.
  if (!defined) return []
  const { id, multilingualName, multipleValue, helpText, features } = listed
  // The table wins on a shared key: { a: 1, b: 2 } with { b: 3 } gives { a: 1, b: 3 }.
  const dynamicData = { ...listed.dynamicData, ...toDynamicData(defined) }
  const meta = new RevudaMeta({ multilingualName, multipleValue, helpText, features, dynamicData })
  return new MetaUpdateAction({ id: Number(id), meta })
}

const sendUpdates = (metas: RevudaMeta[]) =>
  revudaClient()
    .multiRequest(metas.flatMap(toUpdate))
    .pipe(
      tap(responses => {
        // Errors can sit inside a reply that arrived normally; without the throw they would pass
        // as success.
        if (responses.hasErrors()) throw responses.getFirstError()
      }),
    )

/** Writes the dynamic data of the widget table to the account's metas. Entries under other keys stay. */
export const syncMetasDynamicData = () =>
  getMetasList().pipe(
    switchMapUnlessError(({ objects }) => sendUpdates(objects)),
    failureAsValue(),
  )
