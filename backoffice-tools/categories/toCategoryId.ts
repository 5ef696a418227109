import { QelError } from '../../integration'

/** Category ids go into query texts, so anything but a whole number is refused. */
export const toCategoryId = (id: unknown) => {
  if (!/^\d+$/.test(String(id))) throw new QelError('A category id must be a whole number')
  return Number(id)
}
