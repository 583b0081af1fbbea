/*
 * Shows two states of loaded content: a load that succeeds with nothing in it, around an
 * empty-state message, and a list that starts as failed and becomes ready on retry.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Load } from '@/core/state/Load';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { Page, Section } from '../Page';

export function StatesPage() {
  // The initializer keeps one `Load` for the life of the page; building it in the render body
  // would give the effect a new dependency, and a new run, on every render.
  const [load] = useState(() => new Load<string[]>('gallery', async () => []));
  // Goes one way: a retry sets it to false, and only mounting the page again brings the failure
  // back.
  const [hasFailed, setHasFailed] = useState(true);
  // `void` drops the promise, since an effect may return only a cleanup function or nothing.
  useEffect(() => void load.run(), [load]);

  return (
    <Page>
      <Section title="Empty">
        <LoadState load={load}>
          <EmptyState
            picture={require('fluentui-emoji/icons/flat/admission-tickets.svg')}
            title="No coupons yet"
            description="The coupons you buy will wait for you here"
          />
        </LoadState>
      </Section>
      <Section title="Failed list">
        <View style={styles.list}>
          <List
            load={{ status: hasFailed ? 'failed' : 'ready', retry: () => setHasFailed(false) }}
            data={['Morning walkers', 'Night owls']}
            renderItem={({ item }) => <ListRow title={item} />}
          />
        </View>
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({ list: { height: 370 } });
