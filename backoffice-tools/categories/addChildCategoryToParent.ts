import { switchMap } from 'rxjs'
import { revudaClient } from '../../integration'
import { CategoryItemUpdateAction, RevudaCategoryItem } from '../../service-client'
import { splitIds } from '../common/splitIds'
import { requireCategory } from './readCategories'

interface Attachment {
  parentId: number | string
  /** Goes after `childrenIds`. */
  childId?: number | string
  childrenIds?: readonly (number | string)[]
}

/** Reads the parent and writes its whole list of children back: run attachments to one parent one after another. */
export const addChildCategoryToParent = ({ parentId, childId, childrenIds = [] }: Attachment) =>
  requireCategory(parentId).pipe(
    switchMap(parent => {
      const ids = [...splitIds(parent.childrenIds), ...childrenIds, ...(childId ? [childId] : [])]
      const objectToUpdate = new RevudaCategoryItem({
        childrenIds: ids.join(','),
        multilingualName: parent.multilingualName,
      })
      return revudaClient().request(new CategoryItemUpdateAction({ id: parent.id, objectToUpdate }))
    }),
  )
