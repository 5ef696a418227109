import { Alert } from 'react-native'

/** The system's own dialog, with a button that closes it. */
export const showAlert = (title: string, message?: string): void => Alert.alert(title, message)
