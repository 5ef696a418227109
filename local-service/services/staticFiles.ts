import english from '../operator/dictionaries/english.json' with { type: 'json' }
import german from '../operator/dictionaries/german.json' with { type: 'json' }
import { formKeyboard, searchKeyboard } from '../operator/keyboards'
import type { EndpointRequest, Endpoints, HttpReply } from '../server/Endpoints'

const dictionaries: Record<string, object> = { english, german }

const reply = (body: unknown): HttpReply =>
  body ? { body } : { status: 404, body: { message: 'There is no such file' } }

const json =
  (find: (name: string) => unknown) =>
  ({ path: { file = '' } }: EndpointRequest) =>
    reply(file.endsWith('.json') && find(file.slice(0, -'.json'.length)))

const picture = async (draw: (drawings: typeof import('../operator/drawFiles')) => Promise<HttpReply | undefined>) =>
  (await draw(await import('../operator/drawFiles'))) ?? reply(undefined)

const icon = ({ path }: EndpointRequest) =>
  picture(({ drawIconFile }) => drawIconFile(path.name as string, Number(path.height) || Number(path.width)))

/** What the operator keeps on a file server: texts, keyboards and small pictures. */
export const staticFiles: Endpoints = {
  'GET /static/dictionaries/:file': json(name => dictionaries[name]),
  'GET /static/assets/stb/keyboards/:file': json(formKeyboard),
  'GET /static/assets/smart/keyboards/:file': json(searchKeyboard),
  'GET /static/assets/stb/common/:file': ({ path }) => picture(files => files.drawDefaultPoster(path.file as string)),
  'GET /static/assets/stb/rating-provider/:file': ({ path }) =>
    picture(files => files.drawRatingLogo(path.file as string)),
  'GET /static/assets/rolling.gif': () => picture(files => files.drawSpinner()),

  'GET /icons/:name': icon,
  'GET /icons/:name/height/:height/width/:width': icon,
  'GET /icons/:name/width/:width/height/:height': icon,
}
