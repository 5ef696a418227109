import { observable } from 'mobx'
import { UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import type { CategoryNode } from './CategoryNode'
import { CategoryStore, type TreeStore } from './CategoryStore'

const findIconUrl = ({ images, railImageProperty }: CategoryNode) => {
  const type = Number(railImageProperty.assetPresentationImageType)
  return images.find(({ imageTypeId }) => imageTypeId === type)?.url || images[0]?.url || ''
}

/** A section of the settings page. Sections that hold data of their own extend it. */
export class SubpageStore extends CategoryStore {
  override readonly type = UIDAStructureTypeEnum.subpage
  readonly subpageProperty: CategoryNode['subpageProperty']
  readonly link: string
  /** URL of the section's icon; empty without one. */
  @observable accessor image: string

  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent)
    this.children = children
    this.subpageProperty = node.subpageProperty
    this.link = `/subpage/${this.id}`
    this.image = findIconUrl(node)
  }
}
