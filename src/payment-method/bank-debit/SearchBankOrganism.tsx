/*
 * Lets the customer narrow a list of banks by typing and hands the chosen one to the caller. The
 * typed text is the only state; the list shown is worked out from it on each render, so it follows
 * a new banks prop as well.
 */
import { useDeferredValue, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { Bank } from '@/core/store/records';
import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { SimpleTextInput } from '@/ui/inputs/SimpleTextInput';
import { texts } from '@/ui/texts/texts';

import { ListItemWithChevron } from './ListItemWithChevron';

type Props = { banks: readonly Bank[]; onPress: (bank: Bank) => void };

/** Every bank whose code or name, or the two in a row, contains what is typed. */
export function SearchBankOrganism({ banks, onPress }: Props) {
  const [search, setSearch] = useState('');
  // The input shows search at once, while the filter works on this deferred value, which may lag
  // behind, so a long list does not hold up typing.
  const sought = useDeferredValue(search).toLowerCase();
  // Joining the two lets a search run across them: "7 ban" finds 777 Banco Novo. An empty search
  // is contained in every string, so the whole list shows at first.
  const found = banks.filter(({ code, name }) => `${code} ${name}`.toLowerCase().includes(sought));
  return (
    <>
      <SimpleTextInput
        hint={texts.getSearchForBanksText()}
        inputValue={search}
        onChangeText={setSearch}
        autoCorrect={false}
        rightIcon={<DefaultIcon iconType="search" />}
        tagId="campo_buscar_banco"
      />
      <FlatList
        data={found}
        keyExtractor={({ code, name }) => `${code} ${name}`}
        renderItem={({ item }) => (
          <ListItemWithChevron
            title={item.name}
            subTitle={item.code}
            tagId={`select_${item.name}`}
            handleClick={() => onPress(item)}
          />
        )}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
