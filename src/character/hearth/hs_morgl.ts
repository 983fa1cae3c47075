export const hs_morgl: Character = {
  entry: ['male', 'wu', 3, ['s_tuteng']],
  intro: '鱼人部落的先知。没人听得懂他的神谕，但他每咕噜一声，地上就多出一根图腾。',
  skills: {
    s_tuteng: {
      unique: true,
      trigger: { player: 'phaseBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const held: string[] = lib.skill.tuteng.$listOwnTotems(player)
          const barred = [...held, 'tuteng1', 'tuteng3']
          if (held.length >= 3) player.removeSkill(held.randomGet())
          player.addSkill(lib.skill.tuteng.$allTotems.filter((totem: string) => !barred.includes(totem)).randomGet())
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: {
    hs_morgl: '摩戈尔',
    s_tuteng: '神谕',
    s_tuteng_info: '锁定技，准备阶段，你随机获得一个图腾（治疗图腾和石爪图腾除外）；若你已有至少三个图腾，改为随机替换其中一个。',
  },
}
