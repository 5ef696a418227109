import { maskSecrets } from '../privacy/mask'

let isOn = false

/** Switches the debug log on for the rest of the process. */
export const enableQelLogger = () => {
  isOn = true
}

/** The integration layer's debug line, silent until a configuration asks for it. */
export const qelLogger = (...values: unknown[]) => {
  if (isOn) console.log('VORDAL--', ...values.map(maskSecrets))
}
