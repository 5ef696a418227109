/** How long a retry button stays busy after a failed retry. */
export const WAIT_TIME_WHEN_USER_CAN_RETRY_MS = 500

export const NO_CONNECTION_ERROR_CODE = '106'
