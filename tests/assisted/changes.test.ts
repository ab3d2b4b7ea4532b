/*
 * Changes a customer's mobile number, name and postal address through the page and compares the
 * filed request, papers included, with the text expected. On the way it tries values and files
 * that are refused, an OTP check without a verdict and a merged file that is too large. Another
 * test searches the browser's memory for a paper after its request was left. The blocks at the end
 * give neverTwice and answerLost a reach that returns the filing button unpressed; its steps
 * differ in order, as some screens want the terms or the OTP before the papers.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, pressBack, read, sandbox, sent } from '../app'
import { faultOf, isRefused, refusedFields } from '../fields'
import { answerLost, neverTwice } from '../orders'
import {
  agree,
  arrive,
  caseNumber,
  hasLeft,
  launch,
  openRequest,
  signByMpin,
  signByOtp,
  user,
} from '../requests/requests'
import { dot, pick, press, signedInByFace, typeOtp, wire } from '../steps'
import { attach, deposit, filed, listed, paper, photograph, prove, uploads } from './assisted'

test('a new mobile number is proved by an OTP to it, is filed once, and blocks a second request', async () => {
  const screen = 'UIUX_AssistedUpdateMobileNUm'
  const page = await openRequest(screen)
  const { number: UCIC, mobile, email } = await atBank(user)
  // Without its first two digits the present number looks as a customer would type it, and it is
  // refused. The form puts 91 in front itself: 9876500000 leaves as 919876500000.
  await page.fill('#new_mobileNo', mobile.slice(2))
  await press(page, 'Continue')
  await isRefused(page, /have already/)
  await page.fill('#new_mobileNo', '9876500000')
  await prove(page, 'Driving License')
  await agree(page)
  // last is the button that checks the OTP and files the request. It is kept because it is pressed
  // twice, with the OTP typed again in between.
  const last = await signByOtp(page)
  const GenOTP = {
    mobile,
    emailid: email,
    CustomerGroup: 'customer',
    ucic: UCIC,
    updateMobileNo: true,
    newMobileNo: '919876500000',
    opens: 'AssistedDocumentUpload',
  }
  assert.equal(wire((await sent('GenOTP'))[0]!.body), wire({ GenOTP, generateKey: 'Y', RegenerateKey: 'N' }))

  // An answer with no verdict in it has to count as a failure. The wording of the message is left
  // open, but no upload may have gone out.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { anything: {} } })
  await last.click()
  await read(page, /./)
  assert.deepEqual(await uploads(), [], 'a check without a verdict opens nothing')
  await typeOtp(page)
  await last.click()
  assert.equal(await caseNumber(page), (await atBank(user)).cases[0]!.id)
  // Category and file name are compared as spelled, Driving License in the one and Driving_Licence
  // in the other.
  assert.deepEqual(await uploads(), [
    wire({
      sbjct: 'Update Mobile Number',
      addInfo: `UCIC - ${UCIC}, ID Proof - Driving License, New MobileNumber - 919876500000`,
      UCIC,
      addDocRq: [
        paper(
          'Driving License',
          `Driving_Licence_${UCIC}_time_0.pdf`,
          'front.pdf',
          'Addition of document for Update Mobile Number',
        ),
      ],
    }),
  ])
  await page.locator('.iframecallbtn').waitFor()

  await allAnswered(page)
  await page.getByRole('button', { name: 'Back' }).click()
  await hasLeft(page, screen)
  await launch(page, screen)
  await read(page, /still in progress/)
  await hasLeft(page, screen)
})

/** Runs in the page: so full of detail that it is large in any size a paper is read at. */
function photoOfACamera(): string {
  // 2400 by 1800 makes 4,320,000 pixels of four bytes each, hence the step of 4 in the loop below.
  const canvas = Object.assign(document.createElement('canvas'), { width: 2400, height: 1800 })
  const draw = canvas.getContext('2d')!
  const dots = new ImageData(2400, 1800)
  // fill writes one random grey from 100 up to 250 into red, green and blue and returns the array,
  // so that the same statement can set the fourth byte, the opacity, to 255.
  for (let at = 0; at < dots.data.length; at += 4) dots.data.fill(100 + Math.random() * 150, at, at + 3)[at + 3] = 255
  draw.putImageData(dots, 0, 0)
  // The part after the comma is the bare base64 text, without the header of the data URL.
  return canvas.toDataURL('image/jpeg', 1).split(',')[1]!
}

