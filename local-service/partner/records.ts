import { ServiceError } from '../server/ServiceError'

export const invalid = (message: string) => new ServiceError('500003', message)

export const findRecord = <T>(records: ReadonlyMap<number, T>, id: unknown, kind: string, code = '4000') => {
  const record = records.get(Number(id))
  if (!record) throw new ServiceError(code, `There is no ${kind} ${id}`)
  return record
}

/** Of these fields, those that a request gives. One that it clears with null comes out as undefined. */
export const givenFields = <T extends object, Field extends keyof T>(given: T, fields: readonly Field[]) => {
  const picked: Partial<Pick<T, Field>> = {}
  for (const field of fields) if (given[field] !== undefined) picked[field] = given[field] ?? undefined
  return picked
}

/** Refuses a system name that is missing, or taken in any letter case. */
export const newSystemName = (records: ReadonlyMap<number, { systemName: string }>, name: string | undefined) => {
  if (!name) throw invalid('The system name is missing')
  if ([...records.values()].some(({ systemName }) => systemName.toLowerCase() === name.toLowerCase()))
    throw new ServiceError('4001', `The system name "${name}" is taken`)
  return name
}

export const refuseProtected = ({ isProtected, systemName }: { isProtected?: boolean; systemName: string }) => {
  if (isProtected) throw new ServiceError('4002', `"${systemName}" is protected`)
}
