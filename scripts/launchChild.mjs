// Runs the Node.js program named by the first argument, and ends it when the process that started it is gone, however
// that one ended.
import { pathToFileURL } from 'node:url'

process.on('disconnect', () => process.exit(1))
process.channel.unref()
process.argv.splice(1, 1)
await import(pathToFileURL(process.argv[1]).href)
