import { catchError, EMPTY, map, type Observable } from 'rxjs'
import { logFailure } from '../../foundation/client/logFailure'
import { HttpStatusError, postForm } from '../../foundation/client/post'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { maskSecrets } from '../../foundation/privacy/mask'

/** A code that the viewer enters on another device. Times are seconds. */
export interface DeviceAuthorization {
  deviceCode: string
  expiresIn: number
  interval: number
  userCode: string
  verificationUri: string
}

export interface DeviceToken {
  tokenType?: string
  expiresIn?: number | string
  accessToken?: string
  refreshToken?: string
}

export interface AuthorizationCode {
  code: string
  redirectUri: string
  codeVerifier: string
}

interface TokenReply {
  error?: string
  token_type?: string
  expires_in?: number | string
  access_token?: string
  refresh_token?: string
}

/** The addresses and names of the operator's authorization server as they are configured now. */
export const formatConfigData = () => {
  const configuration = QeLConfig()
  const { oAuthEndpoint = '', authTokenPath = '', authDevicePath = '' } = configuration
  return {
    authTokenPath: oAuthEndpoint + authTokenPath,
    authDevicePath: oAuthEndpoint + authDevicePath,
    clientId: configuration.oAuthClientId,
    plainAuthorizationEndpoint: configuration.plainAuthorizationEndpoint ?? '',
    scope: configuration.oAuthScope,
    responseType: configuration.oAuthResponseType,
    grantType: configuration.oAuthGrantType,
    clientSecret: configuration.oAuthClientSecret,
  }
}

export const getAuthDevice = (): Observable<DeviceAuthorization> => {
  const { authDevicePath, clientId, scope, responseType } = formatConfigData()
  return postForm<Record<string, string>>(authDevicePath, {
    client_id: clientId,
    scope,
    response_type: responseType,
  }).pipe(
    map(reply => ({
      deviceCode: reply.device_code ?? '',
      expiresIn: Number(reply.expires_in),
      interval: Number(reply.interval),
      userCode: reply.user_code ?? '',
      verificationUri: reply.verification_uri ?? '',
    })),
    logFailure('warn'),
  )
}

/** The viewer hasn't entered the code yet. */
const isPending = (failure: unknown) =>
  failure instanceof HttpStatusError && ['authorization_pending', 'slow_down'].includes(String(failure.reply?.error))

/** Asks once whether the viewer has entered the code. Never fails: on an error it completes without a value. */
export const checkNalogToken = (deviceCode: string): Observable<DeviceToken | undefined> => {
  const { authTokenPath, clientId, grantType, clientSecret } = formatConfigData()
  return postForm<TokenReply>(authTokenPath, {
    client_id: clientId,
    grant_type: grantType,
    device_code: deviceCode,
    client_secret: clientSecret,
  }).pipe(
    map(reply =>
      'error' in reply
        ? undefined
        : {
            tokenType: reply.token_type,
            expiresIn: reply.expires_in,
            accessToken: reply.access_token,
            refreshToken: reply.refresh_token,
          },
    ),
    catchError(failure => {
      if (!isPending(failure)) console.warn(maskSecrets(failure))
      return EMPTY
    }),
  )
}

const decodeOnce = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Exchanges the code that the sign-in page gave for the viewer's tokens. */
export const getOAuthToken = ({ code, redirectUri, codeVerifier }: AuthorizationCode) => {
  const { authTokenPath, clientId } = formatConfigData()
  return postForm<TokenReply>(authTokenPath, {
    grant_type: 'authorization_code',
    client_id: clientId,
    code,
    redirect_uri: decodeOnce(redirectUri),
    code_verifier: codeVerifier,
  }).pipe(map(({ access_token, refresh_token }) => ({ accessToken: access_token, refreshToken: refresh_token })))
}
