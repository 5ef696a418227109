/** Nothing to do on devices. Freezing a covered screen would end its effects, and with them its focus record. */
export const keepLayoutOfCoveredScreens = (): void => {}
