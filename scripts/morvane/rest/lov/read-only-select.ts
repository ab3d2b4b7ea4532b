export const populateROSelect: MorvaneUtil['populateROSelect'] = (list, options) => {
  const classes = list.querySelector('dd')?.className ?? ''
  options.forEach(({ val, desc }, at) => {
    const item = document.createElement('dd')
    item.id = `${list.id}_${at}`
    item.className = classes
    item.setAttribute('value', val)
    item.textContent = desc
    list.append(item)
  })
}
