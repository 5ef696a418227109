import type shaka from 'shaka-player/dist/shaka-player.dash-es2021'

/** Types only: the library itself is loaded on demand, as a script of its own. */
export type ShakaPlayer = shaka.Player
export type ShakaVideoTrack = shaka.extern.VideoTrack
