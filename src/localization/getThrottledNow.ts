export { getThrottledNow } from '../../integration'
