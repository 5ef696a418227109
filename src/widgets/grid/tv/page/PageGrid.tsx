import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { FastView } from '@/ui/port/FastView'
import { SPACE_BETWEEN_GRID_ITEMS } from '../../constants'
import { Grid } from '../Grid'
import type { PageGridHandlers, PageGridOptions } from './useGridScreenGeneric'

type PageGridProps = Pick<PageGridOptions, 'store' | 'theme' | 'dimensions'> & PageGridHandlers

/** The grid of a page, with its first column under the page's title. */
export const PageGrid = observer(({ gridFocusManager, gridLayoutHandlers, ...grid }: PageGridProps) => (
  <FastView style={styles.area}>
    <Grid
      {...grid}
      items={grid.store.items}
      storeSubtype={grid.store.subtype}
      focusManager={gridFocusManager}
      layoutHandlers={gridLayoutHandlers}
    />
  </FastView>
))

const styles = StyleSheet.create({
  // Cancels the start padding of the cells.
  area: { flex: 1, marginLeft: -SPACE_BETWEEN_GRID_ITEMS },
})
