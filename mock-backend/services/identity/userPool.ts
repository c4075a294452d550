import { randomBytes, randomUUID } from 'node:crypto'

import { z } from 'zod'

import type { Backend } from '../../frame'
import {
  type Account,
  type Address,
  accountsOf,
  addressKind,
  findAccount,
  isTaken,
  isVerified,
  sameAddress,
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
const codeSignIns: Record<string, { kind: Address; answer: string }> = {
  SMS_OTP: { kind: 'phone_number', answer: 'SMS_OTP_CODE' },
  EMAIL_OTP: { kind: 'email', answer: 'EMAIL_OTP_CODE' },
}

/** Operations by the names that the identity client uses. */
export const createUserPool = ({ db }: Pick<Backend, 'db'>, tokens: Tokens, codes: Codes) => {
  // SRP takes two requests, so a started proof is kept in memory for a minute.
  const proofs = new Map<string, { account: Account; password: PasswordVerifier; proof: Proof }>()

  const known = (username: string) => findAccount(db, username) ?? fail('UserNotFoundException', 'User does not exist.')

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

  const sendSignUpCode = ({ userId, attributes }: Account) => {
    const kind = addresses.find(one => attributes[one]) ?? 'email'
    return codes.send(userId, 'sign-up', kind, attributes[kind] ?? '')
  }

  const startPasswordSignIn = (username: string, clientValue: string) => {
    const account = findAccount(db, username)
    const kind = addressKind(username)
    // An address signs in only after its verification, the user name always.
    if (account && kind && !isVerified(account, kind)) return wrongCredentials()
    const password = account?.password
    const proof = password && startProof(account.username, password, clientValue)
    if (!proof) return wrongCredentials()
    const secretBlock = randomBytes(32).toString('base64')
    proofs.set(secretBlock, { account, password, proof })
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

  const finishPasswordSignIn = (responses: Record<string, string>) => {
    const secretBlock = responses.PASSWORD_CLAIM_SECRET_BLOCK ?? ''
    const started = proofs.get(secretBlock)
    const proved = started?.proof.accepts(
      secretBlock,
      responses.TIMESTAMP ?? '',
      responses.PASSWORD_CLAIM_SIGNATURE ?? '',
    )
    // The client retries after a lost response, so only a failed proof is dropped.
    if (!proved) proofs.delete(secretBlock)
    // The password may have changed between the two requests.
    if (!started || !proved || started.account.password !== started.password) return wrongCredentials()
    if (!started.account.confirmed) fail('UserNotConfirmedException', 'User is not confirmed.')
    return complete(started.account)
  }

  const startCodeSignIn = (username: string, challenge: string) => {
    const way = codeSignIns[challenge]
    const account = findAccount(db, username)
    if (account && !account.confirmed) fail('UserNotConfirmedException', 'User is not confirmed.')
    const to = way && account?.attributes[way.kind]
    // An unverified address may belong to another person, so codes sent to it open no account.
    if (!way || !account || !to || !isVerified(account, way.kind)) {
      return { ChallengeName: 'SELECT_CHALLENGE', AvailableChallenges: ['PASSWORD_SRP'], Session: randomUUID() }
    }
    const delivery = codes.send(account.userId, 'sign-in', way.kind, to)
    return {
      ChallengeName: challenge,
      Session: tokens.issue('challenge', account.userId, 300),
      ChallengeParameters: {
        USERNAME: account.username,
        CODE_DELIVERY_DELIVERY_MEDIUM: delivery.DeliveryMedium,
        CODE_DELIVERY_DESTINATION: delivery.Destination,
      },
    }
  }

  // The client retries after a lost response, when the code is already consumed.
  const letIn = new Map<string, string>()

  const finishCodeSignIn = (challenge: string, session: string, responses: Record<string, string>) => {
    const claims = tokens.read('challenge', session)
    const account = claims && accountsOf(db)[claims.sub]
    if (!account) return fail('NotAuthorizedException', 'Invalid session for the user, session is expired.')
    const code = responses[codeSignIns[challenge]?.answer ?? ''] ?? ''
    if (letIn.get(session) !== code) {
      codes.redeem(account.userId, 'sign-in', code)
      letIn.set(session, code)
      setTimeout(() => letIn.delete(session), 10_000).unref()
    }
    return { ...complete(account), Session: undefined }
  }

  return {
    InitiateAuth: operation(z.object({ AuthFlow: text, AuthParameters: texts }), input => {
      const { USERNAME = '', SRP_A = '', PREFERRED_CHALLENGE = '', REFRESH_TOKEN = '' } = input.AuthParameters
      switch (input.AuthFlow) {
        case 'USER_SRP_AUTH':
          return startPasswordSignIn(USERNAME, SRP_A)
        case 'USER_AUTH':
          return PREFERRED_CHALLENGE === 'PASSWORD_SRP'
            ? startPasswordSignIn(USERNAME, SRP_A)
            : startCodeSignIn(USERNAME, PREFERRED_CHALLENGE)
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
      }),
      ({ ChallengeName, ChallengeResponses, Session }) => {
        if (ChallengeName === 'PASSWORD_VERIFIER') return finishPasswordSignIn(ChallengeResponses)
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
      }),
      ({ Username, Password, UserAttributes }) => {
        const attributes = readAttributes(UserAttributes)
        checkFirstPassword(Password, attributes)
        if (addressKind(Username)) {
          fail('InvalidParameterException', 'Username cannot be an email address or a phone number.')
        }
        if (findAccount(db, Username) || addresses.some(kind => isTaken(db, kind, attributes[kind]))) {
          fail('UsernameExistsException', 'An account with this email / phone already exists.')
        }
        if (!addresses.some(one => attributes[one])) {
          fail('InvalidParameterException', 'An email address or a phone number is needed.')
        }

        const account: Account = {
          userId: randomUUID(),
          username: Username,
          confirmed: false,
          password: makeVerifier(Username, Password),
          attributes: { ...attributes, email_verified: 'false', phone_number_verified: 'false' },
          pending: {},
        }
        accountsOf(db)[account.userId] = account
        return { UserConfirmed: false, UserSub: account.userId, CodeDeliveryDetails: sendSignUpCode(account) }
      },
    ),

    ConfirmSignUp: operation(z.object({ Username: text, ConfirmationCode: text }), ({ Username, ConfirmationCode }) => {
      const account = known(Username)
      if (account.confirmed) fail('NotAuthorizedException', 'User cannot be confirmed. Current status is CONFIRMED')
      refuseTaken(account.attributes, account)
      const { kind } = codes.redeem(account.userId, 'sign-up', ConfirmationCode)
      account.confirmed = true
      account.attributes[`${kind}_verified`] = 'true'
    }),

    ResendConfirmationCode: operation(z.object({ Username: text }), ({ Username }) => {
      const account = known(Username)
      if (account.confirmed) fail('InvalidParameterException', 'User is already confirmed.')
      return { CodeDeliveryDetails: sendSignUpCode(account) }
    }),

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
        // Sessions opened with the old password end.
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
        if (AttributeName === 'email' && !account.password) {
          fail('InvalidParameterException', 'The address belongs to another provider.')
        }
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
        // The address moves here from the account that had verified it before.
        for (const { attributes } of Object.values(accountsOf(db))) {
          if (sameAddress(AttributeName, attributes[AttributeName], proved.to)) {
            attributes[`${AttributeName}_verified`] = 'false'
          }
        }
        account.attributes[AttributeName] = proved.to
        account.attributes[`${AttributeName}_verified`] = 'true'
        delete account.pending[AttributeName]
      },
    ),
  }
}
