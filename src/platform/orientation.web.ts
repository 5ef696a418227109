/** A browser window can't be locked. */
export const lockOrientation = async (_orientation: string): Promise<void> => {}
