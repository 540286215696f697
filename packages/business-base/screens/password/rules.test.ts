/*
 * Checks the password and phone rules against small tables of inputs, down to the exact texts.
 * Where an input breaks several rules, the expected text also fixes which one is reported first.
 */
import {settings} from '@tamo/core/settings'
import {expect, test} from 'vitest'
import {changeFault, isStrong, maskedPhone, phoneFault, resetFault} from './rules'

test('a strong password has 8 to 20 letters and digits, of all three kinds', () => {
  const longest = 'Aa1'.padEnd(20, 'x')
  // In order: 7 characters, 21 characters, no capital, no small letter, no digit, a dash, and a
  // character outside the Latin letters.
  const weak = ['Abcdef1', `${longest}x`, 'abcdefg1', 'ABCDEFG1', 'Abcdefgh', 'Abcdef-1', 'Abcdefg1密']
  expect(['Abcdefg1', longest, ...weak].filter(isStrong)).toEqual(['Abcdefg1', longest])
})

test.each([
  ['Tamo@2026', '新密码只能使用英文字母和数字'],
  ['Tamotamo', '新密码需设置为8～20位字符,包含大小写英文和数字'],
])('%s is refused by a text that it does not meet', (password, text) => {
  expect(resetFault(password, password)?.text).toBe(text)
})

// Eleven digits keep the first three and last four, six keep two at either end, and four stay
// whole.
test('a phone is masked by its length', () => {
  expect(['13911110001', '123456', '1234', ''].map(maskedPhone)).toEqual(['139****0001', '12****56', '1234', ''])
})

test('no code goes to a missing, internal or malformed number', () => {
  expect(['', settings.reviewTel, '12911110001', '13911110001'].map(phone => phoneFault(phone))).toEqual([
    '请输入手机号码',
    '此号码为内部号，无需发送验证码',
    '请输入正确的手机号',
    undefined,
  ])
})

// Each row overwrites part of a valid form. The last one passes with unequal passwords and a short
// phone, since without the identity service neither is checked here.
test.each([
  [{pwd: '', newPassword: '', phone: '', code: ''}, false, '请检查新密码格式'],
  [{newPassword: '', phone: ''}, true, '请输入确认新密码'],
  [{newPassword: 'Abcdefg2'}, true, '两次密码不一致'],
  [{newPassword: 'Abcdefg2', phone: '12'}, false, undefined],
])('a forced change with %j (identity service: %s) is stopped by: %s', (typed, idaas, fault) => {
  const whole = {pwd: 'Abcdefg1', newPassword: 'Abcdefg1', phone: '13911110009', code: '110009'}
  expect(changeFault({...whole, ...typed}, idaas)).toBe(fault)
})
