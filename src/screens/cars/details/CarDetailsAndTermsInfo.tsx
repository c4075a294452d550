/*
 * Shows the local fees and the rate terms of a car on two tabs that share one request. The car is
 * copied from the store on the first render, and its quote id, branches and SIPP form the query.
 * When no data arrives, the fees tab keeps the rules that do not depend on the response, and
 * NotLoaded offers a retry below them under a title that fits the open tab.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { useGetCarDetailsAndTermsQuery } from '@/services/api/carsApi'
import { useAppStore } from '@/services/store/hooks'
import { HeaderStack, Tabs } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { Markup } from '@/ui/text/Markup'
import { colorPalette, normalize } from '@/ui/theme'

import { isInclusive } from '../carRates'
import { CarDetailsLoader } from './CarDetailsLoader'
import { RuleList } from './RuleList'
import { ruleSections } from './rentalRules'

type Params = { /** 1: local fees and information, 2: rate terms. */ activeTabId?: 1 | 2 }

export const CarDetailsAndTermsInfo: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const requestedTab = params?.activeTabId ?? 1
  const store = useAppStore()
  // Snapshot: a screen above may choose another car.
  const [car] = useState(() => store.getState().cars.carListDetail)
  // The first entry of Rates decides whether the second tab is labelled INCLUSIVE or BASIC.
  const { QuoteId = '', PickupLocationId = '', DropoffLocationId = '', SIPP = '', MinAge, Rates } = car
  const { data, error, isLoading, isFetching, refetch } = useGetCarDetailsAndTermsQuery({
    QuoteId,
    PickupLocationId,
    DropoffLocationId,
    SIPP,
  })
  // The tab is stored together with the request it was chosen under, which lets the next line tell
  // a current choice from an outdated one.
  const [chosen, setChosen] = useState({ requestedTab, tab: requestedTab as number })
  // A tab pressed by the user holds only until the route asks for another one. If the screen
  // opened with 2 and its params change to 1, the stored 2 no longer matches the request and tab 1
  // shows, with no effect needed to reset the state.
  const tab = chosen.requestedTab === requestedTab ? chosen.tab : requestedTab
  // Also built without data, from an empty quote. The fees tab then filters out the sections
  // marked isFromResponse, so that it does not present unloaded values as rules.
  const sections = ruleSections(MinAge, data?.quoteDetails ?? {})

  return (
    <View style={styles.page}>
      <HeaderStack headerName="Detailed Rental Information" />
      {isLoading ? (
        <CarDetailsLoader />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <Tabs
            activeTabId={tab}
            onTabItemPress={id => setChosen({ requestedTab, tab: id })}
            tabs={[
              { id: 1, label: 'LOCAL FEES & INFO' },
              { id: 2, label: `${isInclusive(Rates?.[0]?.Type) ? 'INCLUSIVE' : 'BASIC'} RATE` },
            ]}
          />
          <View style={styles.texts}>
            {tab === 1 ? (
              <RuleList sections={data ? sections : sections.filter(({ isFromResponse }) => !isFromResponse)} />
            ) : null}
            {tab === 2 && data ? (
              <View style={styles.terms}>
                <Markup opensHttp html={data.termsAndConditions} />
              </View>
            ) : null}
            {data ? null : (
              <NotLoaded
                error={error}
                isFetching={isFetching}
                onRetry={() => void refetch()}
                title={tab === 1 ? "The company's fees couldn't be loaded" : "The terms couldn't be loaded"}
              />
            )}
          </View>
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingBottom: normalize(110) },
  texts: { paddingHorizontal: normalize(16) },
  terms: { paddingTop: normalize(20) },
})
