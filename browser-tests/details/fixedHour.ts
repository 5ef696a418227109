import { runInThisContext } from 'node:vm'
import { shiftDate } from '../harness'

/**
 * What is on the air, and what the demo households have recorded, differs by the hour. Importing this file moves the
 * clock of the test and its service to one afternoon, from where it runs on. Pass the shift to `open` for the page.
 */
export const clockShiftSeconds = Math.round((new Date(2026, 2, 11, 15, 10).getTime() - Date.now()) / 1000)

runInThisContext(shiftDate(clockShiftSeconds))
