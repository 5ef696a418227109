// These modals can appear before the operator's texts have loaded.

export const messagesCritical = {
  title: 'Server Error',
  description: 'Something went wrong, please try again in few minutes.',
  tryAgain: 'Try Again',
}

export const messagesOffline = {
  title: 'No Connection',
  description: 'Please check your internet connection and try again.',
  tryAgain: 'Try Again',
  goOffline: 'Go Offline',
}
