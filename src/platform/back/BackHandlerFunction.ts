/** Returns true when it has taken the press. */
export type BackHandlerFunction = () => boolean | null | undefined
