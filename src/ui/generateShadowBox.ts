import { isAndroid } from '@/platform/device'

/** Android draws shadows from an elevation, the others from an offset and a radius. */
export const generateShadowBox = <Android, Other>(android: Android, other: Other): Android | Other =>
  isAndroid ? android : other