test('a change of name keeps two lists of small papers apart; after hours it ends with Done', async () => {
  const page = await arrive()
  // Set before the launch. 18:00 already lies outside 9am - 6pm, so the request is filed as usual
  // but ends with Done in place of the call button.
  await changeAtBank({ bank: { callClock: '18:00' } })
  await launch(page, 'UIUX_Assisted_NameChangeRequest')
  await press(page, 'Continue')
  assert.deepEqual(await refusedFields(page), [
    'newName',
    'BCC_IDProof_opener',
    'uploadIDProof',
    'BCC_fileType_opener',
    'uploadCertificate',
    'agreesstoerms',
  ])
  await page.fill('#newName', 'Anil Rao 2')
  assert.match(await faultOf(page, 'newName'), /cannot be used here: 2/)
  await page.fill('#newName', 'अनिल राव')
  assert.match(await faultOf(page, 'newName'), /English letters/)
  await page.fill('#newName', 'Anil Rao')
  await prove(page)
  // front.pdf is in the list before the loop, and no row may add to it. a.png is refused for its
  // name, since attach labels it a PDF. 512 KB, or 524,288 bytes, is already too much. Two files
  // are within the limit for one choice, but with front.pdf they would make three.
  for (const [names, kilobytes, words] of [
    [['a.pdf', 'b.pdf', 'c.png'], 0, /no more than two/],
    [['a.png'], 0, /PDF, JPG/],
    [['a.pdf'], 512, /512 KB/],
    [['front.pdf'], 0, /attached already/],
    [['a.pdf', 'b.pdf'], 0, /two files at most/],
  ] as const) {
    await attach(page, names, { kilobytes })
    await page.locator('#uploadIDProof_error', { hasText: words }).waitFor()
  }
  const photo = await page.evaluate(photoOfACamera)
  // Goes round attach, which would give a .jpg the content of dot instead of these bytes.
  await page.setInputFiles('#uploadIDProof', {
    name: 'back.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.from(photo, 'base64'),
  })
  await page.locator('#AddedDocList__DocName_1:visible').waitFor()
  // The photograph is removed again, which leaves front.pdf as the only paper of the first list
  // for the comparisons below.
  await page.locator('[id^="fgp_docaddedList_row_1"] button').last().click()
  await pick(page, 'BCC_fileType_opener', 'Marriage Certificate')
  await attach(page, ['wrong.pdf'], { input: 'uploadCertificate' })
  await page.locator('#AddedDocListnew__DocName_0:visible').waitFor()
  // Choosing another kind of certificate asks first when a paper is attached. Cancel keeps the old
  // kind and wrong.pdf; agreeing empties the second list and leaves the first alone.
  await pick(page, 'BCC_fileType_opener', 'Gazette notification')
  await page.click('#popup_cancel')
  await page.locator('#BCC_fileType', { hasText: 'Marriage Certificate' }).waitFor()
  assert.deepEqual(await listed(page, 'AddedDocListnew'), ['wrong.pdf'])
  await pick(page, 'BCC_fileType_opener', 'Gazette notification')
  await read(page, /attached are removed/)
  assert.deepEqual([await listed(page), await listed(page, 'AddedDocListnew')], [['front.pdf'], []])
  // The capitals in .JPG are accepted, and they stay in the name that is uploaded.
  await attach(page, ['page.JPG'], { input: 'uploadCertificate' })
  await page.locator('#AddedDocListnew__DocName_0:visible').waitFor()
  await agree(page)
  await (await signByOtp(page)).click()
  await page.locator('.contenttime', { hasText: '9am - 6pm' }).waitFor()
  assert.deepEqual(
    [await page.isVisible('.iframecallbtn'), await page.isVisible('#done_button_navbar_ul')],
    [false, true],
  )
  const { number: UCIC } = await atBank(user)
  const comment = 'Addition of document for Name Change'
  assert.deepEqual(await uploads(), [
    wire({
      UCIC,
      sbjct: 'Name Change Request',
      addInfo: `UCIC - ${UCIC}, ID Proof -  Passport, Gazette notification/Marriage Certificate -  Gazette notification, New Name - Anil Rao`,
      addDocRq: [
        paper('Passport', `Passport_${UCIC}_time_0.pdf`, 'front.pdf', comment),
        paper(
          'Gazette notification',
          `OTHER DOCUMENTS_${UCIC}_time_0.JPG`,
          dot.toString().slice(0, 9),
          comment,
          'ADDITIONAL DOCUMENTS',
        ),
      ],
    }),
  ])
})

