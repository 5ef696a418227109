export { VideoHost as RevudaPlayerView } from './device/VideoHost'
