import type { WireObject } from '../wire'
import { IMAGE_TYPES, type ImageTypeName, ratioOf } from './mediaTypes'

type MetaValue = string | number | boolean | undefined

const metaTypes = { string: 'RevudaStringValue', number: 'RevudaDoubleValue', boolean: 'RevudaBooleanValue' }

/** Metas without a value are left out, as the service leaves them out. */
export const toMetas = (values: Record<string, MetaValue>): Record<string, WireObject> =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, value]) => value !== undefined && value !== '')
      .map(([name, value]) => [name, { objectType: metaTypes[typeof value as keyof typeof metaTypes], value }]),
  )

export const toTags = (values: Record<string, readonly string[] | undefined>): Record<string, WireObject> =>
  Object.fromEntries(
    Object.entries(values)
      .filter(([, texts]) => texts?.length)
      .map(([name, texts]) => [
        name,
        {
          objectType: 'RevudaMultilingualStringValueArray',
          objects: texts?.map(value => ({ objectType: 'RevudaMultilingualStringValue', value })),
        },
      ]),
  )

/** The addresses lack the host: the server puts the address that the caller used in front of every `/pictures/…`. */
export const toImages = (subject: string, names: readonly ImageTypeName[]): WireObject[] =>
  IMAGE_TYPES.filter(({ systemName }) => names.includes(systemName)).map(({ id, systemName }) => ({
    objectType: 'RevudaMediaImage',
    id: `${subject}-${systemName}`,
    imageTypeId: id,
    imageTypeName: systemName,
    ratio: ratioOf(systemName),
    url: `/pictures/${subject}/${systemName}`,
    version: 1,
    isDefault: false,
  }))
