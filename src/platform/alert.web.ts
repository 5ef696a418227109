/** The system's own dialog, with a button that closes it. */
export const showAlert = (title: string, message?: string): void =>
  window.alert(message === undefined ? title : `${title}\n\n${message}`)
