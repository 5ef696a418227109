export { SearchScreenMobile } from './mobile/SearchScreenMobile'
export { SearchScreenTV } from './tv/SearchScreenTV'
