/*
 * Writes values into many kinds of element through setElemValue and reads them back with
 * getElemValue. The elements are built from a string inside the opened app, the results come back
 * as one object, and that object is compared with the expected readings.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { expectError, openApp } from '../../app'

const markup = `
  <input id="text" type="text"><input id="number" type="number"><textarea id="area"></textarea><span id="span"></span><input id="plain" type="hidden" value="x">
  <input id="shown" type="hidden" class="morvane_date"><span></span>
  <input id="box" type="CHECKBOX" checkedval="y" uncheckedval="n" indeterminateval="i">
  <li id="group" mrvtype="radiogroup"><input type="radio" name="g" id="group_option_own" value="own"><span id="group_option_own"></span><input type="radio" name="g" id="group_option_other" value="other"></li>
  <li id="switch" mrvtype="toggleswitch"><input type="radio" name="s" id="switch0" value="on"><input type="radio" name="s" id="switch1" value="off"></li>
  <select id="select"><option value="a">A</option><option value="b">B</option></select>
  <dl id="list"><dd value="1">One</dd><dd value="2" class="dispnone">Two</dd></dl><img id="image" alt="">`

test('every kind of element takes a value by its id and gives it back', async () => {
  const page = await openApp()
  // The last image path names a picture that does not load, so its error is announced before the
  // page can raise it.
  expectError(page, /x\.png/)
  const results = await page.evaluate((markup) => {
    const place = document.createElement('div')
    place.innerHTML = markup
    document.body.append(place)
    const { getElemValue, setElemValue } = morvane.data
    // Each value is read back straight after it is written, and join turns null into nothing. So
    // 'a<b' followed by null gives 'a<b,'.
    const written = (id: string, ...values: unknown[]): string =>
      values.map((value) => (setElemValue(id, value), getElemValue(id))).join()
    return {
      text: written('text', 'a<b', null),
      number: written('number', '1,000.50'),
      area: written('area', 'two\nlines'),
      span: written('span', '<b>'),
      plain: getElemValue('plain'),
      shown: written('shown', '25-Dec-2020'),
      box: written('box', 'y', 'i', 'n', 'y', 'other'),
      group: written('group', 'other', 'own'),
      switch: written('switch', 'on', 'off', 'on'),
      select: written('select', 'b', 'none'),
      list: written('list', '2'),
      image: [
        written('image', 'R0lGOD'),
        written('image', 'data:image/jpeg;base64,abcd'),
        written('image', `styles/${morvane.user.theme}/img/x.png`),
      ],
      absent: written('absent', 'x'),
    }
  }, markup)
  // Some values do not come back as written: the box answers 'n' to the unknown 'other', the
  // select keeps 'b' when no option matches 'none', and the data URL loses its prefix.
  assert.deepEqual(results, {
    text: 'a<b,',
    number: '1,000.50',
    area: 'two\nlines',
    span: '<b>',
    plain: '',
    shown: '25-Dec-2020',
    box: 'y,y,n,y,n',
    group: 'other,own',
    switch: 'on,off,on',
    select: 'b,b',
    list: '2',
    image: ['R0lGOD', 'abcd', `../styles/${await page.evaluate(() => morvane.user.theme)}/img/x.png`],
    absent: '',
  })
})
