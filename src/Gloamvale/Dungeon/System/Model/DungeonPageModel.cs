using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What a run needs of the game outside: the tables, what the player owns, and what was chosen for the run.</summary>
public sealed class DungeonPageModel(DungeonGroupModel groupModel)
{
    private readonly GameModel _game = groupModel.Game;

    public DungeonGroupModel GroupModel => groupModel;

    public MasterRepository Masters => groupModel.Masters;

    public DungeonModel DungeonModel => _game.DungeonModel;

    public ItemModel ItemModel => _game.ItemModel;

    public ProductModel ProductModel => _game.ProductModel;

    public ItemGuideModel ItemGuideModel => _game.ItemGuide;

    public OptionModel OptionModel => _game.OptionModel;

    public GalleryModel GalleryModel => _game.GalleryModel;

    public TimeProvider Clock => _game.TimeService.Clock;

    public bool IsDay => _game.HomeModel.IsDay;

    public int SelectedDungeonMasterId => groupModel.SelectedDungeonMasterId;

    public int SelectedCharacterMasterId => groupModel.SelectedCharacterMasterId;

    public int SelectedFloorNumber => groupModel.SelectedFloorNumber;

    public int PlayerLevel => groupModel.PlayerLevel;

    public bool IsBoosting => groupModel.IsBoosting;

    /// <summary>A new run grows from it.</summary>
    public int Seed { get; } = groupModel.Seed ?? Environment.TickCount;

    /// <summary>What comes along from home, as it was when the page was opened.</summary>
    public Item[] BaggageItems { get; } = [.. groupModel.Game.ItemModel.BaggageItems.Items.Where(item => item.ItemMaster is not null)];

    public int[] EquippedItemIds { get; } = [.. groupModel.Game.ItemModel.EquippedItemIds.Items.Select(id => id.Value)];

    public ItemMaster? EquippedHeadgear { get; } = groupModel.Game.ItemModel.GetEquippedHeadgear(groupModel.SelectedCharacterMasterId);

    public void SetSelectedIds(int dungeonMasterId, int characterMasterId) => groupModel.SetSelectedIds(dungeonMasterId, characterMasterId);

    public GiftMaster? GetDungeonReward(int characterMasterId, int dungeonMasterId, int floorNumber) =>
        DungeonModel.GetDungeonReward(characterMasterId, dungeonMasterId, floorNumber);

    public void OpenDungeonReward(int giftMasterId) => DungeonModel.OpenDungeonReward(giftMasterId);

    /// <summary>Keeps the replay of a run beside its result.</summary>
    public void SaveReplayData(DungeonResult dungeonResult, ReplayManager replayManager) =>
        DungeonModel.DungeonReplayStorage.Save(
            dungeonResult.AdventureResult.ReplayDataFileNamePrefix, replayManager.CreateReplayData(dungeonResult.ResultType));

    /// <summary>Brings a run's items, gold and deeds home, once and in one save. True when the run entered the dungeon's ranking.</summary>
    public bool SaveAdventureResult(DungeonResult dungeonResult, SocialController? socialController)
    {
        var result = dungeonResult.AdventureResult;
        if (DungeonModel.IsBroughtHome(result.Date))
        {
            return DungeonModel.RankingStorage.GetRanking(result.DungeonMasterId).Any(other => other.Date == result.Date);
        }

        // The save comes first, so that nothing that goes wrong with a report can cost the run.
        var isRanked = _game.SaveOnce(() =>
        {
            // Counting the run is what can fail, so nothing is changed before it.
            var isCountedInRanking = DungeonModel.AddAdventureResult(dungeonResult.ResultType, result);
            BringHome(dungeonResult);
            return isCountedInRanking;
        });
        socialController?.ReportDungeonResult(result);
        Analytics.CustomEvent($"{(dungeonResult.ResultType == DungeonResultType.GameClear ? "FinishDungeon" : "GameOverDungeon")} {result.DungeonMasterId}");
        return isRanked;
    }

    /// <summary>As <see cref="SaveAdventureResult"/>, for a run whose dungeon or hero the tables no longer have.</summary>
    public void SaveUnknownAdventureResult(DungeonResult dungeonResult)
    {
        if (!DungeonModel.IsBroughtHome(dungeonResult.AdventureResult.Date))
        {
            _game.SaveOnce(() =>
            {
                DungeonModel.AddUnknownAdventureResult(dungeonResult.ResultType, dungeonResult.AdventureResult);
                BringHome(dungeonResult);
            });
        }
    }

    private void BringHome(DungeonResult dungeonResult)
    {
        ItemModel.MovePlayerBaggageFromDungeonToHome(dungeonResult.EquippedItemIds, dungeonResult.BaggageItems);
        GalleryModel.AddGalleryAchievements(dungeonResult.GalleryAchievements);
        GalleryModel.AddTotalDungeonPlayTimeSeconds(dungeonResult.AdventureResult.ElapsedSeconds);
    }
}
