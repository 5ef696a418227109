import { paymentRouter } from '../commerce/paymentRouter'
import type { Endpoints } from '../server/Endpoints'
import { oAuth } from '../signIn/oAuth'
import { operatorSignIn } from '../signIn/operatorSignIn'
import { sideServices } from './sideServices'
import { staticFiles } from './staticFiles'

/** All plain HTTP endpoints outside the JSON API. */
export const endpoints: Endpoints = { ...staticFiles, ...sideServices, ...oAuth, ...operatorSignIn, ...paymentRouter }
