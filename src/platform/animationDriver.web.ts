/**
 * Tells callers that `Animated` needs JavaScript for its timings here.
 */
export const hasNativeAnimationDriver: boolean = false
