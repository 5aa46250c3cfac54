using GeneratedCommon.Repository;

namespace Pelvane.Gloamvale;

public sealed partial class DungeonModel
{
    /// <summary>The best result of each dungeon.</summary>
    public AdventureResult[] BestAdventureResult => [.. RankingStorage.Ranking.Values.SelectMany(results => results.Take(1))];

    public AdventureResult? GetBestAdventureResult(int dungeonMasterId) => RankingStorage.GetRanking(dungeonMasterId).FirstOrDefault();

    /// <summary>Whether the result of the run that ended then has been counted, and its items are home.</summary>
    public bool IsBroughtHome(DateTimeOffset runDate) => Repository.LatestRunDate.Item == runDate;

    /// <summary>Counts a finished run.</summary>
    /// <returns>Whether it was ranked.</returns>
    public bool AddAdventureResult(DungeonResultType resultType, AdventureResult result) => Parent.SaveOnce(() =>
    {
        // The ranking's file may not open, so that comes before anything is paid.
        var master = GetMaster(result.DungeonMasterId);
        var isRanked = IsRanked(master) && !master.IsOneTime && resultType.IsNormalResult();
        if (isRanked)
        {
            RankingStorage.Add(result);
        }

        if (!Repository.ShopLineupIds.Items.Any())
        {
            // What this run brings to the shop has to count as new.
            Parent.ShopModel.UpdateLineup();
        }

        if (KeepsGold(resultType) && !master.IsPuzzle)
        {
            Parent.ItemModel.AddGold(result.Gold);
        }

        Parent.Change(
            GetUpdateLineup(master.Id),
            SyncDifference.Update(nameof(Repository.IsAcquiredBread), false),
            SyncDifference.Update(nameof(Repository.DungeonRecords), GetUpdatedRecord(resultType, result)),
            SyncDifference.Update<int?>(nameof(Repository.LatestSelectedCharacterId), result.CharacterMasterId),
            SyncDifference.Update<bool?>(nameof(Repository.IsBoosting), false),
            SyncDifference.Update<DateTimeOffset?>(nameof(Repository.LatestRunDate), result.Date));
        Parent.ExpeditionModel.UpdateUnlockState();
        return isRanked;
    });

    /// <summary>Pays for a run that can't be counted, since the tables no longer have its dungeon or its hero.</summary>
    public void AddUnknownAdventureResult(DungeonResultType resultType, AdventureResult result) => Parent.SaveOnce(() =>
    {
        Parent.ItemModel.AddGold(KeepsGold(resultType) ? result.Gold : 0);
        Parent.Change(SyncDifference.Update<DateTimeOffset?>(nameof(Repository.LatestRunDate), result.Date));
    });

    public void ClearScoreRankings()
    {
        RankingStorage.Delete();
        DungeonReplayStorage.DeleteAll();
    }

    /// <summary>Brings home what the player carried in a suspended run that can't go on.</summary>
    /// <returns>Whether the run could be read, even if its bag was empty.</returns>
    public bool RescueItemsFromDungeonInterruptionData()
    {
        try
        {
            var player = DungeonInterruptionStorage.Read()!.PlayerInterruptionData!;
            Item[] items = [.. player.Items.Select(item => item.Item)];
            int[] equipped = [.. (player.EquipmentItemIds ?? []).Where(id => items.FirstOrDefault(item => item.Id == id) is { IsCursed: false })];
            Parent.ItemModel.MovePlayerBaggageFromDungeonToHome(equipped, items);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The items of the suspended run are lost");
            return false;
        }
    }

    private static bool KeepsGold(DungeonResultType resultType) => resultType is DungeonResultType.GameClear or DungeonResultType.EscapeWithAllItems;

    private static ActionRecordDungeon Count(ActionRecordDungeon record, DungeonResultType resultType, AdventureResult result)
    {
        record.TotalPlayCount++;
        record.CompletedFloorNumber = Math.Max(record.CompletedFloorNumber, result.CompletedFloorNumber);
        switch (resultType)
        {
            case DungeonResultType.GameOver:
                record.FailCount++;
                break;
            case DungeonResultType.GameClear:
                record.AchievedCount++;
                record.Sealed = result.Sealed is { } seals ? seals | (record.Sealed ?? SealType.None) : record.Sealed;
                if (result is { IsSkinDiving: true, IsBoosted: false, IsStartFromCheckpoint: true })
                {
                    record.SpecialAchievedCountFromCheckpoint++;
                }
                else if (result is { IsSkinDiving: true, IsBoosted: false })
                {
                    record.SpecialAchievedCount++;
                }

                break;
        }

        return record;
    }

    private ActionRecordDungeon GetUpdatedRecord(DungeonResultType resultType, AdventureResult result) =>
        Count(FindRecord(result.DungeonMasterId) ?? CreateRecord(result.DungeonMasterId), resultType, result);

    /// <summary>Dungeons that are unlocked later than this run ended are new.</summary>
    private SyncDifferenceItem GetUpdateLineup(int dungeonMasterId)
    {
        var seen = Repository.DungeonLineupIds.Items;
        return SyncDifference.Reset(
            nameof(Repository.DungeonLineupIds),
            seen.Any() ? seen.Append(new(dungeonMasterId)) : Masters.Dungeons.Where(master => IsUnlocked(master.Id)).Select(master => new Id(master.Id)));
    }
}
