/** The kinds of error that the viewer sees. */
export enum ErrorType {
  Critical = 'Critical',
  Offline = 'Offline',
  PlayerError = 'PlayerError',
  PlayerConcurrencyError = 'PlayerConcurrencyError',
  PlayerNoConnectionError = 'PlayerNoConnectionError',
  PlayerSlowConnection = 'PlayerSlowConnectionError',
  PageNotFoundError = 'PageNotFoundError',
  RecordingError = 'RecordingError',
  ActionCanNotBeCompleted = 'ActionCanNotBeCompleted',
  Migration = 'Migration',
}
