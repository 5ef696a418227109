import { execFile } from 'node:child_process'
import { mkdir } from 'node:fs/promises'
import { dirname } from 'node:path'
import { promisify } from 'node:util'

const FRAGMENTED_MP4 = [
  '-movflags frag_keyframe+empty_moov+default_base_moof+negative_cts_offsets+skip_trailer',
  '-fflags +bitexact',
]

/** Encodes into a fragmented MP4 file. `options` are split at blanks; `inputs` are passed as they are. */
export const ffmpeg = async (inputs: string[], options: string[], output: string) => {
  await mkdir(dirname(output), { recursive: true })
  const outputOptions = [...options, ...FRAGMENTED_MP4].flatMap(option => option.split(' '))
  await promisify(execFile)('ffmpeg', ['-v', 'error', '-y', ...inputs, ...outputOptions, output])
}
