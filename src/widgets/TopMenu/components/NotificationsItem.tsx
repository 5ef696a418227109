import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { notificationStore } from '@/stores/notificationStore'
import { TopMenuItem, type TopMenuItemProps } from './TopMenuItem'

/** For an observer, which then follows the counts. */
export const useNotificationsListener = () => ({
  notificationsCount: notificationStore.notificationsCount,
  notSeenNotificationsCount: notificationStore.notSeenNotificationsCount,
})

export const NotificationsItem = observer((props: TopMenuItemProps) => {
  const { notificationsCount, notSeenNotificationsCount: unseen } = useNotificationsListener()
  return (
    <View style={{ opacity: notificationsCount || unseen ? 1 : 0.5 }}>
      <TopMenuItem {...props} badgeText={unseen > 0 ? String(unseen) : undefined} />
    </View>
  )
})
