/** A JSON object as it is sent or received. */
export type WireRecord = Record<string, unknown>

export const isRecord = (value: unknown): value is WireRecord => typeof value === 'object' && value !== null

export const setOwn = (record: WireRecord, key: string, value: unknown) => {
  // Keys come from the network: a plain assignment to this one would change the prototype.
  if (key === '__proto__') Object.defineProperty(record, key, { value, enumerable: true, writable: true })
  else record[key] = value
}
