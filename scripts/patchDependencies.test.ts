import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it } from 'vitest'

const PATCH = `Why it is needed.

--- a/node_modules/library/view.m
+++ b/node_modules/library/view.m
@@ -1,3 +1,3 @@
 begin
-  pop($&);
+  ask($&);
 end
@@ -8,2 +8,3 @@
 finish
+  tell();
 done
`

it('patches a package once, and refuses a version that the patch does not fit', async () => {
  // @ts-expect-error Plain JavaScript, because npm runs it before TypeScript is there.
  const { patchDependencies } = await import('./patchDependencies.mjs')
  const folder = mkdtempSync(join(tmpdir(), 'patches-'))
  const file = join(folder, 'node_modules/library/view.m')
  mkdirSync(join(folder, 'patches'))
  mkdirSync(join(folder, 'node_modules/library'), { recursive: true })
  writeFileSync(join(folder, 'patches/library.patch'), PATCH)
  writeFileSync(file, 'new line\nbegin\n  pop($&);\nend\nfinish\ndone\n')

  for (let time = 0; time < 2; time++) {
    patchDependencies(folder)
    expect(readFileSync(file, 'utf8')).toBe('new line\nbegin\n  ask($&);\nend\nfinish\n  tell();\ndone\n')
  }

  const upgraded = 'begin\n  pop($&);\nend\nfinish();\ndone\n'
  writeFileSync(file, upgraded)
  expect(() => patchDependencies(folder)).toThrow('patches/library.patch')
  expect(readFileSync(file, 'utf8')).toBe(upgraded)
})
