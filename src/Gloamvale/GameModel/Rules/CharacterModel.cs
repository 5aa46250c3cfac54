using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Who can be played, and who was played last.</summary>
public sealed class CharacterModel : ChildModelBase
{
    /// <summary>Those who weren't there from the start.</summary>
    public INotifyItemChangedInventory<Id> UnlockedCharacterIds => Repository.UnlockedCharacterIds;

    public int LatestSelectedCharacterId =>
        Masters.GetCharacter(Repository.LatestSelectedCharacterId.Item)?.Id ?? Masters.Characters.First(character => IsUnlocked(character.Id)).Id;

    public bool IsUnlocked(int characterId) =>
        Masters.GetCharacter(characterId) is { UnlockCondition: null } || UnlockedCharacterIds.TryGetItem(new(characterId), out _);

    public void SetLatestSelectedCharacterId(int characterId) =>
        Parent.Change(SyncDifference.Update<int?>(nameof(LatestSelectedCharacterId), characterId));

    public void UnlockCharacter(int characterId)
    {
        if (!UnlockedCharacterIds.TryGetItem(new(characterId), out _))
        {
            Parent.Change(SyncDifference.Add(nameof(UnlockedCharacterIds), new Id(characterId)));
        }
    }

    /// <summary>How many items a character can take into a run.</summary>
    public int GetBaggageCapacity(int characterMasterId) => Masters.GetCharacter(characterMasterId)?.ItemMaxCount
        ?? throw new InvalidOperationException($"There is no character {characterMasterId} in the table of characters.");
}
