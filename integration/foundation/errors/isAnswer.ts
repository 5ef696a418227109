/** The client's own codes, and the general ones of the service. */
const NO_ANSWER = /^(client::.*|1|5\d{5})$/

/** Whether the code of a failure answers the question. Otherwise nobody knows yet, and it can be asked again. */
export const isAnswer = (code: string | undefined): boolean => code !== undefined && !NO_ANSWER.test(code)
