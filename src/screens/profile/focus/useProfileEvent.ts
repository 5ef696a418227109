import { useEffect } from 'react'
import { useStableCallback } from '@/hooks/useStableCallback'
import type { ProfileEventsEnum } from '../profileEnums'
import { addProfileEventListener, type ProfileEvent } from './profileEvents'

/** Listens while the view is mounted, always with the latest handler. */
export const useProfileEvent = (profileEventKeyEnum: ProfileEventsEnum, handler: (event: ProfileEvent) => void) => {
  const eventHandler = useStableCallback(handler)
  useEffect(() => addProfileEventListener({ profileEventKeyEnum, eventHandler }), [profileEventKeyEnum, eventHandler])
}
