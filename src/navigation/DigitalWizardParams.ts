/** Receives the typed number in place of the player; 0 for an empty entry. */
export type ChannelNumberAction = (entry: { channelNumber: number }) => void

export type DigitalWizardParams = {
  /** The digit key that opened the entry. */
  key: { key: number }
  specialAction?: ChannelNumberAction | undefined
}
