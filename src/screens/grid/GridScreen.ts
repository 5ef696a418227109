export { GridScreenMobile } from './mobile/GridScreenMobile'
export { GridScreenTV } from './tv/GridScreenTV'
