/** Without its colons. */
export const getFormatedMacAddress = (address?: string) => address?.replaceAll(':', '') ?? ''
