/*
 * Builds the container, header and title styles of a grid page, and keeps them the same until the
 * dimensions or the theme change.
 */
import { useMemo } from 'react'
import { font600 } from '@/ui/fonts'
import { GRID_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { GRID_HORIZONTAL_PADDING, GRID_TITLE_TOP_PADDING } from '../../constants'
import type { GridDimensions } from '../../geometry'

/**
 * Without a rail there are no dimensions yet. The default padding equals the usual left margin, so
 * the header doesn't move when they arrive.
 */
export const useGridScreenStyle = ({ dimensions, theme }: { dimensions: GridDimensions | undefined; theme: Theme }) =>
  useMemo(
    () => ({
      containerStyle: { flex: 1, backgroundColor: theme.backgroundColor },
      headerStyle: { marginLeft: dimensions?.margin.marginLeft ?? GRID_HORIZONTAL_PADDING },
      titleStyle: { ...font600(theme.fontSize * GRID_TITLE_SCALE, theme.textColor), marginTop: GRID_TITLE_TOP_PADDING },
    }),
    [dimensions, theme],
  )
