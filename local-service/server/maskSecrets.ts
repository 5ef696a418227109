const SECRET =
  /^(zs|pin|jwt|code|mac|bearer|secret|signature|digSign)$|password|token|secret|mac_?address|_code$|verifier/i

const MASK = '***'

/** A deep copy with tokens, passwords, PINs and keys masked, both in fields and in key-value pairs. */
export const maskSecrets = (value: unknown, isSecret = false): unknown => {
  if (Array.isArray(value)) return value.map(item => maskSecrets(item, isSecret))
  if (typeof value !== 'object' || value === null) return isSecret && value !== undefined ? MASK : value
  const pairKey = Reflect.get(value, 'key')
  const isSecretPair = typeof pairKey === 'string' && SECRET.test(pairKey)
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [
      key,
      UNMASKED_FIELDS.includes(key)
        ? item
        : maskSecrets(item, isSecret || SECRET.test(key) || (isSecretPair && key === 'value')),
    ]),
  )
}

/** Fields that describe a secret without revealing it. */
const UNMASKED_FIELDS = ['objectType', 'type', 'key']
