import sharp from 'sharp'
import { describe, expect, it } from 'vitest'
import { buildCatalogue } from '../catalogue/buildCatalogue'
import { handlePicture } from './handlePicture'
import { PALETTES } from './palettes'
import { readPictureAddress } from './pictureAddress'
import { renderPicture } from './renderPicture'
import { isScene, sceneNames } from './scenes/sceneOf'
import { findSubject } from './subjects'

describe('handlePicture', () => {
  it.each([
    { size: 'the size asked for', path: 'film-the-tide-clock/16x9/height/270/width/480', is: [480, 270] },
    { size: 'a shape of its own', path: 'film-the-tide-clock/16x9/height/127/width/572/quality/70', is: [572, 127] },
    { size: 'the natural size for no size', path: 'film-the-tide-clock/2x3', is: [720, 1080] },
    { size: 'the natural size for zeros', path: 'channel-lumo-one/1x1/width/0/height/0', is: [720, 720] },
    { size: 'its own shape for one length', path: 'person-ines-aldana/1x1/height/90', is: [90, 90] },
    { size: 'a screen’s size for a huge one', path: 'x/16x9/height/9000000/width/16000000', is: [3840, 2160] },
    { size: 'the natural size for a negative one', path: 'x/16x9/height/-4/width/-7', is: [1280, 720] },
  ])('draws $size', async ({ path, is }) => {
    const picture = await handlePicture(`/pictures/${path}`)
    const { width, height, format } = await sharp(picture?.body).metadata()
    expect([width, height]).toEqual(is)
    expect(picture?.type).toBe(`image/${format}`)
  })

  it.each(['/pictures/', '/pictures/film-x/17x9/height/1/width/1', '/elsewhere/x/16x9'])(
    'has no picture at %s',
    async path => {
      expect(await handlePicture(path)).toBeUndefined()
    },
  )

  it('skips queued pictures once all their requests are aborted', async () => {
    const [gone, staying] = [new AbortController(), new AbortController()]
    const ask = (name: string, { signal }: AbortController) => handlePicture(`/pictures/${name}/16x9/height/18`, signal)
    const running = [ask('first', gone), ask('second', gone)]
    const [abandoned, _, shared] = [ask('abandoned', gone), ask('shared', gone), ask('shared', staying)]
    gone.abort()
    await Promise.all(running)
    expect(await abandoned).toBeUndefined()
    expect(await shared).toBeDefined()
    expect(await ask('abandoned', staying)).toBeDefined()
  })

  it('draws a logo on a transparent background', async () => {
    const picture = await handlePicture('/pictures/channel-lumo-one/16x9/height/50/width/89')
    expect((await sharp(picture?.body).stats()).isOpaque).toBe(false)
  })
})

// The SVG renderer can crash the process on a shape far outside the picture.
it.each(sceneNames)('draws %s in any shape', async scene => {
  for (const [width, height] of [
    [12, 48],
    [336, 48],
  ] as const) {
    const subject = { key: `${scene}-${width}`, kind: 'still', scene, light: 'dusk' } as const
    const { body } = await renderPicture({ subject, type: '16x9', width, height, quality: 80 })
    expect(body.length).toBeGreaterThan(300)
  }
})

it('has something to draw for every picture in the catalogue', () => {
  const catalogue = buildCatalogue(new Date())
  const programmes = catalogue.channels.flatMap(({ id }) => catalogue.programmes(id))
  const urls = [...catalogue.assets.values(), ...programmes].flatMap(({ images }) =>
    images.map(({ url }) => String(url)),
  )
  const keys = new Set(urls.map(url => readPictureAddress(url)?.subject.split('~')[0] ?? url))
  const unknown = [...keys].filter(key => {
    const subject = findSubject(key)
    // `bands` is the fallback for unknown subjects.
    return 'scene' in subject && (subject.scene === 'bands' || !isScene(subject.scene) || !(subject.light in PALETTES))
  })
  expect(unknown).toEqual([])
})
