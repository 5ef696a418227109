/*
 * Picks the basic metas out of the account's list by system name, ignoring case, and reduces them
 * to ids for new structs.
 */
import { map } from 'rxjs'
import { BASIC_METAS, failureAsValue, revudaClient } from '../../integration'
import { MetaListAction } from '../../service-client'
import { failOnErrorValue } from '../common/errorValues'

const BASIC_NAMES = new Set(BASIC_METAS.map(name => name.toLowerCase()))

/** The metas that every category struct starts with. */
export const getBasicMetas = () =>
  revudaClient()
    .request(new MetaListAction())
    .pipe(
      map(({ objects }) => objects.filter(({ systemName = '' }) => BASIC_NAMES.has(systemName.toLowerCase()))),
      failureAsValue(),
    )

/**
 * Turns an error value back into a stream failure, so createCategoryStruct stops before it sends
 * anything.
 */
export const defaultMetaIDs = () =>
  getBasicMetas().pipe(
    failOnErrorValue(),
    map(metas => metas.map(({ id }) => id)),
  )
