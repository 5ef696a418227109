let latest = 0

/** Orders the play requests. Check the returned function after every wait: it is false once a newer request has begun. */
export const playRequests = {
  begin(): () => boolean {
    latest++
    return playRequests.watch()
  },

  /** For work that belongs to what plays now. */
  watch(): () => boolean {
    const request = latest
    return () => request === latest
  },

  dropPending(): void {
    latest++
  },
}
