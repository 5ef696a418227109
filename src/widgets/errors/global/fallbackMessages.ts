// These modals can appear before the operator's texts have loaded.

export const messagesCritical = {
  title: 'Server Error',
  description: 'Something went wrong, please try again in few minutes.',
  tryAgain: 'Try Again',
}

export const messagesCrash = {
  description: 'Something went wrong. The application will start again by itself.',
  startAgain: 'Start Again',
}

export const messagesOffline = {
  title: 'No Connection',
  description: 'Please check your internet connection and try again.',
  tryAgain: 'Try Again',
  goOffline: 'Go Offline',
}

export const messagesUpdate = {
  title: 'Time for an Update',
  description: 'This version no longer works. Install the new one to go on watching.',
  findIt: 'This version no longer works. Install the new one from your device’s app store.',
  open: 'Update',
  tryAgain: 'Try Again',
}
