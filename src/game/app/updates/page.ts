/** The menu page for updates. Without a shell, the page only shows information about the game. */
import { URLS, isConfigured } from '../../../shell/urls.ts'
import { addEntry, type MenuPage } from '../menu/frame.ts'
import { addAssetCheck } from './assets.ts'
import { addProgramCheck } from './program.ts'

/** Longer host names are shown without their subdomain, and if necessary without their top-level domain. */
const MAX_HOST_NAME_LENGTH = 15

const shortenHostName = (url: string): string => {
  if (url === URLS.updates) return '默认源'
  if (url === URLS.mirror) return '备用镜像'
  let [host] = url.replace(/^.*?:\/\//, '').split('/')
  for (const part of [/^[^.]*\./, /\.[^.]*$/]) if (host.length > MAX_HOST_NAME_LENGTH) host = host.replace(part, '')
  return host
}

export const buildUpdatesPage = (page: MenuPage): void => {
  const entry = addEntry(page, '更新')
  entry.link.classList.add('updates')
  const [program, assets, source] = [1, 2, 3].map((): HTMLElement => ui.create.node('section', entry.link))
  const captions = [program, assets, source].map((section) => ui.create.div('.caption', section))
  const check = addProgramCheck(program)
  const about = ui.create.div(program)
  ui.create.node('p', about, 'Velkar：武将、技能与隐藏身份的卡牌游戏。')
  if (isConfigured(URLS.home)) ui.create.node('button', '访问项目主页', about, () => game.open(URLS.home))
  addAssetCheck(assets)
  const mirrorButton = ui.create.node('button', ui.create.div('.form', source), () => {
    game.saveConfig('updateURL', lib.config.updateURL ? undefined : lib.mirrorURL)
    ui.updateUpdate!()
  })

  ui.updateUpdate = () => {
    const { asset_version = '无', updateURL } = lib.config
    entry.textContent = game.download ? '更新' : '关于'
    check.node.hidden = assets.hidden = source.hidden = !game.download
    about.hidden = !!game.download
    captions[0].textContent = '游戏版本：' + lib.version
    captions[1].textContent = '素材版本：' + asset_version
    captions[2].textContent = '更新地址：' + shortenHostName(updateURL || lib.updateURL)
    mirrorButton.textContent = updateURL ? '设为默认镜像' : '设为备用镜像'
  }
  ui.updateUpdate()
}
