import { type Reader, reader } from '@/services/records/reader'
import {
  type AppUpdate,
  type DeviceRegistration,
  type Profile,
  type ProfileCreateRequest,
  type ProfileRelationship,
  type ProfileUpdateRequest,
  readMyProfile,
  readProfile,
  readPublicProfile,
  readRelationship,
} from '@/services/records/social'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'
import { isNotFound } from '@/services/utils/failure'

import { RestApiUtils } from './RestApiUtils'
import { path } from './serviceBaseQuery'

/** Response with the stored profile. */
export type StoredProfileReply = { data: Profile }

const readStored = reader<StoredProfileReply>({ data: readProfile })

const readCreated = reader<Partial<StoredProfileReply>>({ 'data?': readProfile })

const readExists = reader<{ Exists?: boolean }>({})

const idOf = (userId: string) => {
  if (!userId) throw new Error('Not found.')
  return userId
}

/** Profiles, privacy levels and devices. */
export class ProfileService {
  static readonly apiName = 'WenlowSocialApi'
  static readonly folderName = 'profile'

  private static get<Reply>(address: string, read?: Reader<Reply>) {
    return RestApiUtils.getJson<Reply>({ apiName: ProfileService.apiName, path: address, read })
  }

  private static post<Reply>(address: string, data: object, read?: Reader<Reply>) {
    return RestApiUtils.postJson<Reply>({ apiName: ProfileService.apiName, path: address, data, read })
  }

  /** Uploads the picture first, whether it is a local file or the URL of another provider. */
  static async createProfile(profile: ProfileCreateRequest) {
    const avatarUrl = await ProfileService.storeAvatar(profile.avatarUrl)
    return ProfileService.post('/profile', { ...profile, avatarUrl }, readCreated)
  }

  private static async storeAvatar(address = '') {
    if (!address || address.startsWith('public/')) return address
    // Other users can't load a local file.
    const instead = /^https?:/.test(address) ? address : ''
    try {
      return (await ProfileService.uploadPhoto(address)) ?? instead
    } catch (error) {
      console.warn('The profile picture could not be stored:', error)
      return instead
    }
  }

  static updateProfile(data: ProfileUpdateRequest) {
    return RestApiUtils.putJson({ apiName: ProfileService.apiName, path: '/profile', data, read: readStored })
  }

  static async getMyProfile() {
    const profile = await ProfileService.get('/profile/my', readMyProfile)
    idOf(profile.userId)
    return profile
  }

  static async getPublicProfile(userId: string) {
    return ProfileService.get(path`/profile/public/${idOf(userId)}`, readPublicProfile)
  }

  static async getUserProfileRelationship(userId: string) {
    return ProfileService.get(path`/profile/user/${idOf(userId)}`, readRelationship).catch((error: unknown) => {
      if (isNotFound(error)) return readRelationship(undefined)!
      throw error
    })
  }

  static updateUserProfileRelationship(relationship: ProfileRelationship) {
    return ProfileService.post<ProfileRelationship>('/profile/user-profile-relationship', relationship)
  }

  static registerDevice(device: DeviceRegistration) {
    return ProfileService.post<unknown>('/device', device)
  }

  static checkEmailExists(body: { Email: string }) {
    return ProfileService.post('/profile/email-exists', body, readExists)
  }

  static checkPhoneExists(body: { Phone: string }) {
    return ProfileService.post('/profile/phone-exists', body, readExists)
  }

  static saveAppVersion(body: { appVersion: string }) {
    return ProfileService.post<unknown>('/profile/app-version', body)
  }

  static createUserProfile(profile: ProfileCreateRequest) {
    return ProfileService.post<StoredProfileReply>('/profile/userProfile', profile)
  }

  static getAppVersionUpgradeFlag() {
    return ProfileService.get<AppUpdate>('/profile/app-version-upgrade-flag')
  }

  /** Resolves with the stored path, or undefined if the upload was cancelled. */
  static uploadPhoto(address: string) {
    return ObjectStorageUtils.uploadPhoto(address, ProfileService.folderName)
  }
}
