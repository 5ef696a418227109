import type { ClipViewProps } from './ClipViewProps'

const FILL = { position: 'absolute', width: '100%', height: '100%' } as const

/** Muted, because a browser starts no sound before the viewer has pressed something. */
export const ClipView = ({ source, onEnd }: ClipViewProps) => (
  <video src={String(source)} autoPlay muted playsInline style={FILL} onEnded={onEnd} onError={onEnd} />
)
