export const SuccessModalButtonIds = { DONE: 'doneButton' } as const
export const SuccessModalButtonKeys = { DONE: 'page.Parental.done' } as const
export const SelectLanguageDialogButtonIds = { BACK: 'backButton', RESTART: 'restartButton' } as const
export const SelectLanguageDialogButtonKeys = { BACK: 'common.back', RESTART: 'common.restart' } as const
