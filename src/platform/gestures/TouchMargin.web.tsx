/** The browser ignores `hitSlop`. An unseen child that is larger than its pressable parent does the same. */
export const TouchMargin = ({ size }: { size: number }) => <div style={{ position: 'absolute', inset: -size }} />
