/** Asks seats to reveal a character: when their turn begins, and when a hidden skill could trigger. */

declare global {
  interface Player {
    /** How likely a hidden AI seat is to reveal its side now. 1 if it has enough allies. */
    boldness(): number
  }
}

const _mingzhi1: Skill = {
  trigger: { player: 'phaseBeginStart' },
  priority: 19,
  forced: true,
  popup: false,
  filter: (_event, player) => player.isUnseen(2),
  content: [
    ({ event, player, trigger }) => {
      const both = player.isUnseen()
      const prefersHiding = player.hiddenSkills.some((skill) => {
        const { mingzhi } = lib.skill[skill].ai ?? {}
        return (typeof mingzhi === 'function' ? mingzhi(trigger, player) : mingzhi) === false
      })
      const chance = both ? player.boldness() : 0.5
      const reveals = chance === 1 || (!prefersHiding && Math.random() < chance)
      event.$places = [0, 1].filter((place) => player.isUnseen(place))
      const controls = event.$places.map((place: number) => '明置' + get.translation(player.characterAt(place)))
      if (both) event.$places.push(2)
      player
        .chooseControl(['bumingzhi', ...controls, ...(both ? ['tongshimingzhi'] : [])])
        .set('choice', reveals ? (both ? [1, 2, 3, 3].randomGet() : 1) : 0)
        .set('prompt', '是否明置武将牌？')
        .set('prompt2', '明置的武将可以直接发动技能，势力也随之公开')
    },
    ({ event, player, result }) => {
      if (result.index) player.showCharacter!(event.$places[result.index - 1])
    },
  ],
}

const _mingzhi2: Skill = {
  trigger: { player: 'triggerHidden' },
  priority: 10,
  forced: true,
  popup: false,
  filter: ({ skill }) => !lib.skill[skill!].silent,
  content: [
    ({ event, player, trigger }) => {
      event.skillHidden = true
      event.$places = [0, 1].filter((place) => game.expandSkills(player.skillsAt(place)).includes(trigger.skill!))
      event.num = 0
    },
    ({ event, player, trigger, num }) => {
      if (num === event.$places.length) {
        trigger.untrigger()
        trigger.cancelled = true
        return event.finish()
      }
      const { check, ai: values = {} } = lib.skill[trigger.skill!]
      const eager = num > 0 || player.identity !== 'unknown' || values.mingzhi === true || values.maixie
      const agrees = (!check || check(trigger._trigger, player)) && (eager || Math.random() < 0.5 || Math.random() < player.boldness())
      const place: number = event.$places[num]
      const character = get.translation(player.characterAt(place))
      // A part of a skill may have no name. Then show the name of the whole skill.
      const wholeSkill = player.skillsAt(place).find((id) => game.expandSkills([id]).includes(trigger.skill!))
      const name = lib.translate[trigger.skill!] ?? get.translation(wholeSkill)
      player.chooseBool(`是否明置${character}以发动【${name}】？`).set('choice', !!agrees)
    },
    ({ event, player, trigger, num, result }) => {
      if (result.bool) {
        player.showCharacter!(event.$places[num])
        trigger.revealed = true
      } else {
        event.num++
        event.goto(1)
      }
    },
  ],
}

/** Reveals a hidden ruler when the ruler's turn begins. */
const _mingzhi3: Skill = {
  trigger: { player: 'phaseBeginStart' },
  priority: 19.1,
  forced: true,
  popup: false,
  filter: (_event, player) => player.isUnseen(0) && get.is.jun(player.name1),
  content: [({ player }) => player.showCharacter!(0)],
}

export default {
  element: {
    player: {
      boldness() {
        const allyCount = get.population(lib.character[this.name1!][1])
        const living = game.players.length
        if (allyCount >= 2 || (allyCount === 1 && living <= 4)) return 1
        if (allyCount && this.wontYe()) return 0.2
        const revealedCount = game.players.filter((seat) => seat !== this && seat.identity !== 'unknown').length
        return revealedCount === living - 1 ? 0.5 : (0.1 * revealedCount) / living
      },
    },
  },
  skill: { _mingzhi1, _mingzhi2, _mingzhi3 },
  translate: { bumingzhi: '不明置', mingzhizhujiang: '明置主将', mingzhifujiang: '明置副将', tongshimingzhi: '同时明置' },
} satisfies Partial<ModeModule>
