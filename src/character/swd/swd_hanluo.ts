export const swd_hanluo: Character = {
  entry: ['male', 'qun', 5, ['tiebi']],
  intro: '北地出身的重甲武士，沉默得像一堵墙。他从不抢功，只是每逢刀剑袭来，总会挡在同伴的身前。',
  skills: {
    tiebi: {
      trigger: { global: 'shaBegin' },
      direct: true,
      filter: ({ target }, player) => !target.hujia && get.distance(player, target) <= 1 && player.countCards('h', { color: 'black' }) > 0,
      content: [
        ({ player, trigger: { player: attacker, target } }) => {
          const cares = get.attitude(player, target) > 2 && get.damageEffect(target, attacker, player) < 0
          player.askDiscard({ target, filterCard: { color: 'black' }, worth: cares && (target.hp === 1 ? 10 : 7) })
        },
        ({ trigger }) => trigger.target.changeHujia(),
      ],
    },
  },
  texts: {
    swd_hanluo: '寒洛',
    tiebi: '铁壁',
    tiebi_info: '每当距离1以内没有护甲的角色成为【杀】的目标后，你可以弃置一张黑色手牌，令其获得1点护甲。',
  },
}
