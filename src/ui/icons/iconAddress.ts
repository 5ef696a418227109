import { type IconName, icons } from './icons'

const ICON_ADDRESS = /^icon:(\w+)/

/** For lists that show pictures by address, where an own icon stands among those from the service. */
export const getIconAddress = (name: IconName): string => `icon:${name}`

export const findIcon = (address: string | undefined): IconName | undefined => {
  const name = ICON_ADDRESS.exec(address ?? '')?.[1]
  return name && Object.hasOwn(icons, name) ? (name as IconName) : undefined
}
