/** The MAC address without colons. */
export const getFormatedMacAddress = (address?: string) => address?.replaceAll(':', '') ?? ''
