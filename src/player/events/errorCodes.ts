export enum PlayerErrorCode {
  ConcurrencyError = 8002,
}

export enum LoadMediaFailedCode {
  ConcurrencyLimitation = 'ConcurrencyLimitation',
  NotEntitled = 'NotEntitled',
}

export enum LoadMediaErrorName {
  OTTError = 'OTTError',
  RequestError = 'RequestError',
}
