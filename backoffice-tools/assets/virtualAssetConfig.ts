/*
 * Reads and writes the partner configuration that ties categories to their virtual assets. The
 * first setup looks up the main struct and meta by system name and writes an entry from their ids.
 * Later extension reads the current entry, merges more structs into it and writes it back. The two
 * lookups fail their stream on a request error, while the exported configuration functions give
 * errors as values.
 */
import { forkJoin, map, switchMap } from 'rxjs'
import {
  CATEGORY_ID_SYSTEM_NAME,
  failureAsValue,
  MAIN_VIRTUAL_ASSET_STRUCT_NAME,
  QelError,
  revudaClient,
} from '../../integration'
import {
  AssetStructListAction,
  MetaListAction,
  PartnerConfigurationListAction,
  PartnerConfigurationUpdateAction,
  type RevudaAssetStruct,
  RevudaLongValue,
  RevudaObjectVirtualAssetInfo,
  RevudaObjectVirtualAssetInfoType,
  RevudaObjectVirtualAssetPartnerConfig,
  RevudaPartnerConfigurationFilter,
  RevudaPartnerConfigurationType,
} from '../../service-client'
import { switchMapUnlessError } from '../common/errorValues'

/**
 * Gives undefined, not an error, if the account has no such struct. The caller has to check.
 */
export const getMainVirtualStruct = () =>
  revudaClient()
    .request(new AssetStructListAction())
    .pipe(map(({ objects }) => objects.find(({ systemName }) => systemName === MAIN_VIRTUAL_ASSET_STRUCT_NAME)))

export const getMainVirtualMeta = () =>
  revudaClient()
    .request(new MetaListAction())
    .pipe(map(({ objects }) => objects.find(({ systemName }) => systemName === CATEGORY_ID_SYSTEM_NAME)))

/**
 * Optional fields let an empty reply, or a configuration of another kind, end as undefined in the
 * lookup below.
 */
interface ConfigurationList {
  objects?: readonly (object & { objectVirtualAssets?: RevudaObjectVirtualAssetInfo[] })[]
}

/** Looks only at the first configuration. */
export const extractPartnerVirtualAssetInfoFromConfig = ({ objects }: ConfigurationList) =>
  objects?.[0]?.objectVirtualAssets?.find(({ type }) => type === RevudaObjectVirtualAssetInfoType.category)

/** Which struct and meta the virtual assets of categories have, and which other structs a category may name. */
export const getCategoryVirtualAssetConfig = () => {
  // The lookup takes the first configuration of the reply, so the filter must keep other types out
  // of the list.
  const filter = new RevudaPartnerConfigurationFilter({
    partnerConfigurationTypeEqual: RevudaPartnerConfigurationType.objectvirtualasset,
  })
  return revudaClient()
    .request(new PartnerConfigurationListAction({ filter }))
    .pipe(map(extractPartnerVirtualAssetInfoFromConfig), failureAsValue())
}

/** Sends this entry alone. A service that replaces the whole list loses the entries of other kinds. */
const writeConfig = (entry: RevudaObjectVirtualAssetInfo) => {
  const configuration = new RevudaObjectVirtualAssetPartnerConfig({ objectVirtualAssets: [entry] })
  return revudaClient().request(new PartnerConfigurationUpdateAction({ configuration }))
}

/** For new accounts only: see `writeConfig`. */
export const initCategoryVirtualAssetConfig = () =>
  forkJoin([getMainVirtualStruct(), getMainVirtualMeta()]).pipe(
    switchMap(([struct, meta]) => {
      // A throw in here fails the stream before anything is written, and `failureAsValue` then
      // hands the error over as a value.
      if (!struct) throw new QelError(`The account has no struct "${MAIN_VIRTUAL_ASSET_STRUCT_NAME}"`)
      if (!meta) throw new QelError(`The account has no meta "${CATEGORY_ID_SYSTEM_NAME}"`)
      const type = RevudaObjectVirtualAssetInfoType.category
      return writeConfig(new RevudaObjectVirtualAssetInfo({ assetStructId: struct.id, metaId: Number(meta.id), type }))
    }),
    failureAsValue(),
  )

/** Lets categories name these structs as their type. For new accounts only: see `writeConfig`. */
export const addExtendedVirtualTypes = (structs: readonly Pick<RevudaAssetStruct, 'id' | 'systemName'>[]) =>
  getCategoryVirtualAssetConfig().pipe(
    switchMapUnlessError(current => {
      // A struct { systemName: 'Series', id: 7 } becomes the pair ['Series', RevudaLongValue of
      // 7].
      const added = structs.map(({ systemName, id }) => [systemName, new RevudaLongValue({ value: id })])
      // Types already there stay, and an added one with the same system name replaces the old.
      // Without a current entry the first spread adds nothing.
      const extendedTypes = { ...current?.extendedTypes, ...Object.fromEntries(added) }
      // The entry is written as a whole, so the spread must carry over its struct, meta and type.
      return writeConfig(new RevudaObjectVirtualAssetInfo({ ...current, extendedTypes }))
    }),
    failureAsValue(),
  )
