import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type ContactRequest,
  type NotificationAction,
  type Page,
  pageOf,
  readAlert,
  readUserSettings,
  type UserNotification,
  type UserSettings,
} from '@/services/records/social'

import { path, serviceBaseQuery } from './queryFrame'

const tag = (id: string) => ({ type: 'Notifications' as const, id })
/** Every notification list carries it, whatever its page. */
const anyList = tag('PARTIAL-LIST')

/** The person's alerts, what they did about them, and their settings. */
export const soicalApi = createApi({
  reducerPath: 'socialApi',
  baseQuery: serviceBaseQuery(settings.services.social, { keepsChanges: true }),
  invalidationBehavior: 'immediately',
  tagTypes: ['Notifications'],
  endpoints: build => ({
    getNotifications: build.query<Required<Page<UserNotification>>, { page: number; pageSize: number }>({
      query: ({ page, pageSize }) => ({
        url: path`notification?PageNumber=${page}&PageSize=${pageSize}`,
        read: pageOf(readAlert),
      }),
      providesTags: (reply = { Records: [], TotalRecords: 0 }) => [
        ...reply.Records.map(({ Id }) => tag(Id)),
        ...reply.Records.filter(({ EntityId }) => EntityId).map(({ EntityId }) => tag(EntityId)),
        anyList,
      ],
    }),
    updateNotificationsSeenStatus: build.mutation<unknown, object>({
      query: body => ({ url: 'notification/seen', method: 'POST', body }),
    }),
    updateNotificationAction: build.mutation<unknown, NotificationAction>({
      query: body => ({ url: 'notification/action', method: 'POST', body }),
      invalidatesTags: (_reply, _error, { Code }) => [tag(Code), anyList],
    }),
    deleteNotification: build.mutation<unknown, { Id?: string; EntityId?: string }>({
      query: ({ Id = '', EntityId = '' }) => ({
        url: path`notification/?Id=${Id}&EntityId=${EntityId}`,
        method: 'DELETE',
      }),
      invalidatesTags: (_reply, _error, { Id = '', EntityId }) => [tag(EntityId || Id), anyList],
    }),

    updateContact: build.mutation<unknown, { id: string; body: ContactRequest }>({
      query: ({ id, body }) => ({ url: path`contacts/${id}`, method: 'POST', body }),
    }),

    getUserSettings: build.query<UserSettings, void>({
      query: () => ({ url: 'profile/user-settings', read: readUserSettings }),
    }),
    updateUserSettings: build.mutation<unknown, Partial<UserSettings>>({
      query: body => ({ url: 'profile/user-settings', method: 'PUT', body, leavesLists: true }),
    }),
  }),
})

export const {
  useGetNotificationsQuery,
  useLazyGetNotificationsQuery,
  useUpdateNotificationsSeenStatusMutation,
  useUpdateNotificationActionMutation,
  useDeleteNotificationMutation,
  useUpdateContactMutation,
  useGetUserSettingsQuery,
  useLazyGetUserSettingsQuery,
  useUpdateUserSettingsMutation,
} = soicalApi
