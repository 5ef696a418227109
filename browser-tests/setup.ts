import { startTestClock } from '../scripts/testClock'

startTestClock()
