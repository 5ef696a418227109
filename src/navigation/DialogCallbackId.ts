export enum DialogCallbackId {
  goBack = 'goBackDialog',
  /** The confirming button, whatever it confirms: a sign-out, a restart or an e-mail. */
  restart = 'restartDialog',
}
