/*
 * Declares the requests that manage CDN adapter profiles. A profile is named by `adapterId`
 * throughout, not by `id`.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class CdnAdapterProfileAddAction extends action(
  'cdnadapterprofile',
  'add',
  { adapter: o('RevudaCDNAdapterProfile') },
  o('RevudaCDNAdapterProfile'),
) {}
export class CdnAdapterProfileDeleteAction extends action('cdnadapterprofile', 'delete', { adapterId: n }, b) {}
/**
 * Answers with the whole profile, not with the secret alone.
 */
export class CdnAdapterProfileGenerateSharedSecretAction extends action(
  'cdnadapterprofile',
  'generateSharedSecret',
  { adapterId: n },
  o('RevudaCDNAdapterProfile'),
) {}
/**
 * Takes neither a filter nor a pager. The empty object keeps the answer type in its place as the
 * fourth argument.
 */
export class CdnAdapterProfileListAction extends action(
  'cdnadapterprofile',
  'list',
  {},
  o('RevudaCDNAdapterProfileListResponse'),
) {}
export class CdnAdapterProfileUpdateAction extends action(
  'cdnadapterprofile',
  'update',
  { adapterId: n, adapter: o('RevudaCDNAdapterProfile') },
  o('RevudaCDNAdapterProfile'),
) {}
