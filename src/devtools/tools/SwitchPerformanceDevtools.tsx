import { useState } from 'react'
import { getToggleRootScreenId, rootScreensIds, setToggleRootScreenId } from '../../logging/renders/renderCounter'
import { renderMetrics } from '../../logging/renders/renderMetrics'
import { DTButtonList } from '../frame/DTButtonList'
import { DTChoices } from '../frame/DTChoices'
import { DTLabelSmall } from '../frame/DTLabel'

/** Chooses the root screen whose renders are counted in the debugger's performance panel. */
const SwitchPerformanceDevtools = () => {
  const [current, setCurrent] = useState(() => getToggleRootScreenId() ?? rootScreensIds.All)

  const switchPerformanceRootScreenId = (id: rootScreensIds) => {
    if (id === rootScreensIds.All) setToggleRootScreenId(undefined)
    else {
      renderMetrics.clear()
      setToggleRootScreenId(id)
    }
    setCurrent(id)
  }

  return (
    <>
      <DTLabelSmall>{`Current Performance: ${current}`}</DTLabelSmall>
      <DTButtonList>
        <DTChoices
          choices={Object.values(rootScreensIds)}
          focusId="performanceBtn"
          onChoose={switchPerformanceRootScreenId}
        />
      </DTButtonList>
    </>
  )
}

export {
  SwitchPerformanceDevtools as SwitchPerformanceDevtoolsMobile,
  SwitchPerformanceDevtools as SwitchPerformanceDevtoolsTV,
}
