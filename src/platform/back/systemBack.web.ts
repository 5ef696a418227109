/** In the browser every Back comes to the program, which can leave by itself. */
export const leaveBackToSystem = (): (() => void) => () => {}

export const takeBack = (): void => {}
