import { useState } from 'react'
import { getToggleRootScreenId, rootScreensIds, setToggleRootScreenId } from '@/logging/renders/renderCounter'
import { renderMetrics } from '@/logging/renders/renderMetrics'
import { DTButtonList } from '../frame/DTButtonList'
import { DTChoices } from '../frame/DTChoices'
import { DTLabelSmall } from '../frame/DTLabel'

/** Choosing a root screen starts its counts afresh; "All" keeps what has been recorded. */
export const switchPerformenceRootScreenId = (id: rootScreensIds): void => {
  if (id !== rootScreensIds.All) renderMetrics.clear()
  setToggleRootScreenId(id === rootScreensIds.All ? undefined : id)
}

/** Chooses the root screen whose renders are counted in the debugger's performance panel. */
const SwitchPerformanceDevtools = () => {
  const [current, setCurrent] = useState(() => getToggleRootScreenId() ?? rootScreensIds.All)
  const choose = (id: rootScreensIds) => {
    switchPerformenceRootScreenId(id)
    setCurrent(id)
  }

  return (
    <>
      <DTLabelSmall>{`Current Performance: ${current}`}</DTLabelSmall>
      <DTButtonList>
        <DTChoices choices={Object.values(rootScreensIds)} focusId="performanceBtn" onChoose={choose} />
      </DTButtonList>
    </>
  )
}

export {
  SwitchPerformanceDevtools as SwitchPerformanceDevtoolsMobile,
  SwitchPerformanceDevtools as SwitchPerformanceDevtoolsTV,
}
