import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import type { PlainMetas, UnwrappedTags } from '../../foundation/metadata/plainMetadata'

/** Which meta of a node holds each of its colours, fonts and button styles. */
const DESIGN_METAS = {
  btnFontSize: 'btn_font_size',
  btnTextColor: 'btn_text_color',
  btnTextColorFocus: 'btn_text_color_focus',
  btnBackgroundColor: 'btn_background_color',
  btnBackgroundColorFocus: 'btn_background_color_focus',
  btnBackgroundOpacity: 'btn_background_opacity',
  backgroundColor: 'background_color',
  textColor: 'text_color',
  fontType: 'font_type',
  fontSize: 'font_size',
  focusColor: 'focus_color',
  selectedColor: 'selected_color',
} as const

/** As the operator typed them: sizes may be texts, colours may be anything. */
export type UiDesignElements = Partial<Record<keyof typeof DESIGN_METAS, string | number>>

interface DesignedNode {
  metas: PlainMetas
  tags: UnwrappedTags
}

const UNSET: unknown[] = [undefined, null, '', 0]

/** A later record's value wins. Unset values are deleted, also from the input records. */
export const mergeObjectValues = <T extends object>(records: T[]): T => {
  for (const record of records)
    for (const name of Object.keys(record) as (keyof T)[]) if (UNSET.includes(record[name])) delete record[name]
  return Object.assign({}, ...records)
}

/** A node's own elements override the inherited ones. */
export const calculateUiDesignElements = (metas: PlainMetas, inherited?: UiDesignElements): UiDesignElements => {
  const own: UiDesignElements = Object.fromEntries(
    Object.entries(DESIGN_METAS).flatMap(([field, meta]) => (metas[meta] === undefined ? [] : [[field, metas[meta]]])),
  )
  return inherited ? mergeObjectValues([inherited, own]) : own
}

const isMainMenu = ({ tags }: DesignedNode) =>
  tags.UIDA_structure_type === UIDAStructureTypeEnum.menu &&
  tags.UIDA_presentation_type === UIDAPresentationTypeEnum.menu

/** The elements of the main menu among the nodes of a level, if it has one. */
export const getMainMenuUiDesignElementsProps = (
  nodes: readonly DesignedNode[],
  parent?: { uiDesignElements: UiDesignElements },
) => {
  const menu = nodes.find(isMainMenu)
  return menu && calculateUiDesignElements(menu.metas, parent?.uiDesignElements)
}

/** A main menu inherits from the menu elements of its level, every other node from its parent. */
export const prepareCurrentUiDesignElements = (
  node: DesignedNode,
  menuElements?: UiDesignElements,
  parentElements?: UiDesignElements,
) => calculateUiDesignElements(node.metas, isMainMenu(node) ? menuElements : parentElements)
