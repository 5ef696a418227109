export const ONE_SECOND_MILLISECONDS = 1000
export const ONE_MINUTE_MILLISECONDS = 60_000
export const ONE_HOUR_MILLISECONDS = 3_600_000
export const ONE_DAY_MILLISECONDS = 86_400_000
export const ONE_MINUTE_SECONDS = 60
export const ONE_HOUR_MINUTES = 60

export const sleep = (milliseconds: number): Promise<void> => new Promise(resolve => setTimeout(resolve, milliseconds))
