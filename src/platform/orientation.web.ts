/** A browser window keeps the shape that its device was given. */
export const lockOrientation = async (_orientation: string): Promise<void> => {}
