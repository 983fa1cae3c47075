/** Creates a card from equipment and a material, and returns its id. */
export const forgeCard = (base: string, material: string): string =>
  lib.skill.lingjianduanzao.process!([{ name: base }, { name: material }])
