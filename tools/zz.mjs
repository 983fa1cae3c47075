import { look } from './look.mjs'
const [mode, count] = process.argv.slice(2)
for (let i = 0; i < +count; i++) {
  const { page, close } = await look({ mode, settings: {}, options: {} }, { viewport: { width: 1280, height: 720 }, deviceScaleFactor: 1.5 })
  if (mode === 'boss') await page.waitForTimeout(3500)
  else {
    await page.evaluate('ui.click.auto("forced")')
    await page.waitForTimeout(5000 + i * 2000)
    await page.evaluate('ui.click.auto()')
    await page.waitForFunction('_status.event.isMine?.() && ui.dialog', null, { timeout: 60000 }).catch(() => console.log('no question'))
    await page.waitForTimeout(1200)
  }
  await page.screenshot({ path: `/tmp/pictures/shot-${mode}-${i}.png` })
  await close()
}
