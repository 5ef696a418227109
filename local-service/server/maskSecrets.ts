const SECRET =
  /^(zs|pin|jwt|code|mac|bearer|secret|signature|digSign)$|password|token|secret|mac_?address|_code$|verifier/i

const MASK = '***'

/** A copy without tokens, passwords, PINs and keys, wherever they stand: as fields, or as pairs of key and value. */
export const maskSecrets = (value: unknown, isSecret = false): unknown => {
  if (Array.isArray(value)) return value.map(item => maskSecrets(item, isSecret))
  if (typeof value !== 'object' || value === null) return isSecret && value !== undefined ? MASK : value
  const pairKey = Reflect.get(value, 'key')
  const isSecretPair = typeof pairKey === 'string' && SECRET.test(pairKey)
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [
      key,
      PLAIN.includes(key) ? item : maskSecrets(item, isSecret || SECRET.test(key) || (isSecretPair && key === 'value')),
    ]),
  )
}

/** They only say what kind of secret it is. */
const PLAIN = ['objectType', 'type', 'key']
