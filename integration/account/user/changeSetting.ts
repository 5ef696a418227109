import { stores } from '../../container'
import { QelError } from '../../foundation/errors/QelError'
import { KeyedQueue } from '../../foundation/utils/KeyedQueue'

const changes = new KeyedQueue<string>()

/** Changes of the same setting follow each other, so that the last one chosen wins. `change` stores and reloads it. */
export const changeSetting = <T>(key: string, change: () => Promise<T>): Promise<T> => {
  const isSameViewer = stores.loginStore.watchViewer()
  return changes.run(key, () => {
    if (!isSameViewer()) throw new QelError('The viewer has been signed out')
    return change()
  })
}
