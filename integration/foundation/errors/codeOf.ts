/** The code of a failure as text. A dialog that the viewer cancelled fails its caller with no error at all. */
export const codeOf = (error: unknown): string | undefined => {
  const code = (error as { code?: unknown } | undefined | null)?.code
  return code === undefined || code === null ? undefined : String(code)
}
