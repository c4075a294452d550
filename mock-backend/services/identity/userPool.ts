import { randomBytes, randomUUID } from 'node:crypto'

import { z } from 'zod'

import { DAY } from '@/services/utils/durations'

import type { Backend } from '../../frame'
import {
  type Account,
  type Address,
  accountsNamed,
  accountsOf,
  addressKind,
  findAccount,
  isFrom,
  isTaken,
  isVerified,
} from './accounts'
import { readAttributes } from './attributes'
import type { Codes } from './codes'
import { fail, wrongCredentials } from './failure'
import { operation } from './operation'
import { checkFirstPassword, checkPassword } from './passwordRule'
import { isPassword, makeVerifier, type PasswordVerifier, type Proof, startProof } from './srp'
import type { Tokens } from './tokens'

const addresses: Address[] = ['phone_number', 'email']

const text = z.string().min(1).max(4096)
const texts = z.record(z.string(), z.string())
const attributeList = z.array(z.object({ Name: z.string(), Value: z.string().max(2048) }))
const address = z.enum(['email', 'phone_number'])
/** What the app adds to a call, so that people who name the same address are told apart. */
const clientNote = z
  .object({
    device: z.string().max(200).optional(),
    /** How many accounts of this name have refused the password already. */
    refusals: z.coerce.number().int().min(0).default(0),
  })
  .default({ refusals: 0 })
type ClientNote = z.output<typeof clientNote>

/** A sign-up nobody has finished by then makes room. */
const LONGEST_WAIT = DAY

const codeSignIns: Record<string, { kind: Address; answer: string }> = {
  SMS_OTP: { kind: 'phone_number', answer: 'SMS_OTP_CODE' },
  EMAIL_OTP: { kind: 'email', answer: 'EMAIL_OTP_CODE' },
}