test('on the phone an address is signed off only once its pictures, as large as a camera takes them, have been merged', async () => {
  const page = await openRequest('UIUX_Assisted_ChangeCommunicationAddr', { layout: 'phone' })
  await signedInByFace(page)
  await page.fill('#usrEntAdLn1', '#7, Lake Road')
  await page.fill('#usrSelPincdcomm', '570001')
  // An option in a closed select does not count as visible, so the wait is for attached.
  await page.locator('#usrSelCity1 option[value="Mysuru"]').waitFor({ state: 'attached' })
  // A failed look-up has to take the places found for 570001 with it: a single option is left in
  // the list.
  await page.fill('#usrSelPincdcomm', '999999')
  await isRefused(page, /could not look up/)
  assert.equal(await page.locator('#usrSelCity1 option').count(), 1)
  await page.fill('#usrSelPincdcomm', '560066')
  await page.selectOption('#usrSelCity1', 'Whitefield')
  await agree(page)

  await pick(page, 'BCC_IDProof_opener', 'Aadhaar Card')
  await page.evaluate(() => halvernPhone.change({ camera: 'paper' }))
  await photograph(page, 0)
  await photograph(page, 1)
  // After a failed merge the pictures stay, even through a step back to the form and a second
  // agree, so they need not be taken anew.
  await sandbox('next', { interface: 'AssistedPDFConverter', errors: [{ errorCode: 'BUSY' }] })
  await press(page, 'Continue')
  await isRefused(page, /still here/)
  await pressBack(page)
  assert.equal(await page.inputValue('#usrEntAdLn1'), '#7, Lake Road')
  await agree(page)
  assert.equal((await listed(page)).length, 2, 'who looks at the form again keeps the pictures')
  // 2,730,668 characters of base64 are 682,667 groups of four and decode to 2,048,001 bytes. A
  // merged file of that size is refused before the OTP page opens, and both pictures remain.
  await sandbox('next', { interface: 'AssistedPDFConverter', body: { mergedbase64: 'A'.repeat(2_730_668) } })
  await press(page, 'Continue')
  await isRefused(page, /too large/)
  assert.deepEqual([(await listed(page)).length, await page.isVisible('#otpButtonPage_main_div')], [2, false])
  // No answer is queued for this attempt, and it goes through. The error element is then empty and
  // so not visible, hence the wait for attached.
  await press(page, 'Continue')
  await page.locator('#uploadIDProof_error', { hasText: /^$/ }).waitFor({ state: 'attached' })
  await (await signByMpin(page)).click()
  await page.locator('#BCC_ReferenceNumber:visible').waitFor()
  // The last request to the converter holds both pictures, and the upload below has one paper made
  // of them.
  assert.equal(wire((await sent('AssistedPDFConverter')).at(-1)!.body).match(/currentBase64/g)!.length, 2)
  const { number: UCIC } = await atBank(user)
  const sbjct = 'Change your Communication Address'
  assert.deepEqual(await uploads(), [
    wire({
      UCIC,
      sbjct,
      addInfo: 'ID Proof -  Aadhaar Card, New Address -  #7, Lake Road , Whitefield , Karnataka , 560066 , India',
      addDocRq: [paper('Aadhaar Card', `Aadhar_Card_${UCIC}_time_0.pdf`, '%PDF-1.4', sbjct)],
    }),
  ])
})

