/*
 * Turns normalized records into entities, choosing the class by the media type numbers in the
 * operator's configuration. That configuration must have loaded first, since both the lookup and
 * the card for a menu item read their numbers from it. Channels requested by id are fetched and
 * then go through the same lookup, so a record of an unknown type fails there too.
 */
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import type { MenuItem } from '../../foundation/menuItems/menuItem'
import type { NormalizedLinear } from '../assets/assetToLinear'
import type { NormalizedProgram } from '../assets/assetToProgram'
import type { NormalizedAsset } from '../assets/assetToType'
import { getLinearById } from '../assets/getMediaAssetsByIdList'
import type { Entity } from './Entity'
import { Episode } from './Episode'
import { Linear } from './Linear'
import { LinkAsAsset } from './LinkAsAsset'
import { Logo } from './Logo'
import { Movie } from './Movie'
import { Person } from './Person'
import { Program } from './Program'
import { Series } from './Series'

/** Where an operator gives two kinds the same number, the earlier one here counts. */
const ENTITY_CLASSES: [MediaType, new (record: never) => Entity][] = [
  [MediaType.Program, Program],
  [MediaType.Linear, Linear],
  [MediaType.in_application_link_asset, LinkAsAsset],
  [MediaType.Movie, Movie],
  [MediaType.Episode, Episode],
  [MediaType.Series, Series],
  [MediaType.Person, Person],
  [MediaType.Logo, Logo],
]

/**
 * Read at each call instead of being kept, so a replaced configuration counts at once. Throws
 * while there is none.
 */
const getMediaTypes = () => assertPresence(stores.dmsStore.dms).mediaTypes

/** The entity for the record's media type. Throws for any other type, a package included. */
export function creatorEntityStore(record: NormalizedProgram): Program
export function creatorEntityStore(record: NormalizedLinear): Linear
export function creatorEntityStore(record: NormalizedAsset): Entity
export function creatorEntityStore(record: NormalizedAsset): Entity {
  const mediaTypes = getMediaTypes()
  const type = String(record.type)
  // Both sides are compared as text, so 601 matches "601", and type 0 is found like any other. The
  // first match in the list wins.
  const EntityClass = ENTITY_CLASSES.find(([mediaType]) => String(mediaTypes[mediaType]) === type)?.[1]
  if (!EntityClass) throw new Error(`${type} - wrong entity`)
  // The type number decided the record's shape in `assetToType`, which the compiler can't follow.
  return new EntityClass(record as never)
}

export const createLinkAsAssetByQelMenuItem = (item: MenuItem) =>
  new LinkAsAsset({
    id: item.id,
    images: item.images,
    title: item.name,
    adult: false,
    parentalRating: 0,
    type: Number(getMediaTypes().in_application_link_asset),
    metas: {},
    tags: {},
    mediaType: MediaType.in_application_link_asset,
    linkItem: item,
  })

/** New entities from the service, not those of the linear repository. */
export function getLinearByAssetId(ids: readonly number[]): Promise<Linear[]>
export function getLinearByAssetId(ids?: readonly number[]): Promise<Linear[] | undefined>
export async function getLinearByAssetId(ids?: readonly number[]) {
  // Missing ids give undefined, whereas an empty list gives an empty list, without a request to
  // the service.
  if (!ids) return undefined
  const records = ids.length > 0 ? await firstValue(getLinearById(ids)) : undefined
  // A record of another known type is dropped by the filter, but an unknown type throws and so
  // rejects the whole call.
  return (records ?? []).map(record => creatorEntityStore(record)).filter(entity => entity instanceof Linear)
}
