// Makes the files in ../media anew; needs ffmpeg with libx264. Run: npx tsx local-service/streams/make/main.ts
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { makeShots } from './makeShots'
import { makeSounds } from './makeSounds'

const scratchFolder = await mkdtemp(join(tmpdir(), 'lumo-media-'))
try {
  await makeSounds()
  await makeShots(scratchFolder)
} finally {
  await rm(scratchFolder, { recursive: true })
}
