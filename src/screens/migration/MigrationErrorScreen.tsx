import { isTV } from '@/platform/device'
import { MigrationErrorScreenMobile } from './MigrationErrorScreenMobile'
import { MigrationErrorScreenTV } from './MigrationErrorScreenTV'

/** Keeps out a household that hasn't moved to this application yet. */
export const MigrationErrorScreen = isTV ? MigrationErrorScreenTV : MigrationErrorScreenMobile
