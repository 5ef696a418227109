/** Logical media types, the keys under which the operator's configuration lists its own numbers. */
export enum MediaType {
  Episode = 'Episode',
  Movie = 'Movie',
  Series = 'Series',
  Linear = 'Linear',
  Program = 'Program',
  Season = 'Season',
  Package = 'Package',
  Person = 'Person',
  Logo = 'Logo',
  in_application_link_asset = 'in_application_link_asset',
}

/** A type that only queries know. */
export enum AdditionalMediaType {
  Recording = 'recording',
}

/** The number of recordings in filters of the watch history. */
export enum MediaTypeId {
  Record = '1',
}

/** What a media file is for. */
export enum FilesFormat {
  live = 'LIVE',
  trailer = 'TRAILER',
  vod = 'VOD',
  welcomePopup = 'WELCOME_POPUP',
}

/** How a stream is delivered. */
export enum FileFormatType {
  multicast = 'multicast',
  mpegdash = 'mpegdash',
}

export enum ConnectivityType {
  iptv = 'IPTV',
  ott = 'OTT',
}

/** Which value of the device signs it in without the viewer. */
export enum PINType {
  SN = 'SN',
  IP = 'IP',
  MAC = 'MAC',
  UDID = 'UDID',
  WEBSLID = 'WEBSLID',
}

export enum MACType {
  WIFI = 'WIFI',
  LAN = 'LAN',
}

/** Parts of the silent-login PIN: the login type's id, a vertical bar, the device's value. */
export enum PinStructure {
  Secret = 'Secret',
  Pipe = 'Pipe',
  PIN = 'PIN',
}

/** What the device information shows as serial number. */
export enum AppInfoSerialType {
  MAC = 'MAC',
  UDID = 'UDID',
}

/** Who sets the limit of the bitrate: the viewer or the operator. */
export enum BitrateLimitationMode {
  user = 'user',
  opco = 'opco',
}
