import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PlaybackProfileAddAction extends action(
  'playbackprofile',
  'add',
  { playbackProfile: o('RevudaPlaybackProfile') },
  o('RevudaPlaybackProfile'),
) {}
export class PlaybackProfileDeleteAction extends action('playbackprofile', 'delete', { id: n }, b) {}
export class PlaybackProfileGenerateSharedSecretAction extends action(
  'playbackprofile',
  'generateSharedSecret',
  { id: n },
  o('RevudaPlaybackProfile'),
) {}
export class PlaybackProfileListAction extends action(
  'playbackprofile',
  'list',
  { filter: o('RevudaPlaybackProfileFilter') },
  o('RevudaPlaybackProfileListResponse'),
) {}
export class PlaybackProfileUpdateAction extends action(
  'playbackprofile',
  'update',
  { id: n, playbackProfile: o('RevudaPlaybackProfile') },
  o('RevudaPlaybackProfile'),
) {}
