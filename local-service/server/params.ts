/** The items of a text such as "12, 13": callers separate them with or without blanks. */
export const splitList = (text: unknown) =>
  text === undefined || text === null
    ? []
    : String(text)
        .split(',')
        .map(item => item.trim())
        .filter(Boolean)

export const idList = (text: unknown) => splitList(text).map(Number)
