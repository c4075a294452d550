import { createSessionGuard } from '@/platform/session'
import { listOf } from '@/services/records/reader'
import {
  type Circle,
  type CircleCreateRequest,
  type CircleInvitationRequest,
  type CircleUpdateRequest,
  type Contact,
  type ContactRequest,
  type Page,
  pageOf,
  readChangedCircle,
  readCircle,
  readCircleInvite,
  readContact,
  readInvitation,
} from '@/services/records/social'
import { ObjectStorageUtils } from '@/services/storage/ObjectStorageUtils'
import { uploadImage } from '@/services/utils/uploadImage'
import { getImageCDNUrl } from '@/services/utils/urls'

import { RestApiUtils } from './RestApiUtils'
import { path } from './serviceBaseQuery'

const apiName = 'WenlowSocialApi'
const storageFolderName = 'photos'

// A partial response leaves out the picture, which must not clear the known one.
const withPictures = <Sent extends Partial<Circle>>(circle: Sent): Sent => ({
  ...circle,
  ...(circle.ImageUrl && { ImageUrl: getImageCDNUrl(circle.ImageUrl) }),
  ...(circle.ActiveTrips && {
    ActiveTrips: circle.ActiveTrips.map(trip => ({ ...trip, tripImage: getImageCDNUrl(trip.tripImage) })),
  }),
})

const storePhoto = async ({ FilePath, FileExtension }: Pick<CircleCreateRequest, 'FilePath' | 'FileExtension'>) => {
  if (!FilePath) return ''
  return (await ObjectStorageUtils.uploadPhoto(FilePath, storageFolderName, FileExtension)) ?? ''
}

/**
 * Uploads pictures of phone contacts, since the service needs keys of the object store. Where that fails, the invitation
 * is sent without one.
 */
const withStoredPictures = async (invitations: CircleInvitationRequest['Invitations']) => {
  const isOnPhone = (invitation: (typeof invitations)[number]) => !invitation.ContactId && invitation.ImageUrl
  const files = [...new Set(invitations.filter(isOnPhone).map(({ ImageUrl = '' }) => ImageUrl))]
  const upload = (file: string) => uploadImage(file, storageFolderName, '').catch(() => '')
  const keys = new Map(await Promise.all(files.map(async file => [file, await upload(file)] as const)))
  return invitations.map(invitation =>
    isOnPhone(invitation) ? { ...invitation, ImageUrl: keys.get(invitation.ImageUrl ?? '') ?? '' } : invitation,
  )
}

export class CircleService {
  static readonly apiName = apiName
  static readonly storageFolderName = storageFolderName

  static async createCircle({ Name, ...photo }: CircleCreateRequest) {
    const data = { Name, ImageUrl: await storePhoto(photo) }
    return withPictures(await RestApiUtils.postJson({ apiName, path: '/circles', data, read: readCircle }))
  }

  /** Resolves with the fields that the service returned, or undefined when there was nothing to change. */
  static async updateCircle(circleId: string, { Name, ...photo }: CircleUpdateRequest) {
    const ImageUrl = await storePhoto(photo)
    const data = { ...(Name && { Name }), ...(ImageUrl && { ImageUrl }) }
    if (Object.keys(data).length === 0) return undefined
    return withPictures(
      await RestApiUtils.putJson({ apiName, path: path`/circles/${circleId}`, data, read: readChangedCircle }),
    )
  }

  static deleteCircle(circleId: string) {
    return RestApiUtils.delete({ apiName, path: path`/circles/${circleId}` })
  }

  static async getCircles(): Promise<Page<Circle>> {
    const page = await RestApiUtils.getJson({ apiName, path: '/circles', read: pageOf(readCircle) })
    return { ...page, Records: page.Records.map(withPictures) }
  }

  static async getCircleDetails(circleId: string) {
    return withPictures(
      await RestApiUtils.getJson({ apiName, path: path`/circles/details/${circleId}`, read: readCircle }),
    )
  }

  static getCirclePendingInvitations(circleId: string) {
    return RestApiUtils.getJson({
      apiName,
      path: path`/circles/pending-invitations/${circleId}`,
      read: listOf(readInvitation),
    })
  }

  static async createContact(data: ContactRequest) {
    await RestApiUtils.post({ apiName, path: '/contacts', data })
  }

  static async getContacts(): Promise<Page<Contact>> {
    const page = await RestApiUtils.getJson({ apiName, path: '/contacts', read: pageOf(readContact) })
    return { ...page, Records: page.Records.map(one => ({ ...one, Avatar: getImageCDNUrl(one.Avatar) })) }
  }

  static async createCircleInvitation(request: CircleInvitationRequest) {
    console.log('circleInvitation==>', request.Invitations.length)
    // Signing out aborts uploads, and the invitations must not follow without them.
    const takeStep = createSessionGuard()
    const data = { ...request, Invitations: await withStoredPictures(request.Invitations) }
    return takeStep(() => RestApiUtils.post({ apiName, path: '/circles-invitations', data }))
  }

  static getCircleInvites(data: { date: string; IncludeMembers: boolean }) {
    return RestApiUtils.getJson({ apiName, path: '/circles/invites', data, read: pageOf(readCircleInvite) })
  }

  static async acceptCircleInvitation(code: string) {
    await RestApiUtils.post({ apiName, path: path`/circles-invitations/accept/${code}` })
  }

  static async declineCircleInvitation(code: string) {
    await RestApiUtils.post({ apiName, path: path`/circles-invitations/decline/${code}` })
  }

  static async resendCircleInvitations(data: { Ids: string[] }) {
    await RestApiUtils.post({ apiName, path: '/circles-invitations/resend', data })
  }

  static deleteCircleInvitations(ids: string[]) {
    return RestApiUtils.delete({ apiName, path: '/circles-invitations', data: { ids } })
  }

  static deleteCircleMembers(data: { circleId: string; ids: string[] }) {
    return RestApiUtils.delete({ apiName, path: '/circles-members', data })
  }

  static async leaveCircleMembers(circleId: string) {
    await RestApiUtils.post({ apiName, path: path`/circles-members/leave/${circleId}` })
  }
}
