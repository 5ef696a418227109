import { QEL_FEATURE_NAME } from '../../integration'
import { RevudaMetaDataType } from '../../service-client'
import type { MetaTable } from './MetaDefinition'

/** Colours and fonts of a node, its buttons, and the events of guide and zapper. Not all have an effect: see the README. */
export const STYLING_QEL_METAS: MetaTable = {
  background_color: {
    name: 'Background Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'The background color of the page. Hex Color Code',
  },
  text_color: {
    name: 'Text Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'The background color of the page. Hex Color Code',
  },
  font_type: {
    name: 'Font Type',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Design component. Font Type (Font Family). String.',
  },
  font_size: {
    name: 'Font Size',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Font Size Numerical (relative number)',
  },
  focus_color: {
    name: 'Focus Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Text focused Color. Hex Color Code',
  },
  selected_color: {
    name: 'Selected Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Text Selected Color. Hex Color Code',
  },
  btn_font_size: {
    name: 'Btn Font Size',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'Text size in button (relative number)',
  },
  btn_text_color: {
    name: 'Btn Default Text Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Default Text Color. Hex Color Code',
  },
  btn_text_color_focus: {
    name: 'Btn Focused Text Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Focused Text Color. Hex Color Code',
  },
  btn_background_color: {
    name: 'Btn Default Background Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'The background color of the btn. Hex Color Code',
  },
  btn_background_color_focus: {
    name: 'Btn Focused Background Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'The background color of the focused btn. Hex Color Code',
  },
  btn_background_opacity: {
    name: 'Btn Background Opacity',
    dataType: RevudaMetaDataType.number,
    features: [QEL_FEATURE_NAME],
    helpText: 'The opacity of background color on the btn. Numerical (0-100)',
  },
  color_past: {
    name: 'Past Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Past Events Color (Zapper/EPG). Hex Color Code',
  },
  color_present: {
    name: 'Present Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Present Events Color (Zapper/EPG). Hex Color Code',
  },
  color_future: {
    name: 'Future Color',
    dataType: RevudaMetaDataType.string,
    features: [QEL_FEATURE_NAME],
    helpText: 'Future Events Color (Zapper/EPG). Hex Color Code',
  },
}
