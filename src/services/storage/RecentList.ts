import { AsyncStorageUtils } from './AsyncStorageUtils'

/** Recent searches of this device, newest first and without duplicates. Storage errors count as an empty list. */
export class RecentList<Entry extends object> {
  constructor(
    private readonly key: string,
    private readonly longest: number,
    private readonly idOf: (entry: Entry) => unknown,
  ) {}

  private async stored(): Promise<Entry[]> {
    const list = await AsyncStorageUtils.getObjectValue<Entry[]>(this.key).catch(error => {
      // Invalid JSON is replaced by the next save.
      if (error instanceof SyntaxError) return null
      throw error
    })
    return Array.isArray(list) ? list : []
  }

  async read(): Promise<Entry[]> {
    try {
      return (await this.stored()).slice(0, this.longest)
    } catch (error) {
      console.warn('Error getting recent places:', this.key, error)
      return []
    }
  }

  async save(entry: Entry): Promise<Entry[]> {
    try {
      const others = (await this.stored()).filter(other => this.idOf(other) !== this.idOf(entry))
      const list = [entry, ...others].slice(0, this.longest)
      await AsyncStorageUtils.setObjectValue(this.key, list)
      return list
    } catch (error) {
      console.warn('Error saving recent places:', this.key, error)
      return []
    }
  }

  async clear() {
    await AsyncStorageUtils.removeValue(this.key)
  }
}
