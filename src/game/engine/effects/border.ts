/** Gives seats a bronze, silver or gold border for damage and kills, if the option `border_style` is "auto". */

/** A seat gets the border after dealing `from` damage, and the decorated border after dealing `decorated` damage. */
const BORDER_LEVELS = [
  { colour: 'gold', from: 10, decorated: 12 },
  { colour: 'silver', from: 6, decorated: 8 },
  { colour: 'bronze', from: 2, decorated: 4 },
]
/** Added to the damage that a seat has dealt, if the option `autoborder_start` is silver or gold. */
const STARTING_DAMAGE: Record<string, number> = { silver: 4, gold: 8 }
const COLOUR_AFTER_KILL: Record<string, string> = { bronze: 'silver', silver: 'gold', gold: 'gold' }

const sumDamage = (seat: Player): number => seat.stat.reduce((sum, turn) => sum + (turn.damage ?? 0), 0)

const updateBorderDecoration = ({ dataset }: HTMLElement, damage: number): void => {
  const level = BORDER_LEVELS.find(({ colour }) => colour === dataset.auto)
  dataset.decoration = level && damage >= level.decorated ? level.colour : ''
}

export const raiseBorderByDamage = (source: Player): void => {
  const { border_style, autoborder_count, autoborder_start } = lib.config
  if (border_style !== 'auto' || (autoborder_count !== 'damage' && autoborder_count !== 'mix')) return
  const { framebg } = source.node
  let damage = sumDamage(source)
  if (damage >= 2) damage += STARTING_DAMAGE[autoborder_start] ?? 0
  if (autoborder_count === 'damage') {
    const level = BORDER_LEVELS.find(({ from }) => damage >= from)
    if (!level) return
    framebg.dataset.auto = level.colour
    source.classList.add('topcount')
  }
  updateBorderDecoration(framebg, damage)
}

export const raiseBorderByKill = (source: Player): void => {
  const { border_style, autoborder_count = 'kill', autoborder_start } = lib.config
  if (border_style !== 'auto' || (autoborder_count !== 'kill' && autoborder_count !== 'mix')) return
  const { framebg } = source.node
  const { dataset } = framebg
  dataset.auto = COLOUR_AFTER_KILL[dataset.auto ?? ''] ?? (autoborder_start || 'bronze')
  if (autoborder_count === 'kill') dataset.decoration = dataset.auto
  else updateBorderDecoration(framebg, sumDamage(source))
  source.classList.add('topcount')
}
