namespace InGame;

/// <content>What the player does with items and with what lies at his feet.</content>
public sealed partial class MainSystem
{
    /// <summary>A replay hands in the item that was chosen when the run was played.</summary>
    public void ExecutePlayerUseItem(DungeonItem item, DungeonItem? targetItemInReplay) =>
        throw new NotImplementedException();

    public void ExecutePlayerUseFootItem(FieldItemContentModel fieldItem, DungeonItem? targetItemInReplay) =>
        throw new NotImplementedException();

    public bool ValidateCanUseItem(DungeonItem useItem, bool isFromIdentifyCommand) =>
        throw new NotImplementedException();

    public void ExecutePlayerIdentifyItem(DungeonItem useItem, DungeonItem targetItem, FieldItemContentModel? footFieldItem, bool isFromIdentifyCommand) =>
        throw new NotImplementedException();

    public void ExecutePlayerIdentifyFootItem(DungeonItem useItem, FieldItemContentModel targetFootFieldItem, bool isFromIdentifyCommand) =>
        throw new NotImplementedException();

    public void ExecutePlayerPutItem(DungeonItem item) =>
        throw new NotImplementedException();

    public void ExecutePlayerSwapItem(DungeonItem baggageItem, FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();

    public void ExecutePlayerTakeFootItem(FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();

    public void ExecutePlayerThrowItem(DungeonItem item, bool isHitFeedInReplay) =>
        throw new NotImplementedException();

    public void ExecutePlayerThrowFootItem(FieldItemContentModel fieldItem, bool isHitFeedInReplay) =>
        throw new NotImplementedException();

    public void ExecutePlayerFireTrapByFootCommand(FieldTrap fieldTrap) =>
        throw new NotImplementedException();

    public void ExecutePlayerEncounterMimic(FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();
}
