/** The parameter that holds the key a route was opened under. */
export const ROUTE_KEY = 'routeKey'

/**
 * The `getId` of every screen that is opened under a key: the navigator then finds the route again by it.
 * A route without a key is found by its name.
 */
export const getRouteId = ({ params }: { params?: object | undefined }): string | undefined =>
  params && ROUTE_KEY in params ? String(params[ROUTE_KEY]) : undefined

/** A stack holds at most one page screen per link. */
export const baseScreenGetId = ({ params }: { params?: { link?: string } | undefined }): string | undefined =>
  params?.link
