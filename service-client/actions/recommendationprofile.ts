import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class RecommendationProfileAddAction extends action(
  'recommendationprofile',
  'add',
  { recommendationEngine: o('RevudaRecommendationProfile') },
  o('RevudaRecommendationProfile'),
) {}
export class RecommendationProfileDeleteAction extends action('recommendationprofile', 'delete', { id: n }, b) {}
export class RecommendationProfileGenerateSharedSecretAction extends action(
  'recommendationprofile',
  'generateSharedSecret',
  { recommendationEngineId: n },
  o('RevudaRecommendationProfile'),
) {}
export class RecommendationProfileListAction extends action(
  'recommendationprofile',
  'list',
  {},
  o('RevudaRecommendationProfileListResponse'),
) {}
export class RecommendationProfileUpdateAction extends action(
  'recommendationprofile',
  'update',
  { recommendationEngineId: n, recommendationEngine: o('RevudaRecommendationProfile') },
  o('RevudaRecommendationProfile'),
) {}
