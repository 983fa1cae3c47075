export const guansuo: Character = {
  entry: ['male', 'shu', 4, ['zhengnan', 'xiefang']],
  pairs: ['guanyu'],
  intro: '民间传说中关羽的第三子。荆州失陷后在鲍家庄养伤，诸葛亮南征时前来投军，充任先锋。传说他英俊善战，鲍三娘、花鬘等女将皆倾心于他。',
  skills: {
    zhengnan: {
      trigger: { global: 'dieAfter' },
      frequent: true,
      derivation: ['wusheng', 'dangxian', 'zhiman'],
      content: [
        ({ player }) => player.draw(3),
        ({ event, player }) => {
          const skills = (lib.skill.zhengnan.derivation as string[]).filter((skill) => lib.skill[skill] && !player.hasSkill(skill))
          if (skills.length) player.chooseSkill(skills, { ai: () => 1 })
          else event.finish()
        },
        ({ player, result }) => player.addSkillLog(result.control),
      ],
      ai: { threaten: 1.4 },
    },
    xiefang: { mod: { globalFrom: (_from, _to, distance) => distance - game.countPlayer((seat) => seat.sex === 'female') } },
  },
  texts: {
    guansuo: '关索',
    zhengnan: '征南',
    zhengnan_info: '当其他角色死亡后，你可以摸三张牌，然后获得【武圣】、【当先】、【制蛮】中你没有的一项技能。',
    xiefang: '撷芳',
    xiefang_info: '锁定技，你计算与其他角色的距离-X（X为存活的女性角色数）。',
  },
}
