/*
 * Lays out the studio from top to bottom around one shared studio object and keeps no state of its
 * own. Picks from the satchel row and the inspiration cards go into the prompt through its accept
 * and pickSpark callbacks, and the composer and the draft panel then show that same text. Choosing
 * a category, in the rail or from the draft panel, goes through one selectCategory. Sections sit
 * behind module gates of their own, except the draft panel, which is rendered directly.
 */
import { View } from 'react-native';
import type { CreateStudio } from '@/kernel/creation/create-tab/use-studio';
import { CreateDraftPanel } from '@/kernel/creation/drafts/draft-panel';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { space } from '@/kernel/ui/theme/tokens';
import { CreateCategoryRail } from './category-rail';
import { CreateComposer } from './create-composer';
import { CreateInspiration } from './inspiration';
import { CreatePublishRow } from './publish-row';
import { CreateSatchelRow } from './satchel-row';
import { StudioRail } from './studio-rail';

/** Where works are begun. */
export function CreateStudioPanel({ studio }: { studio: CreateStudio }) {
  const { categories, category, selectCategory, prompt, run, focusNonce } = studio;
  // All three follow the selected category, so a switch changes the inspiration cards and the
  // accent together. The composer takes the whole category, the rail and draft panel just its id.
  const { accent, id, sparks } = category;
  return (
    <View style={{ gap: space.sm }}>
      <ModuleGate id="create.categories">
        <CreateCategoryRail items={categories} selected={id} onSelect={selectCategory} />
      </ModuleGate>
      {/* In one rail: ideas that were kept don't push the field out of sight. */}
      <StudioRail gap={space.lg}>
        <ModuleGate id="create.satchel">
          <CreateSatchelRow onPick={prompt.accept} />
        </ModuleGate>
        <ModuleGate id="create.inspiration">
          <CreateInspiration
            items={sparks}
            selectedId={prompt.sparkId}
            accent={accent}
            onSelect={(spark) => prompt.pickSpark(spark.id, spark.prompt)}
          />
        </ModuleGate>
      </StudioRail>
      <ModuleGate id="create.composer">
        <CreateComposer
          category={category}
          value={prompt.prompt}
          onChangeText={prompt.edit}
          onClear={prompt.clear}
          run={run}
          focusNonce={focusNonce}
        />
      </ModuleGate>
      <CreateDraftPanel
        body={prompt.prompt}
        writing={prompt.writing}
        category={id}
        onEdit={prompt.edit}
        onAsk={prompt.ask}
        onCategory={selectCategory}
      />
      <ModuleGate id="create.publish">
        <CreatePublishRow accent={accent} />
      </ModuleGate>
    </View>
  );
}
