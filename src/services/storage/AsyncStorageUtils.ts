import AsyncStorage from '@react-native-async-storage/async-storage'

export const CONFIG_STORAGE_KEY = 'CONFIX'

/** Settings of one user on this device. */
export type UserConfig = {
  /** The onboarding was finished or skipped. */
  GET_STARTED?: boolean
}

/**
 * Key-value storage. Values are shared by all accounts on the device unless a user id is given. Errors pass to the
 * caller.
 */
export class AsyncStorageUtils {
  static getFormattedUserId(userId?: string) {
    return userId ? `_${userId}` : ''
  }

  static async setStringValue(key: string, value: string, userId?: string) {
    await AsyncStorage.setItem(key + AsyncStorageUtils.getFormattedUserId(userId), value)
  }

  static async getStringValue(key: string, userId?: string) {
    return AsyncStorage.getItem(key + AsyncStorageUtils.getFormattedUserId(userId))
  }

  static async setObjectValue(key: string, value: object | null, userId?: string) {
    if (typeof value !== 'object') throw new Error('Invalid value.')
    await AsyncStorageUtils.setStringValue(key, JSON.stringify(value), userId)
  }

  static async getObjectValue<Value extends object>(key: string, userId?: string): Promise<Value | null> {
    const text = await AsyncStorageUtils.getStringValue(key, userId)
    return text ? (JSON.parse(text) as Value | null) : null
  }

  static async removeValue(key: string, userId?: string) {
    await AsyncStorage.removeItem(key + AsyncStorageUtils.getFormattedUserId(userId))
  }

  static async setUserConfig<Field extends keyof UserConfig>(userId: string, field: Field, value: UserConfig[Field]) {
    const config = { ...(await AsyncStorageUtils.getUserConfig(userId)), [field]: value }
    await AsyncStorageUtils.setObjectValue(CONFIG_STORAGE_KEY, config, userId)
    return config
  }

  static async getUserConfig(userId: string): Promise<UserConfig | null>
  static async getUserConfig<Field extends keyof UserConfig>(
    userId: string,
    field: Field,
  ): Promise<UserConfig[Field] | null>
  static async getUserConfig(userId: string, field?: keyof UserConfig) {
    const config = await AsyncStorageUtils.getObjectValue<UserConfig>(CONFIG_STORAGE_KEY, userId)
    return field && config ? config[field] : config
  }
}
