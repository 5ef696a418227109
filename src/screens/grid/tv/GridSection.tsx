import { observer } from 'mobx-react-lite'
import { getExpectedCount } from '@/widgets/grid/getExpectedCount'
import { PageGrid } from '@/widgets/grid/tv/page/PageGrid'
import { type PageGridOptions, useGridScreenGeneric } from '@/widgets/grid/tv/page/useGridScreenGeneric'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'

export const GridSection = observer((props: PageGridOptions) => {
  const { store, theme, dimensions } = props
  useHandleDigitalWizardOpen()
  const handlers = useGridScreenGeneric({ ...props, totalItemsCount: getExpectedCount(store) })
  return <PageGrid {...handlers} store={store} theme={theme} dimensions={dimensions} />
})
