/** As clocks and dates are written: "07". */
export const twoDigits = (value: number) => String(value).padStart(2, '0')
