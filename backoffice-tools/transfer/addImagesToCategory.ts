/*
 * Gives a category its pictures in two rounds: first an image record for each source image, then
 * the content for the ids that came back. The rounds are matched by position, so the second record
 * gets the second url. A failure in either comes out as a value.
 */
import { switchMap } from 'rxjs'
import { failureAsValue, revudaClient } from '../../integration'
import {
  ImageAddAction,
  ImageSetContentAction,
  RevudaImage,
  RevudaImageObjectType,
  RevudaUrlResource,
} from '../../service-client'
import { joinAll } from '../common/joinAll'
import type { SourceImage } from './ImportNode'

/**
 * Only links a typed record to the category; the url is not sent until setContent.
 */
const addImage = (imageObjectId: number | undefined, { imageTypeId }: SourceImage) => {
  const image = new RevudaImage({ imageTypeId, imageObjectId, imageObjectType: RevudaImageObjectType.category })
  return revudaClient().request(new ImageAddAction({ image }))
}

const setContent = ({ id }: RevudaImage, url: string | undefined) =>
  revudaClient().request(new ImageSetContentAction({ id, content: new RevudaUrlResource({ url }) }))

/** The service fetches each picture from its address in the source account. */
export const addImagesToCategory = (categoryId: number | undefined, images: readonly SourceImage[] = []) =>
  joinAll(images.map(image => addImage(categoryId, image))).pipe(
    switchMap(added => joinAll(added.map((image, index) => setContent(image, images[index]?.url)))),
    failureAsValue(),
  )
