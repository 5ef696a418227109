/**
 * A value as it stands between the quotation marks of a query text. Every value from outside passes here,
 * or it could end its quotation and change the query.
 */
export const quote = (value: string | number) => String(value).replaceAll("'", '%27').replaceAll('"', '%22')
