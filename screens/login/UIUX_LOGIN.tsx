import { page } from '#page'
import { BrandBar, Button, Card, PageBody, TextField } from '../fragments'

const text = {
  title: { en: 'Sign in', hi: 'साइन इन करें', ka: 'ಸೈನ್ ಇನ್ ಮಾಡಿ', ta: 'உள்நுழைக' },
  user: { en: 'User ID', hi: 'यूज़र आईडी', ka: 'ಬಳಕೆದಾರ ಐಡಿ', ta: 'பயனர் ஐடி' },
  password: { en: 'Password', hi: 'पासवर्ड', ka: 'ಪಾಸ್‌ವರ್ಡ್', ta: 'கடவுச்சொல்' },
}

export default page({
  screen: 'UIUX_LOGIN',
  title: text.title,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <BrandBar />
      <PageBody narrow>
        <div class="welcome">
          <h1>{text.title}</h1>
          <Card id="loginrow_main_div">
            <TextField id="username" label={text.user} autocomplete="username" autocapitalize="none" spellcheck="false" />
            <TextField id="password" type="password" label={text.password} autocomplete="current-password" />
            <Button id="login" label={text.title} />
          </Card>
        </div>
      </PageBody>
    </>
  ),
})
