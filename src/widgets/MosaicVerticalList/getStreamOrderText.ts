/*
 * Builds a label such as "(… 2/4)" for the second of four streams.
 */
import { i18n } from '@/localization/i18n'

export const getStreamOrderText = (order: number, count: number): string =>
  `(${i18n.t('page.mosaic.stream')} ${order}/${count})`
