/** Where the operators' services are found. A setting: an operator's build has its own domain here, or sets ENDPOINT. */
const SERVICE_DOMAIN = 'ott.example'

const serviceAddress = (stageCode: string) => `https://${stageCode}.${SERVICE_DOMAIN}`

/** Editions by partner id. An application name is the prefix followed by the kind of device. */
export const envs = [
  { id: 3194, name: 'com.Revuda.ostrel.', title: 'Ostrel' },
  { id: 3200, name: 'com.Revuda.fennicdorra.', title: 'Fennic Dorra' },
  { id: 3207, name: 'com.Revuda.qel.', title: 'QEL' },
  { id: 3201, name: 'com.Revuda.brelovellun.', title: 'Brelo VL' },
  { id: 3204, name: 'com.Revuda.fennicvantor.', title: 'Fennic Vantor' },
  { id: 5002, name: 'com.Revuda.fennicelkmar.', title: 'Fennic Elkmar' },
  { id: 3206, name: 'com.Revuda.brelotamsa.', title: 'Brelo TM' },
]

export const stages = [
  { name: 'Stage', url: 'stage' },
  { name: 'Pre-Prod', url: 'preprod' },
  { name: 'Prod', url: 'prod' },
]

export const getStageEndpoint = ({ url }: { url: string }) => serviceAddress(url)

export interface Environment {
  partnerId: number
  /** Base address of the operator's service. */
  endpoint: string
  /** Application name without the kind of device. */
  name: string
}

const editionName = (partnerId: number) => envs.find(({ id }) => id === partnerId)?.name.slice(0, -1) ?? ''

const edition = (partnerId: number, stageCode: string): Environment => ({
  partnerId,
  endpoint: serviceAddress(stageCode),
  name: editionName(partnerId),
})

const TEST_FAMILY = editionName(3207)

/** What the application can be pointed at, one row for each edition and stage, then the test systems. */
export const environments = {
  Fennic_Quelmar_Prod: edition(3204, 'prod'),
  Fennic_Quelmar_PreProd: edition(3204, 'preprod'),
  Fennic_Quelmar_Staging: edition(3204, 'stage'),
  Fennic_Dravesk_Prod: edition(3200, 'prod'),
  Fennic_Dravesk_PreProd: edition(3200, 'preprod'),
  Fennic_Dravesk_Staging: edition(3200, 'stage'),
  Brelo_Tarnelia_Prod: edition(3201, 'prod'),
  Brelo_Tarnelia_PreProd: edition(3201, 'preprod'),
  Brelo_Tarnelia_Staging: edition(3201, 'stage'),
  Brelo_Skorven_Prod: edition(3206, 'prod'),
  Brelo_Skorven_PreProd: edition(3206, 'preprod'),
  Brelo_Skorven_Staging: edition(3206, 'stage'),
  Fennic_Pelvoria_Prod: edition(5002, 'prod'),
  Fennic_Pelvoria_PreProd: edition(5002, 'preprod'),
  Fennic_Pelvoria_Staging: edition(5002, 'stage'),
  Norrow: edition(3201, 'norrow'),
  Pelbrook_Stage: { partnerId: 3207, endpoint: serviceAddress('stage'), name: TEST_FAMILY },
  Pelbrook_Demo: { partnerId: 3194, endpoint: serviceAddress('dev'), name: TEST_FAMILY },
  Pelbrook_Dev: { partnerId: 3194, endpoint: `${serviceAddress('dev')}:8443`, name: TEST_FAMILY },
} satisfies Record<string, Environment>

export type EnvironmentId = keyof typeof environments

export const DEFAULT_ENVIRONMENT_ID: EnvironmentId = 'Brelo_Tarnelia_Prod'
