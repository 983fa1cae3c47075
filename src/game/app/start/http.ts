/** Texts and records from elsewhere. */
import { isSecureUrl } from '../../../shell/urls.ts'
import { define } from '../../base/define.ts'

const requests = {
  /** A file from the update source, or from a whole address, over a secure line. The callbacks get the request's own events. */
  req(name: string, onload: (event: ProgressEvent) => void, onerror?: (event: ProgressEvent) => void, master?: string): void {
    const address = name.startsWith('http') ? name : get.url(master) + name
    if (!isSecureUrl(address)) return onerror?.(new ProgressEvent('error'))
    const request = new XMLHttpRequest()
    request.addEventListener('loadend', (event) => {
      const { status, responseURL } = request
      if (status >= 200 && status < 300 && isSecureUrl(responseURL)) onload(event)
      else onerror?.(event)
    })
    request.open('GET', address)
    request.send()
  },
  json(address: string, onload: (value: any) => void, onerror?: () => void): void {
    const request = new XMLHttpRequest()
    request.addEventListener('load', () => {
      let value: unknown
      try {
        value = JSON.parse(request.responseText)
      } catch {}
      if (value) onload(value)
      else onerror?.()
    })
    if (onerror) request.addEventListener('error', () => onerror())
    request.open('GET', address)
    request.send()
  },
}
define(lib.init, requests)

declare global {
  interface Init extends Of<typeof requests> {}
}