test('the papers of a request that is left at its OTP stay nowhere in memory', async () => {
  const page = await openRequest('UIUX_AssistedUpdateMobileNUm')
  const inspector = await page.context().newCDPSession(page)
  // Looks for the paper's content in its base64 form. The chunks are joined before the search
  // because the text may be split between two of them, and each call collects into an array of its
  // own.
  const isInMemory = async (): Promise<boolean> => {
    const chunks: string[] = []
    inspector.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk))
    await inspector.send('HeapProfiler.takeHeapSnapshot')
    return chunks.join('').includes(Buffer.from('front.pdf').toString('base64'))
  }
  await page.fill('#new_mobileNo', '9876500000')
  await prove(page)
  await agree(page)
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  // Finding the paper here shows that the search works; without it the false at the end would
  // prove nothing.
  assert.equal(await isInMemory(), true)
  await launch(page, 'UIUX_Assisted_ODagainstFD')
  await hasLeft(page, 'UIUX_AssistedUpdateMobileNUm')
  assert.equal(await isInMemory(), false)
})

neverTwice({
  order: 'the request for an overdraft',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest('UIUX_Assisted_ODagainstFD')
    await pick(page, 'BCC_AccountNo_opener', deposit)
    await prove(page)
    await page.check('#agreesstoerms')
    await press(page, 'Continue')
    return page.locator('#popup_ok')
  },
  ...filed,
})

/**
 * fill does just what differs from screen to screen; the loop below then adds the paper, the terms
 * and the OTP in the same way for each entry.
 */
const signed: [order: string, screen: ScreenId, fill: (page: Page) => Promise<unknown>][] = [
  ['a new mobile number', 'UIUX_AssistedUpdateMobileNUm', (page) => page.fill('#new_mobileNo', '9876500000')],
  [
    'a new name',
    'UIUX_Assisted_NameChangeRequest',
    async (page) => {
      await page.fill('#newName', 'Anil Rao')
      // The kind is picked before the file is attached, since a later change of kind would remove
      // the file.
      await pick(page, 'BCC_fileType_opener', 'Gazette notification')
      await attach(page, ['page.pdf'], { input: 'uploadCertificate' })
      await page.locator('#AddedDocListnew__DocName_0:visible').waitFor()
    },
  ],
  [
    'waking a dormant account',
    'UIUX_DormantAccountActivationRequest',
    async (page) => {
      await pick(page, 'AccountNo_opener', '10200100025504')
      await page.fill('#accClosureReason', 'Back home')
    },
  ],
]
for (const [wish, screen, fill] of signed) {
  answerLost({
    order: `the request for ${wish}`,
    found: { by: 'Status of my requests', as: 'Open' },
    reach: async () => {
      const page = await openRequest(screen)
      await fill(page)
      await prove(page)
      await agree(page)
      return signByOtp(page)
    },
    ...filed,
  })
}

answerLost({
  order: 'the request for a new address',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest('UIUX_Assisted_ChangeCommunicationAddr')
    await page.fill('#usrEntAdLn1', '7, Lake Road')
    await page.fill('#usrSelPincdcomm', '560066')
    await page.selectOption('#usrSelCity1', 'Whitefield')
    // The address form takes its terms before it shows the papers, so agree precedes prove, the
    // reverse of the loop above.
    await agree(page)
    await prove(page, 'Aadhaar Card')
    await press(page, 'Continue')
    return signByOtp(page)
  },
  ...filed,
})

answerLost({
  order: 'the request for a new e-mail address',
  found: { by: 'Status of my requests', as: 'Open' },
  reach: async () => {
    const page = await openRequest('UIUX_AssistedUpdateEmailID')
    await page.fill('#nemail', 'anil@example.co.in')
    await page.check('#agreesstoerms')
    await press(page, 'Continue')
    await page.click('#popup_ok')
    // The OTP is confirmed inside reach, because on this screen the papers follow it. The button
    // that files the request is therefore the one returned below and not the one from signByOtp.
    await (await signByOtp(page)).click()
    await prove(page)
    return page.getByRole('button', { name: 'Send the request' })
  },
  ...filed,
})
