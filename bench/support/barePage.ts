/** The least that shows a move of the focus on 10 rows of 20 cards: it toggles a class, and may slide a row. */
export const getBarePage = (slides: boolean) => `<!doctype html>
<link rel="icon" href="data:,">
<style>
  body { margin: 0; overflow: hidden; background: #111 }
  .row { display: flex; transition: transform 50ms linear }
  .card { flex: none; width: 52px; height: 60px; margin: 5px; background: #333; color: #fff; font-size: 14px }
  .focused { background: #0a6 }
</style>
<body><script>
  const row = number => {
    const row = document.createElement('div')
    row.className = 'row'
    for (let card = 0; card < 20; card += 1) row.innerHTML += '<div class="card">' + number + '-' + card + '</div>'
    document.body.append(row)
    return row
  }
  const [first] = Array.from({ length: 10 }, (_, number) => row(number))
  let index = 0
  first.children[0].classList.add('focused')
  addEventListener('keydown', ({ key }) => {
    const next = index + (key === 'ArrowRight' ? 1 : -1)
    if (!first.children[next]) return
    first.children[index].classList.remove('focused')
    first.children[next].classList.add('focused')
    index = next
    if (${slides}) first.style.transform = 'translateX(' + -62 * index + 'px)'
  })
</script></body>`
