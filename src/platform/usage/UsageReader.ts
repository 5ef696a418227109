/** What the heartbeats report of a running device. Both reject when the system doesn't tell. */
export interface UsageReader {
  readMemory(): Promise<{ totalBytes: number; usedBytes: number }>
  readUptimeMs(): Promise<number>
}
