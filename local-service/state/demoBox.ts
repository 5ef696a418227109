/** The MAC address of the box that signs in automatically, as alex. The developer tools offer it first. */
export const DEMO_BOX_MAC = '02:00:5E:10:00:01'
