/** The player's commands and events under the names that the application uses on iOS and tvOS. */
export {
  RevudaPlayerEvents as RevudaPlayerEmitter,
  RevudaPlayerViewManager as RevudaPlayerAPI,
} from '@/platform/player/bindings'
