export const TOKEN_PARAM_NAME = 'code'

/** The raw value: it isn't percent-decoded, and a fragment after it isn't cut off. */
export const getQueryParamValueFromUrl = (url: string, name: string): string | undefined => {
  const start = url.indexOf('?')
  if (start < 0) return undefined
  const pieces = url.slice(start + 1).split('&')
  const piece = pieces.find(piece => piece.slice(0, Math.max(piece.indexOf('='), 0)) === name)
  return piece?.slice(piece.indexOf('=') + 1)
}

/** The authorization code, if the link is the return from the operator's sign-in page and has one. */
export const readReturnedCode = (url: string, redirectAddress: string): string | undefined => {
  const isReturn = url.startsWith(redirectAddress) && /^[/?&]/.test(url.slice(redirectAddress.length))
  const code = isReturn && getQueryParamValueFromUrl(url, TOKEN_PARAM_NAME)
  if (!code) return undefined
  try {
    // The request for the token encodes it again.
    return decodeURIComponent(code)
  } catch {
    // A bare percent sign: the page hasn't encoded the code.
    return code
  }
}
