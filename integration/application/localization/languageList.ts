import { map } from 'rxjs'
import { LanguageListAction } from '../../../service-client/actions/language'
import { RevudaLanguageFilter } from '../../../service-client/types/reference'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The languages that the operator offers. */
export const languageList = () =>
  revudaClient()
    .request(new LanguageListAction({ filter: new RevudaLanguageFilter() }))
    .pipe(logFailure())

export const getLanguageList = () => firstValue(languageList().pipe(map(list => list.objects)))
