namespace Pelvane.Gloamvale;

/// <content>What runs ask for. Delete this file once the model answers itself.</content>
public sealed partial class DungeonModel
{
    public AdventureResult? GetBestAdventureResult(int dungeonMasterId) => null;

    public GiftMaster? GetDungeonReward(int characterMasterId, int dungeonMasterId, int floorNumber) => null;

    public void OpenDungeonReward(int giftMasterId) => throw new NotImplementedException();

    public bool RescueItemsFromDungeonInterruptionData() => throw new NotImplementedException();
}
