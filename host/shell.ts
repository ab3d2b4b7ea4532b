/** The phone's frame on a wide window; on a small one the app takes the whole of it. */
const frame = document.getElementById('screen') as HTMLIFrameElement
frame.src = `/phone/app.html${location.search}`
