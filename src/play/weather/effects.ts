declare global {
  interface Get {
    /** Returns whether `weather` affects the event. This is decided at random, once per event. */
    weatherStrikes(weather: string, event: GameEvent): boolean
  }
}

/** A seat on the grid board. */
type Unit = Player & { openSides(): [number, number][]; move(dx: number, dy: number): void }

const skill: Record<string, Skill> = {
  _weatherchange: {
    trigger: { player: 'phaseAfter' },
    priority: -1,
    silent: true,
    filter: () => ui.weather,
    content: [
      () => {
        if (--_status.weatherlife! <= 0) game.changeWeather()
      },
    ],
  },
  _weather_yu: {
    trigger: { player: 'phaseAfter' },
    forced: true,
    filter: (turn) => get.weatherStrikes('yu', turn) && !game.hasPlayer((seat) => seat.hasJudge('hongshui')),
    content: [
      ({ player }) => {
        player.addJudge(game.createCard('hongshui', 'black'))
        player.popup('雨')
        game.log('暴雨引发了洪水')
      },
    ],
  },
  _weather_lei: {
    trigger: { player: 'phaseAfter' },
    forced: true,
    filter: (turn) => get.weatherStrikes('lei', turn) && !game.hasPlayer((seat) => seat.hasJudge('shandian')),
    content: [
      ({ player }) => {
        player.addJudge(game.createCard('shandian'))
        player.popup('雷')
        game.log('打雷了')
      },
    ],
  },
  _weather_shuang: {
    trigger: { player: 'damageBegin' },
    forced: true,
    filter: (damage) => damage.nature === 'fire' && get.weatherStrikes('shuang', damage),
    content: [
      ({ player, trigger }) => {
        trigger.num--
        player.popup('霜')
        game.log('由于温度过低火焰伤害减弱')
      },
    ],
  },
  _weather_wu: {
    trigger: { target: 'useCardToBefore' },
    forced: true,
    filter: (use) => use.card.name === 'sha' && get.weatherStrikes('wu', use),
    content: [
      ({ player, trigger }) => {
        trigger.dropReactions()
        trigger.cancel()
        player.popup('雾')
        game.log('大雾使', player, '躲避了杀')
      },
    ],
  },
  _weather_bao: {
    trigger: { player: 'phaseEnd' },
    forced: true,
    popup: false,
    filter: (turn) => get.weatherStrikes('bao', turn),
    content: [
      ({ player }) => {
        player.damage('nosource')
        player.popup('雹')
        game.log(player, '被冰雹砸中')
      },
    ],
  },
  _weather_feng: {
    trigger: { player: 'damageEnd' },
    forced: true,
    popup: false,
    filter: (damage) => damage.nature === 'fire' && get.weatherStrikes('feng', damage),
    content: [
      ({ event, player }) => {
        event.target = game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1).randomGet()
        if (event.target) game.delay(2)
        else event.finish()
      },
      ({ target, trigger }) => {
        target.damage('fire', trigger.source ?? 'nosource')
        target.popup('风')
        game.log('大风使', target, '受到波及')
      },
    ],
  },
  _weather_xue: {
    trigger: { player: 'phaseAfter' },
    forced: true,
    popup: false,
    filter: (turn, player) => get.mode() === 'chess' && get.weatherStrikes('xue', turn) && (player as Unit).openSides().length,
    content: [
      ({ player }) => {
        const unit = player as Unit
        unit.move(...unit.openSides().randomGet())
        player.popup('雪')
        game.log('由于地滑，', player, '发生移动')
      },
    ],
  },
}

export default {
  skill,
  get: { weatherStrikes: (weather, event) => _status.weather === weather && event.getRand() < _status.weatherchance! },
} satisfies Partial<PlayPack>
