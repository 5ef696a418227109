export interface LinkOpener {
  /** Whether some application on the device takes the address. */
  canOpen(url: string): Promise<boolean>
  open(url: string): Promise<void>
  /** Shows a page above the application. Absent where there is no such browser. */
  openInApp?: ((url: string) => Promise<void>) | undefined
}
