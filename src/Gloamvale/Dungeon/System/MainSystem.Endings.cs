using System.Collections;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <content>How a run ends, and the stairs that lead there.</content>
public sealed partial class MainSystem
{
    private const int RatedTimeAttackLimitSeconds = 2701;

    public IEnumerator ShowExpeditionResultDialogIterator(Item item, bool isSpecial)
    {
        yield return ShowDialog(DialogModelFactory.CreateExpeditionResult(item, isSpecial ? ResultType.Special : ResultType.Normal));
    }

    /// <summary>
    /// Stores the result, then deletes the suspended run: whenever the program ends, one of the two is there. A replay
    /// leaves both alone.
    /// </summary>
    internal void GameEnd(DungeonResultType resultType)
    {
        if (IsReplaying)
        {
            return;
        }

        _playTimer.Pause();
        _dungeonResultManager!.Save(new DungeonResultData
        {
            Version = Player.SaveDataVersion,
            ResultType = resultType,
            DungeonId = _dungeon.Id,
            DungeonTurnCount = _dungeon.DungeonTurnCount,
            FloorTurnCount = FloorTurnCount,
            FloorNumber = FloorNumber,
            ElapsedTime = _playTimer.ElapsedSeconds,
            LapRecordsSeconds = _dungeon.LapRecordsSeconds,
            IsStartFromCheckpoint = _dungeon.IsStartFromCheckpoint,
            ResultOutlineMessage = GetAdventureResultContent(resultType),
            PlayerCharacterMasterId = _dungeon.CharacterMaster.Id,
            PlayerInterruptionData = Player.ToInterruptionData(
                ReplayManager,
                isGameResult: true,
                isRatedTimeAttackCleared: _dungeon.IsTimeAttack && _playTimer.ElapsedSeconds < RatedTimeAttackLimitSeconds),
            GalleryAchievements = _dungeonAchievementRecorder.GetGalleryAchievements(),
            InitialItemIdCounter = _dungeon.InitialItemIdCounter,
            DungeonReplayData = ReplayManager.CreateReplayData(resultType),

            // Files keep no more than milliseconds, and a run is known by its date.
            Date = DateTimeOffset.FromUnixTimeMilliseconds(_model.Clock.GetUtcNow().ToUnixTimeMilliseconds()),
        });
        _interruptionManager.Delete();
    }

    internal void GiveUpDungeon()
    {
        GameEnd(DungeonResultType.GiveUp);
        ResultAdventureAsync();
    }

    /// <summary>The run is over for the page.</summary>
    internal Task ResultAdventureAsync()
    {
        _actUpdater.Clear();
        ChangeGameState(GameState.None);
        _executeTcs.TrySetResult();
        return Task.CompletedTask;
    }

    internal IEnumerator CompleteDungeonIterator()
    {
        GameEnd(DungeonResultType.GameClear);
        yield return this.FadeOut(AudioCategories.Bgm);
        this.PlayExclusive(SoundEffects.SystemVictory);
        yield return Player.PlayOneShotJoy0();
        yield return new WaitForSeconds(1.9f);
        yield return PlayHelpIfExists(_dungeon.ClearedHelpMasterId, _dungeon.CharacterMaster.Id);
        this.Play(SoundEffects.PlayerDungeonExit);
        yield return Player.EffectExit(this);
        yield return new WaitForSeconds(0.3f);
        yield return ShowDungeonRewardIterator(_dungeon.CharacterMaster.Id, _dungeon.Id, FloorNumber);
        yield return ResultAdventureAsync();
    }

    private IEnumerator EscapeDungeonIterator(SkillEscapeDungeonType escapeType)
    {
        GameEnd(escapeType switch
        {
            SkillEscapeDungeonType.AllItems => DungeonResultType.EscapeWithAllItems,
            SkillEscapeDungeonType.OnlyEquipments => DungeonResultType.EscapeWithOnlyEquipments,
            _ => DungeonResultType.EscapeWithOnlyWeaponAndShield,
        });
        yield return ResultAdventureAsync();
    }

