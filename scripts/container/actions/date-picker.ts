export function useNativeDatePicker(): void {
  if (!navigator.userAgent.toLowerCase().includes('android')) return
  for (const input of document.querySelectorAll('input[type=date]')) input.addEventListener('click', openPicker)
}

function openPicker({ currentTarget }: Event): void {
  const input = currentTarget as HTMLInputElement
  if (input.readOnly) return
  // As plain text it keeps the web view's own picker shut.
  input.type = ''
  Android.startDatePicker(input.id)
}
