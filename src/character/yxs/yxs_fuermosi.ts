export const yxs_fuermosi: Character = {
  entry: ['male', 'wei', 3, ['yanyi', 'jiean']],
  intro:
    '夏洛克·福尔摩斯，英国作家柯南·道尔笔下的咨询侦探，住在伦敦贝克街221号B。他观察入微，精通化学、乔装与拳击，闲时爱拉小提琴，凭着演绎法与好友华生一起破获无数奇案，他的名字几乎成了侦探的同义词。',
  skills: {
    yanyi: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { color: 'black' },
      filter: (_event, player) => player.hasCard({ color: 'black' }, 'he'),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ player, target }) =>
          player
            .chooseControl('heart2', 'diamond2', 'club2', 'spade2', [0, 1, 1, 2, 3].randomGet())
            .set('prompt', `演绎：猜测${get.translation(target)}手牌中的一种花色`),
        ({ event, player, target, result: { control } }) => {
          event.$suit = control.slice(0, -1)
          game.log(player, '选择了' + get.translation(control))
          target.popup(control)
          target.showHandcards()
        },
        ({ event, target }) => {
          if (target.hasCard({ suit: event.$suit })) target.damage()
        },
      ],
      ai: { order: 1, result: { target: (player, target) => get.damageEffect(target, player, target) } },
    },
    jiean: {
      inherit: 'luobi',
      trigger: { source: 'damageEnd' },
      frequent: true,
      filter: (event) =>
        event.getParent().name === 'yanyi' &&
        event.player.isAlive() &&
        event.player.isDamaged() &&
        !event._notrigger.includes(event.player),
    },
  },
  texts: {
    yxs_fuermosi: '福尔摩斯',
    yanyi: '演绎',
    yanyi_info: '出牌阶段限一次，你可以弃置一张黑色牌，指定一种花色并令一名其他角色展示手牌，若其中有该花色，你对其造成1点伤害。',
    jiean: '结案',
    jiean_info: '当你以【演绎】造成伤害后，你可以摸X张牌（X为受伤角色已损失的体力值），并可以将这些牌分给其他角色。',
  },
}
