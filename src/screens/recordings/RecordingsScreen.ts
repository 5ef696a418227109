export { RecordingsScreenMobile } from './mobile/RecordingsScreenMobile'
export { RecordingsScreenTV } from './tv/RecordingsScreenTV'
