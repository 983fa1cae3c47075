import { createBeastForm } from './boss_nianshou_heti.ts'

export const boss_nianshou_jingjue: Character = {
  entry: createBeastForm(['boss_jingjue']),
  skills: { boss_jingjue: { inherit: 'boss_danshu' } },
  texts: { boss_nianshou_jingjue: '警觉年兽', boss_jingjue: '警觉' },
}
