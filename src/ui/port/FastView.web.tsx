import { toViewProps } from '@/platform/elementProps'
import type { FastViewProps } from './FastViewProps'

/** A bare element, without the responder, layout and locale hooks of View. */
export const FastView = ({ style, testID, children }: FastViewProps) => (
  <div data-testid={testID} {...toViewProps(style)}>
    {children}
  </div>
)
