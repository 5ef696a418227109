/** The links by which a web page returns to the running application. */
export interface AppLinkSource {
  /** Where the operator's sign-in page sends the viewer back to. */
  signInRedirectAddress: string
  /** Returns the function that removes the listener. */
  addListener(listener: (url: string) => void): () => void
  /** Does nothing where pages open in a browser of their own. Never rejects. */
  closeInAppBrowser(): Promise<void>
}
