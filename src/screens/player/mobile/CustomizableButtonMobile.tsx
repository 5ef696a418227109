import type { PropsWithChildren } from 'react'
import { PressableView, type PressableViewProps } from '@/ui/buttons/PressableView'

/** A touch button without a look of its own. */
export const CustomizableButtonMobile = ({
  children,
  ...props
}: PropsWithChildren<Omit<PressableViewProps, 'children'>>) => (
  <PressableView {...props} focusable={!props.disabled}>
    {() => children}
  </PressableView>
)
