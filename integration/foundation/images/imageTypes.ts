import { createAtom } from 'mobx'
import { defer, map, type Observable } from 'rxjs'
import type { RevudaImageTypeListResponse, RevudaRatioListResponse } from '../../../service-client'
import { ImageTypeListAction } from '../../../service-client/actions/imagetype'
import { RatioListAction } from '../../../service-client/actions/ratio'
import { zoneDecoratorFn } from '../client/debugNetwork'
import { failureAsValue } from '../client/failureAsValue'
import { firstValue } from '../client/firstValue'
import { revudaClient } from '../client/revudaClient'
import { withTimeLimit } from '../client/withTimeLimit'

export interface ImageType {
  id: number
  ratio: string
  systemName?: string
}

/** The operator's kinds of pictures, empty until they have loaded. Read it at each use: it is replaced. */
export let imageTypes: readonly ImageType[] = []

/** Views that are drawn before the image types have come follow them. */
const arrival = createAtom('imageTypes')

const readImageTypes = () => {
  arrival.reportObserved()
  return imageTypes
}

const toImageTypes = (ratios: RevudaRatioListResponse, types: RevudaImageTypeListResponse) => {
  const names = new Map(ratios.objects.map(({ id, name }) => [id, name]))
  return types.objects.flatMap(({ id, systemName, ratioId }) => {
    const ratio = names.get(ratioId)
    return id !== undefined && ratio ? { id, ratio, systemName } : []
  })
}

/** Loads `imageTypes`. Never fails: without an answer they stay as they are, and the error is the stream's value. */
export const getRatiosByImageTypes = zoneDecoratorFn(
  () => 'imageTypes',
  (): Observable<unknown> =>
    withTimeLimit(defer(() => revudaClient().multiRequest([new RatioListAction(), new ImageTypeListAction()]))).pipe(
      map(([ratios, types]) => {
        const failure = ratios?.error ?? types?.error
        if (failure) throw failure
        imageTypes = toImageTypes(
          ratios?.result as RevudaRatioListResponse,
          types?.result as RevudaImageTypeListResponse,
        )
        arrival.reportChanged()
        return undefined
      }),
      failureAsValue(),
    ),
)

/** `getRatiosByImageTypes` that fails without an answer. */
export const loadImageTypes = async () => {
  const failure = await firstValue(getRatiosByImageTypes())
  if (failure) throw failure
}

export const getRatioByType = (id?: number | string) => readImageTypes().find(type => type.id === Number(id))?.ratio

export const getTypesByRatio = (ratio: string) => readImageTypes().filter(type => type.ratio === ratio)

export const getTypeByTypeName = (systemName: string) => readImageTypes().find(type => type.systemName === systemName)
