/*
 * Checks, for each kind of button, which operation and icon follow from what is already recorded.
 * Each expected cell joins the two with a blank, as in "cancel recordSeries".
 */
import { expect, it } from 'vitest'
import { getRecordButtonIconName, getRecordingOperationType, RecordButtonType, RecordingState } from './recordingRules'

const { single, episode, series, grouped } = RecordButtonType

// Columns: not recorded, only itself, only its series, both.
it.each([
  { kind: single, expected: ['record record', 'cancel record', 'record record', 'cancel record'] },
  { kind: episode, expected: ['record record', 'cancel record', 'record record', 'cancel record'] },
  {
    kind: series,
    expected: ['record recordSeries', 'record recordSeries', 'cancel recordSeries', 'cancel recordSeries'],
  },
  { kind: grouped, expected: ['record record', 'cancel record', 'cancel recordSeries', 'cancel recordSeries'] },
])('gives operation and icon of a $kind button', ({ kind, expected }) => {
  // The columns follow the order in which `RecordingState` declares its members, so reordering
  // that enum shifts the expectations.
  const cells = Object.values(RecordingState).map(
    state => `${getRecordingOperationType(kind, state)} ${getRecordButtonIconName(kind, state)}`,
  )
  expect(cells).toEqual(expected)
})
