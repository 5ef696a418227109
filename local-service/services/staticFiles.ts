/*
 * Serves dictionaries, keyboards, drawn pictures, icons and two public files as HTTP endpoints.
 * The JSON and picture routes share one rule: a lookup or drawing that yields nothing becomes a
 * 404 reply. Pictures are drawn on request, while the icon and font are read from the public
 * folder.
 */
import { readFile } from 'node:fs/promises'
import { dictionaries } from '../operator/dictionaries/dictionaries'
import { formKeyboard, searchKeyboard } from '../operator/keyboards'
import type { EndpointRequest, Endpoints, HttpReply } from '../server/Endpoints'

const reply = (body: unknown): HttpReply =>
  body ? { body } : { status: 404, body: { message: 'There is no such file' } }

/**
 * Only names ending in ".json" reach the lookup, without that ending: "de.json" looks up "de".
 * Other names give false, which reply turns into a 404.
 */
const json =
  (find: (name: string) => unknown) =>
  ({ path: { file = '' } }: EndpointRequest) =>
    reply(file.endsWith('.json') && find(file.slice(0, -'.json'.length)))

/**
 * The drawing module is loaded with the first picture and reused from then on, so starting the
 * service doesn't wait for it.
 */
const picture = async (draw: (drawings: typeof import('../operator/drawFiles')) => Promise<HttpReply | undefined>) =>
  (await draw(await import('../operator/drawFiles'))) ?? reply(undefined)

/**
 * The height decides the size, and the width counts only if the height is missing or zero.
 */
const icon = ({ path }: EndpointRequest) =>
  picture(({ drawIconFile }) => drawIconFile(path.name as string, Number(path.height) || Number(path.width)))

/** Serves the application's icon and font to the sign-in and payment pages. */
const publicFile = (name: string, type: string) => async () => ({
  headers: { 'content-type': type, 'cache-control': 'public, max-age=3600' },
  body: await readFile(new URL(`../../public/${name}`, import.meta.url)),
})

/** The operator's static files: texts, keyboards and small pictures. */
export const staticFiles: Endpoints = {
  'GET /static/dictionaries/:file': json(name => dictionaries.get(name)),
  'GET /static/assets/stb/keyboards/:file': json(formKeyboard),
  'GET /static/assets/smart/keyboards/:file': json(searchKeyboard),
  'GET /static/assets/stb/common/:file': ({ path }) => picture(files => files.drawDefaultPoster(path.file as string)),
  'GET /static/assets/stb/rating-provider/:file': ({ path }) =>
    picture(files => files.drawRatingLogo(path.file as string)),
  'GET /static/assets/rolling.gif': () => picture(files => files.drawSpinner()),

  'GET /icon.svg': publicFile('icon.svg', 'image/svg+xml'),
  'GET /fonts/inter-latin.woff2': publicFile('fonts/inter-latin.woff2', 'font/woff2'),

  'GET /icons/:name': icon,
  'GET /icons/:name/height/:height/width/:width': icon,
  'GET /icons/:name/width/:width/height/:height': icon,
}
