/** The parameter that holds the key a route was opened under. */
export const ROUTE_KEY = 'routeKey'

/**
 * For the `getId` of every screen that is opened under a key: the navigator then finds the route again by it.
 * A route without a key is found by its name.
 */
export const getRouteId = ({
  params,
}: {
  params?: Readonly<Record<string, unknown>> | undefined
}): string | undefined => params?.[ROUTE_KEY] as string | undefined
