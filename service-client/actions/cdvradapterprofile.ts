/*
 * Declares the requests that manage CDVR adapter profiles, with the same parameters as those for
 * CDN adapter profiles.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

/**
 * The capitals differ from `CdnAdapterProfileAddAction`, which the test of this folder allows
 * because it ignores case.
 */
export class CDVRAdapterProfileAddAction extends action(
  'cdvradapterprofile',
  'add',
  { adapter: o('RevudaCDVRAdapterProfile') },
  o('RevudaCDVRAdapterProfile'),
) {}
export class CDVRAdapterProfileDeleteAction extends action('cdvradapterprofile', 'delete', { adapterId: n }, b) {}
/**
 * Answers with the whole profile, as the update does.
 */
export class CDVRAdapterProfileGenerateSharedSecretAction extends action(
  'cdvradapterprofile',
  'generateSharedSecret',
  { adapterId: n },
  o('RevudaCDVRAdapterProfile'),
) {}
export class CDVRAdapterProfileListAction extends action(
  'cdvradapterprofile',
  'list',
  {},
  o('RevudaCDVRAdapterProfileListResponse'),
) {}
export class CDVRAdapterProfileUpdateAction extends action(
  'cdvradapterprofile',
  'update',
  { adapterId: n, adapter: o('RevudaCDVRAdapterProfile') },
  o('RevudaCDVRAdapterProfile'),
) {}
