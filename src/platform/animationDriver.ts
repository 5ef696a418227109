/** Whether `Animated` can run its timings without JavaScript. */
export const hasNativeAnimationDriver: boolean = true