    internal IEnumerator ConfirmDownStairsIterator(GameState cancelState)
    {
        var answer = Ask(_dungeon.GetFloorType() switch
        {
            FloorType.Bottom => TermDefinition.DungeonPage.ConfirmDungeonComplete,
            FloorType.BeforeBoss => TermDefinition.DungeonPage.ConfirmBeforeBossDownStairs,
            _ => TermDefinition.DungeonPage.ConfirmDownStairs,
        });
        yield return answer;
        if (!answer.Result)
        {
            ChangeGameState(cancelState);
            yield break;
        }

        yield return LeaveFloor(FloorNumber + 1, isPlaySe: true);
    }

    /// <summary>By the stairs or through the ground.</summary>
    private IEnumerator LeaveFloor(int nextFloorNumber, bool isPlaySe)
    {
        if (IsBottomFloor)
        {
            _playTimer.Pause();
        }

        _dungeon.SetLapRecordSeconds(FloorNumber, _playTimer.ElapsedSeconds);
        if (IsPuzzleDungeon)
        {
            Analytics.CustomEvent($"ClearPuzzleDungeon {FloorNumber}");
        }

        if (IsBottomFloor)
        {
            yield return CompleteDungeonIterator();
            yield break;
        }

        yield return ShowDungeonRewardIterator(_dungeon.CharacterMaster.Id, _dungeon.Id, FloorNumber);
        MoveNextFloor(nextFloorNumber, isPlaySe, IsEnemyHouseVisited, isJustArrivedFromHome: false);
    }

    /// <summary>A gift for reaching this floor, once for each character.</summary>
    private IEnumerator ShowDungeonRewardIterator(int characterId, int dungeonId, int floorNumber)
    {
        if (!IsReplaying && _model.GetDungeonReward(characterId, dungeonId, floorNumber) is { } gift)
        {
            _model.OpenDungeonReward(gift.Id);
            yield return ShowDialog(DialogModelFactory.CreateOneTimeGiftItem(gift));
        }
    }

    private string GetAdventureResultContent(DungeonResultType resultType)
    {
        switch (resultType)
        {
            case DungeonResultType.GameClear:
                return string.Format(TermDefinition.AdventureResultDetailDialog.ClearDungeonFormat, _dungeon.DungeonName);
            case DungeonResultType.GiveUp or DungeonResultType.GiveUpInPuzzle:
                return "";
            case DungeonResultType.GameOver:
                var (format, culprit) = GetDeathReason(Player.DeathReason);
                return string.Format(format, _dungeon.DungeonName, FloorNumber, culprit);
            default:
                return string.Format(
                    TermDefinition.AdventureResultDetailDialog.EscapeDungeonFormat, _dungeon.DungeonName, FloorNumber);
        }
    }

    private (string Format, string? Culprit) GetDeathReason(DamageCause cause)
    {
        var id = cause.SourceMasterId;
        return cause.Type switch
        {
            CauseType.Poison => (TermDefinition.AdventureResultDetailDialog.PoisonDefeatPlayerFormat, null),
            CauseType.Hunger => (TermDefinition.AdventureResultDetailDialog.HungerDefeatPlayerFormat, null),
            CauseType.PlayerSelfDestruction =>
                (TermDefinition.AdventureResultDetailDialog.DefeatPlayerFormat, TermDefinition.DungeonPage.SelfDestruction),
            CauseType.Enemy =>
                (TermDefinition.AdventureResultDetailDialog.EnemyDefeatPlayerFormat, MasterGetter.FindEnemyMaster(id)?.Name),
            CauseType.Trap =>
                (TermDefinition.AdventureResultDetailDialog.TrapDefeatPlayerFormat, MasterGetter.FindTrapMaster(id)?.Name),
            CauseType.ItemMagic =>
                (TermDefinition.AdventureResultDetailDialog.MagicDefeatPlayerFormat, MasterGetter.FindItemMaster(id)?.Name),
            CauseType.ItemPotion =>
                (TermDefinition.AdventureResultDetailDialog.PotionDefeatPlayerFormat, MasterGetter.FindItemMaster(id)?.Name),
            CauseType.ItemWand =>
                (TermDefinition.AdventureResultDetailDialog.WandDefeatPlayerFormat, MasterGetter.FindItemMaster(id)?.Name),
            CauseType.ItemFood =>
                (TermDefinition.AdventureResultDetailDialog.FoodDefeatPlayerFormat, MasterGetter.FindItemMaster(id)?.Name),
            _ => (TermDefinition.AdventureResultDetailDialog.DefeatPlayerFormat, null),
        };
    }
}
