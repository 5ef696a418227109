/*
 * Declares the followtvseries actions, including two forms of delete that both take an assetId.
 */
import { action } from '../core/action'
import { b, n, o, s, v } from '../core/properties'

export class FollowTvSeriesAddAction extends action(
  'followtvseries',
  'add',
  { followTvSeries: o('RevudaFollowTvSeries') },
  o('RevudaFollowTvSeries'),
) {}
export class FollowTvSeriesDeleteAction extends action('followtvseries', 'delete', { assetId: n }, b) {}
/**
 * Needs token and partnerId besides the assetId, and results in v where the plain delete results
 * in b.
 */
export class FollowTvSeriesDeleteWithTokenAction extends action(
  'followtvseries',
  'deleteWithToken',
  { assetId: n, token: s, partnerId: n },
  v,
) {}
export class FollowTvSeriesListAction extends action(
  'followtvseries',
  'list',
  { filter: o('RevudaFollowTvSeriesFilter'), pager: o('RevudaFilterPager') },
  o('RevudaFollowTvSeriesListResponse'),
) {}
