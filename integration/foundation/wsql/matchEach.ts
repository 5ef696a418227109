import { quote } from './quote'

/** One condition for each value: `matchEach('media_id=', [1, 2])` is "media_id='1' media_id='2'". */
export const matchEach = (comparison: string, values: readonly (string | number)[]) =>
  values.map(value => `${comparison}'${quote(value)}'`).join(' ')
