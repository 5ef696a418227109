export { validateEmail } from '@integration'

export const validatePassword = (password: string | undefined): boolean => Boolean(password)
