export enum PlayerErrorCode {
  ConcurrencyError = 8002,
}

export enum LoadMediaFailedCode {
  ConcurrencyLimitation = 'ConcurrencyLimitation',
}

export enum LoadMediaErrorName {
  OTTError = 'OTTError',
  RequestError = 'RequestError',
}
