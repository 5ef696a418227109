export const germanNames: Record<string, string> = {}
