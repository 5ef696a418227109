let count = 0

/** A name among the missing loads for what there can be several of, such as rails. */
export const nameLoad = (subject: string) => `${subject} (${++count})`
