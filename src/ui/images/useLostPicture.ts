import { useCallback, useEffect, useState } from 'react'
import { lostPictures } from './LostPictures'

/** Whether a picture couldn't be loaded. It is asked for again, and `isLost` ends when it can be shown. */
export const useLostPicture = (uri: string | undefined) => {
  const [lostUri, setLostUri] = useState<string>()
  const isLost = uri !== undefined && uri === lostUri
  useEffect(() => (isLost ? lostPictures.wait(uri, () => setLostUri(undefined)) : undefined), [isLost, uri])
  const onError = useCallback(() => setLostUri(uri), [uri])
  return { isLost, onError }
}
