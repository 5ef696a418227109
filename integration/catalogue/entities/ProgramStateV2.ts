/** Where a programme stands by the clock. */
export enum ProgramStateV2 {
  LIVE = 'LIVE',
  FUTURE = 'FUTURE',
  PAST = 'PAST',
}