/** The operations on accounts, by the names that the app's identity client calls. */
export const createUserPool = ({ db, now }: Pick<Backend, 'db' | 'now'>, tokens: Tokens, codes: Codes) => {
  // A sign-in by password takes two calls within a second; one that a restart cuts off is simply begun again.
  const proofs = new Map<string, { account: Account; password: PasswordVerifier; proof: Proof; others: boolean }>()

  const known = (username: string) => {
    const account = findAccount(db, username)
    if (account) return account
    if (!accountsNamed(db, username).length) fail('UserNotFoundException', 'There is no account with this name.')
    return fail('InvalidParameterException', 'Nobody has confirmed this address yet. Please log in another way.')
  }

  const signedIn = (accessToken: string) =>
    tokens.accountOf('access', accessToken) ?? fail('NotAuthorizedException', 'Access Token has been revoked')

  const complete = (account: Account) => ({ ChallengeParameters: {}, AuthenticationResult: tokens.signIn(account) })

  const refuseTaken = (attributes: Partial<Record<Address, string>>, account?: Account) => {
    if (isTaken(db, 'email', attributes.email, account)) {
      fail('AliasExistsException', 'An account with this email already exists.')
    }
    if (isTaken(db, 'phone_number', attributes.phone_number, account)) {
      fail('AliasExistsException', 'An account with this phone number already exists.')
    }
  }

  const waitingFor = (username: string) =>
    Object.values(accountsOf(db)).filter(account => !account.confirmed && account.username === username)

  const firstAddress = ({ attributes }: Account) => addresses.find(kind => attributes[kind]) ?? 'email'

  /** All sign-ups with one address share its code, or each would bring new tries to whoever guesses. */
  const codeOwner = (account: Account) => (account.attributes[firstAddress(account)] ?? '').toLowerCase()

  const sendSignUpCode = (account: Account) => {
    const kind = firstAddress(account)
    account.codeSentAt = now().getTime()
    return codes.send(codeOwner(account), 'sign-up', kind, account.attributes[kind] ?? '', account.device)
  }

  /** An address alone opens no sign-up: it may be a stranger's, who knows its password. */
  const ownSignUp = (name: string, { device }: ClientNote) =>
    accountsNamed(db, name, device).find(account => isFrom(account, device)) ??
    fail('UserNotFoundException', 'There is no sign-up with this name on this device.')

  /** Codes that are typed on a device finish one sign-up only. */
  const assign = (account: Account, device?: string) => {
    for (const other of Object.values(accountsOf(db))) if (isFrom(other, device)) delete other.device
    account.device = device
  }

  const startPasswordSignIn = (username: string, clientValue: string, { device, refusals }: ClientNote) => {
    const [account, ...others] = accountsNamed(db, username, device).slice(refusals)
    const password = account?.password
    const proof = password && startProof(account.username, password, clientValue)
    if (!proof) return wrongCredentials()
    const secretBlock = randomBytes(32).toString('base64')
    proofs.set(secretBlock, { account, password, proof, others: others.length > 0 })
    setTimeout(() => proofs.delete(secretBlock), 60_000).unref()
    return {
      ChallengeName: 'PASSWORD_VERIFIER',
      ChallengeParameters: {
        USERNAME: account.username,
        USER_ID_FOR_SRP: account.username,
        SRP_B: proof.B,
        SALT: password.salt,
        SECRET_BLOCK: secretBlock,
      },
    }
  }

  const finishPasswordSignIn = (answers: Record<string, string>, { device }: ClientNote) => {
    const secretBlock = answers.PASSWORD_CLAIM_SECRET_BLOCK ?? ''
    const started = proofs.get(secretBlock)
    const proved = started?.proof.accepts(secretBlock, answers.TIMESTAMP ?? '', answers.PASSWORD_CLAIM_SIGNATURE ?? '')
    // The client repeats a call whose answer was lost, so only a wrong one uses the proof up.
    if (!proved) proofs.delete(secretBlock)
    if (started?.others && !proved)
      fail('OtherAccountException', 'Another account with this name may take the password.')
    // The password may have been changed between the two calls.
    if (!started || !proved || started.account.password !== started.password) return wrongCredentials()
    if (!started.account.confirmed) {
      assign(started.account, device)
      fail('UserNotConfirmedException', 'User is not confirmed.')
    }
    return complete(started.account)
  }

  const startCodeSignIn = (username: string, challenge: string, { device }: ClientNote) => {
    const way = codeSignIns[challenge]
    const [account] = accountsNamed(db, username, device)
    if (account && !account.confirmed && isFrom(account, device))
      fail('UserNotConfirmedException', 'User is not confirmed.')
    const to = way && account?.attributes[way.kind]
    // An address that nobody has proved may belong to somebody else, so it opens no account.
    if (!way || !account || !to || !isVerified(account, way.kind)) {
      return { ChallengeName: 'SELECT_CHALLENGE', AvailableChallenges: ['PASSWORD_SRP'], Session: randomUUID() }
    }
    const delivery = codes.send(account.userId, 'sign-in', way.kind, to, device)
    return {
      ChallengeName: challenge,
      Session: tokens.issue('challenge', account.userId, 300, { device }),
      ChallengeParameters: {
        USERNAME: account.username,
        CODE_DELIVERY_DELIVERY_MEDIUM: delivery.DeliveryMedium,
        CODE_DELIVERY_DESTINATION: delivery.Destination,
      },
    }
  }

  // The client repeats a call whose answer was lost. That is still the same sign-in, though its code is used up.
  const letIn = new Map<string, string>()

  const finishCodeSignIn = (challenge: string, session: string, answers: Record<string, string>) => {
    const claims = tokens.read('challenge', session)
    const account = claims && accountsOf(db)[claims.sub]
    if (!account) return fail('NotAuthorizedException', 'Invalid session for the user, session is expired.')
    const code = answers[codeSignIns[challenge]?.answer ?? ''] ?? ''
    if (letIn.get(session) !== code) {
      codes.redeem(account.userId, 'sign-in', code, claims.device)
      letIn.set(session, code)
      setTimeout(() => letIn.delete(session), 10_000).unref()
    }
    return { ...complete(account), Session: undefined }
  }

  return {
    InitiateAuth: operation(z.object({ AuthFlow: text, AuthParameters: texts, ClientMetadata: clientNote }), input => {
      const { USERNAME = '', SRP_A = '', PREFERRED_CHALLENGE = '', REFRESH_TOKEN = '' } = input.AuthParameters
      switch (input.AuthFlow) {
        case 'USER_SRP_AUTH':
          return startPasswordSignIn(USERNAME, SRP_A, input.ClientMetadata)
        case 'USER_AUTH':
          return PREFERRED_CHALLENGE === 'PASSWORD_SRP'
            ? startPasswordSignIn(USERNAME, SRP_A, input.ClientMetadata)
            : startCodeSignIn(USERNAME, PREFERRED_CHALLENGE, input.ClientMetadata)
        case 'REFRESH_TOKEN_AUTH':
          return { AuthenticationResult: tokens.refresh(REFRESH_TOKEN) }
        default:
          return fail('InvalidParameterException', 'This way to sign in is not offered.')
      }
    }),

    RespondToAuthChallenge: operation(
      z.object({
        ChallengeName: text,
        ChallengeResponses: texts,
        Session: z.string().nullish(),
        ClientMetadata: clientNote,
      }),
      ({ ChallengeName, ChallengeResponses, Session, ClientMetadata }) => {
        if (ChallengeName === 'PASSWORD_VERIFIER') return finishPasswordSignIn(ChallengeResponses, ClientMetadata)
        return finishCodeSignIn(ChallengeName, Session ?? '', ChallengeResponses)
      },
    ),

    GetTokensFromRefreshToken: operation(z.object({ RefreshToken: text }), ({ RefreshToken }) => ({
      AuthenticationResult: tokens.refresh(RefreshToken),
    })),

    RevokeToken: operation(z.object({ Token: text }), ({ Token }) => tokens.revoke(Token)),

    GlobalSignOut: operation(z.object({ AccessToken: text }), ({ AccessToken }) =>
      tokens.revokeAll(signedIn(AccessToken).userId),
    ),

    SignUp: operation(
      z.object({
        Username: text,
        Password: z.string().max(256),
        UserAttributes: attributeList,
        ClientMetadata: clientNote,
      }),
      ({ Username, Password, UserAttributes, ClientMetadata }) => {
        const attributes = readAttributes(UserAttributes)
        checkFirstPassword(Password, attributes)
        if (addressKind(Username)) {
          fail('InvalidParameterException', 'Username cannot be an email address or a phone number.')
        }
        if (addresses.some(kind => isTaken(db, kind, attributes[kind]))) {
          fail('UsernameExistsException', 'An account with this email / phone already exists.')
        }
        if (!addresses.some(one => attributes[one])) {
          fail('InvalidParameterException', 'An email address or a phone number is needed.')
        }

        const all = accountsOf(db)
        for (const { userId, codeSentAt = 0 } of waitingFor(Username)) {
          if (codeSentAt < now().getTime() - LONGEST_WAIT) delete all[userId]
        }
        // Whoever signs up again on the same device corrects what they typed. Anybody else gets a sign-up of their own:
        // until a code is entered, nobody can tell which of them holds the address.
        const earlier = waitingFor(Username).find(account => isFrom(account, ClientMetadata.device))
        const account: Account = {
          userId: earlier?.userId ?? randomUUID(),
          username: Username,
          confirmed: false,
          password: makeVerifier(Username, Password),
          attributes: { ...attributes, email_verified: 'false', phone_number_verified: 'false' },
          pending: {},
        }
        all[account.userId] = account
        assign(account, ClientMetadata.device)
        return { UserConfirmed: false, UserSub: account.userId, CodeDeliveryDetails: sendSignUpCode(account) }
      },
    ),

    ConfirmSignUp: operation(
      z.object({ Username: text, ConfirmationCode: text, ClientMetadata: clientNote }),
      ({ Username, ConfirmationCode, ClientMetadata }) => {
        const account = ownSignUp(Username, ClientMetadata)
        if (account.confirmed) fail('NotAuthorizedException', 'User cannot be confirmed. Current status is CONFIRMED')
        refuseTaken(account.attributes, account)
        const proved = codes.redeem(codeOwner(account), 'sign-up', ConfirmationCode, account.device)
        account.confirmed = true
        account.attributes[`${proved.kind}_verified`] = 'true'
        // Nobody else can finish a sign-up with this address now.
        const all = accountsOf(db)
        for (const other of Object.values(all)) {
          if (!other.confirmed && codeOwner(other) === codeOwner(account)) delete all[other.userId]
        }
      },
    ),

    ResendConfirmationCode: operation(
      z.object({ Username: text, ClientMetadata: clientNote }),
      ({ Username, ClientMetadata }) => {
        const account = ownSignUp(Username, ClientMetadata)
        if (account.confirmed) fail('InvalidParameterException', 'User is already confirmed.')
        return { CodeDeliveryDetails: sendSignUpCode(account) }
      },
    ),

    ForgotPassword: operation(z.object({ Username: text }), ({ Username }) => {
      const account = known(Username)
      const preferred = addressKind(Username) ?? 'email'
      const kind = [preferred, ...addresses].find(one => isVerified(account, one))
      if (!account.confirmed || !kind) {
        return fail(
          'InvalidParameterException',
          'Cannot reset password for the user as there is no registered/verified email or phone number.',
        )
      }
      return { CodeDeliveryDetails: codes.send(account.userId, 'reset-password', kind, account.attributes[kind] ?? '') }
    }),

    ConfirmForgotPassword: operation(
      z.object({ Username: text, ConfirmationCode: text, Password: z.string().max(256) }),
      ({ Username, ConfirmationCode, Password }) => {
        const account = known(Username)
        checkPassword(Password)
        codes.redeem(account.userId, 'reset-password', ConfirmationCode)
        account.password = makeVerifier(account.username, Password)
        // Whoever knew the old password may still be signed in somewhere.
        tokens.revokeAll(account.userId)
      },
    ),

    ChangePassword: operation(
      z.object({ AccessToken: text, PreviousPassword: z.string().max(256), ProposedPassword: z.string().max(256) }),
      ({ AccessToken, PreviousPassword, ProposedPassword }) => {
        const account = signedIn(AccessToken)
        if (!account.password || !isPassword(account.username, PreviousPassword, account.password)) wrongCredentials()
        checkPassword(ProposedPassword)
        account.password = makeVerifier(account.username, ProposedPassword)
        tokens.revokeAll(account.userId, tokens.sessionOf('access', AccessToken))
      },
    ),

    GetUser: operation(z.object({ AccessToken: text }), ({ AccessToken }) => {
      const account = signedIn(AccessToken)
      return {
        Username: account.username,
        UserAttributes: Object.entries({ sub: account.userId, ...account.attributes }).map(([Name, Value]) => ({
          Name,
          Value,
        })),
      }
    }),

    UpdateUserAttributes: operation(
      z.object({ AccessToken: text, UserAttributes: attributeList }),
      ({ AccessToken, UserAttributes }) => {
        const account = signedIn(AccessToken)
        const { email, phone_number, ...others } = readAttributes(UserAttributes)
        refuseTaken({ email, phone_number }, account)
        Object.assign(account.attributes, others)

        const deliveries = []
        for (const [kind, value] of [
          ['email', email],
          ['phone_number', phone_number],
        ] as const) {
          if (!value) continue
          if (isVerified(account, kind) && account.attributes[kind] === value) {
            delete account.pending[kind]
            continue
          }
          account.pending[kind] = value
          deliveries.push(codes.send(account.userId, `verify-${kind}`, kind, value))
        }
        return { CodeDeliveryDetailsList: deliveries }
      },
    ),

    GetUserAttributeVerificationCode: operation(
      z.object({ AccessToken: text, AttributeName: address }),
      ({ AccessToken, AttributeName }) => {
        const account = signedIn(AccessToken)
        const to = account.pending[AttributeName] ?? account.attributes[AttributeName]
        if (!to) return fail('InvalidParameterException', 'There is nothing to verify yet.')
        return { CodeDeliveryDetails: codes.send(account.userId, `verify-${AttributeName}`, AttributeName, to) }
      },
    ),

    VerifyUserAttribute: operation(
      z.object({ AccessToken: text, AttributeName: address, Code: text }),
      ({ AccessToken, AttributeName, Code }) => {
        const account = signedIn(AccessToken)
        const proved = codes.redeem(account.userId, `verify-${AttributeName}`, Code)
        refuseTaken({ [AttributeName]: proved.to }, account)
        account.attributes[AttributeName] = proved.to
        account.attributes[`${AttributeName}_verified`] = 'true'
        delete account.pending[AttributeName]
      },
    ),
  }
}
