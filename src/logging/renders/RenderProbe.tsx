import { Profiler, type ProfilerOnRenderCallback, type ReactNode } from 'react'
import { renderMetrics } from './renderMetrics'

const record: ProfilerOnRenderCallback = (id, _phase, durationMs) => renderMetrics.record(id, durationMs)

/** Records how long each render of its children takes. Release builds measure nothing. */
export const RenderProbe = ({ id, children }: { id: string; children?: ReactNode }) => (
  <Profiler id={id} onRender={record}>
    {children}
  </Profiler>
)
