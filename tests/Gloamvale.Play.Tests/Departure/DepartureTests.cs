using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.UI;
using Quarn;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonConfirmationDialog;

namespace Gloamvale.Play.Tests.Departure;

public sealed class DepartureTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Theory]
    [InlineData(true, 20, 0, SelectDungeonNavigationType.GoForward, 20)]
    [InlineData(true, 21, 50, SelectDungeonNavigationType.MyBag, 21)]
    [InlineData(false, 0, 0, SelectDungeonNavigationType.GoForward, 0)]
    [InlineData(false, 3, 2, SelectDungeonNavigationType.MyBag, 3)]
    [InlineData(false, 3, 3, SelectDungeonNavigationType.GoForward, 0)]
    public void NobodyGoesWithMoreThanTheDungeonAdmits(bool admitsItems, int carried, int freePlaces, SelectDungeonNavigationType way, int left)
    {
        var dungeon = Find(dungeon => dungeon is { IsTutorial: false, IsPuzzle: false, IsBossRush: false } && dungeon.CanBringItem == admitsItems);
        _home.Own(_home.Loaves(carried), _home.Loaves(_home.Items.StorehouseCapacity - freePlaces));
        var answer = Depart(dungeon);

        _home.Click(TermDefinition.Common.Decide);
        _home.Click(way == SelectDungeonNavigationType.MyBag ? [Terms.SortItems] : left < carried ? [Terms.SendToStorehouse, TermDefinition.Common.Close] : []);

        Assert.Equal(new DungeonSelectionResult(way), _home.Answer(answer));
        Assert.Equal((left, carried - left - freePlaces), (_home.Bag.Length, -_home.Items.StorehouseFreeSpace));
    }

    [Fact]
    public void EnterSetsOutInsteadOfOpeningTheFirstItem()
    {
        _home.Own(_home.Loaves(3), []);
        var answer = Depart(Find(static dungeon => dungeon is { IsTutorial: false, CanBringItem: true }));

        _home.Player.Press(Key.Enter);

        Assert.Equal(SelectDungeonNavigationType.GoForward, _home.Answer(answer).NavigationType);
    }

    [Fact]
    public void ABossRushBeginsAtItsOwnLevel()
    {
        var rush = Find(static dungeon => dungeon is { IsBossRush: true, InitialLevel: > 1 });
        var answer = Depart(rush);

        _home.Click(TermDefinition.Common.Decide);

        Assert.Equal(new DungeonSelectionResult(SelectDungeonNavigationType.GoForward, 1, rush.InitialLevel!.Value), _home.Answer(answer));
    }

    [Fact]
    public void SteppingBackFromTheCheckpointOrItsAdviceStartsNothing()
    {
        var dungeon = Find(static dungeon => dungeon.Checkpoint is not null);
        _home.SetRecord(dungeon, new() { CompletedFloorNumber = dungeon.FloorCount });
        var answer = Depart(dungeon);
        var checkpoint = string.Format(TermDefinition.DungeonCheckpointDialog.CheckpointStartFormat, dungeon.Checkpoint!.FloorNumber);

        _home.Click(TermDefinition.Common.Confirmation, checkpoint, TermDefinition.Common.Back, TermDefinition.Common.Back);
        Assert.Equal(1, _home.OpenWindows);
        _home.Click(TermDefinition.Common.Confirmation, TermDefinition.DungeonCheckpointDialog.FirstFloorStart);

        Assert.Equal(new DungeonSelectionResult(SelectDungeonNavigationType.GoForward, 1, 1), _home.Answer(answer));
    }

    [Fact]
    public void APuzzleOpensTheNextAndWaitsForAnEmptyBag()
    {
        var puzzle = Find(static dungeon => dungeon.IsPuzzle);
        _home.SetRecord(puzzle, new() { CompletedFloorNumber = 1 });
        var sword = _home.Some(ItemCategoryType.Weapon);
        _home.Own([.. _home.Loaves(2), sword], _home.Loaves(_home.Items.StorehouseCapacity - 2));
        var answer = _home.Show<DungeonSelectionResult>(_home.Dialogs.CreatePuzzleFloorSelection(puzzle.Id));

        _home.Click(Floor(3));
        Assert.Contains(TermDefinition.PuzzleFloorSelectionDialog.Locked, _home.Player.Texts);
        _home.Click(TermDefinition.Common.Close, Floor(2), TermDefinition.Common.Ok, Terms.SendToStorehouse, Terms.SortItems);

        Assert.Equal(new DungeonSelectionResult(SelectDungeonNavigationType.MyBag), _home.Answer(answer));
        Assert.Equal([sword.Name], _home.Bag);
        Assert.Equal(0, _home.Items.StorehouseFreeSpace);

        static string Floor(int number) => string.Format(TermDefinition.PuzzleFloorSelectionContent.FloorNumberFormat, number);
    }

    [Fact]
    public void OnlyOpenDungeonsAreListedAndTheirTrophiesShowWhatWasDone()
    {
        var (golden, rainbow) = (Find(static dungeon => dungeon.IsNormal), Find(static dungeon => dungeon.IsBossRush));
        var locked = Find(static dungeon => dungeon is { IsPuzzle: true, UnlockCondition: not null });
        _home.Game.Change(SyncDifference.Update(nameof(SyncRepository.DungeonRecords), new ActionRecordDungeon { MasterId = locked.Id }));
        _home.SetRecord(golden, new() { AchievedCount = 12345, Sealed = SealType.All });
        _home.SetRecord(rainbow, new() { AchievedCount = 1, Sealed = SealType.All });
        var answer = _home.Show<DungeonMaster>(_home.Dialogs.CreateDungeonSelection());

        Assert.DoesNotContain(locked.DungeonName, _home.Player.Texts);
        Assert.Equal([("icon_trophy", true), ("icon_trophy", false), ("icon_trophy", false)], GetTrophies(golden));
        Assert.Equal([("icon_trophy_rainbow", true)], GetTrophies(rainbow));

        _home.Click(golden.DungeonName);
        Assert.Contains(string.Format(TermDefinition.Common.CountFormat, "12,345"), _home.Player.Texts);
        _home.Click(TermDefinition.Common.Back, rainbow.DungeonName, TermDefinition.Common.Confirmation);
        Assert.Same(rainbow, _home.Answer(answer));

        (string, bool)[] GetTrophies(DungeonMaster dungeon) =>
        [
            .. _home.FindAll<DungeonSelectionContent>().Single(row => ((DungeonSelectionContentModel)row.DataContext!).Master == dungeon)
                .Object.GetComponentsInChildren<Image>()
                .Where(static image => image.Object.Name == "Trophy")
                .Select(static image => (image.Sprite!.Name, image.Color == Color.White)),
        ];
    }

    [Fact]
    public void CharactersAreComparedAndALockedOneTellsHowToWinThem()
    {
        var (present, other) = (_home.Game.Masters.Characters.First(), _home.Game.Masters.Characters.Last());
        var answer = _home.Show<CharacterSelectionResult>(_home.Dialogs.CreateCharacterSelection(null, present.Id, other.Id));
        Assert.Contains($"{other.InitialHp} ({other.InitialHp - present.InitialHp:+0;-0})", _home.Player.Texts);

        _home.Click(TermDefinition.CharacterSelectionDialog.Unlock);
        Assert.Equal(2, _home.OpenWindows);
        _home.Click(TermDefinition.Common.Close);
        _home.Game.CharacterModel.UnlockCharacter(other.Id);
        _home.Click(TermDefinition.Common.Change);

        Assert.Equal(CharacterSelectionResult.ChangeCharacter(other.Id), _home.Answer(answer));
    }

    [Fact]
    public void ADungeonThatAdmitsNobodyOffersOnlyTheWayBack()
    {
        var dungeon = Find(static dungeon => dungeon.IsNormal);
        dungeon.ApprovedCharacterIds = [];
        var answer = _home.Show<CharacterSelectionResult>(_home.Dialogs.CreateCharacterSelection(dungeon.Id, _home.HeroId));

        foreach (var key in (Key[])[Key.B, Key.X, Key.Right, Key.Left])
        {
            _home.Player.Press(key);
        }

        Assert.Contains(TermDefinition.CharacterSelectionDialog.ThereAreNoSelectableCharacters, _home.Player.Texts);
        _home.Click(TermDefinition.Common.Back);
        Assert.Equal(CharacterSelectionResult.Close(), _home.Answer(answer));
    }

    [Fact]
    public void TheHatThatIsWornComesOffOnlyAfterAQuestion()
    {
        var hat = _home.Game.Masters.GetCharacter(_home.HeroId)!.HeadgearItemMasters!.First()!;
        _home.Game.Change(SyncDifference.Add(nameof(SyncRepository.AcquiredItemIds), new Id(hat.Id)));
        _home.Items.EquipHeadgear(_home.HeroId, hat.Id);
        _home.Show<object>(_home.Dialogs.CreateHeadgearSelection(_home.HeroId));

        _home.Click(hat.Name, TermDefinition.Common.Cancel);
        Assert.Equal(hat, _home.Items.GetEquippedHeadgear(_home.HeroId));
        _home.Click(hat.Name, TermDefinition.Common.Ok);

        Assert.Null(_home.Items.GetEquippedHeadgear(_home.HeroId));
        Assert.Equal(0, _home.OpenWindows);
    }

    [Fact]
    public void TheWindowOfHatsCanTurnToAnotherHero()
    {
        var other = _home.Game.Masters.Characters.Last();
        var hat = other.HeadgearItemMasters!.Last()!;
        _home.Game.Change(SyncDifference.Add(nameof(SyncRepository.AcquiredItemIds), new Id(hat.Id)));
        var model = _home.Dialogs.CreateHeadgearSelection(_home.HeroId);
        _home.Show<object>(model);
        Assert.DoesNotContain(hat.Name, _home.Player.Texts);

        model.SelectedCharacterMasterId = other.Id;
        model.Invalidate();
        _home.Settle();
        Assert.Contains(hat.Name, _home.Player.Texts);
    }

    [Fact]
    public void AHiddenFigureMayChangeItsEquipmentAndOnlyTheLatestHearsDrags()
    {
        _home.Show<CharacterSelectionResult>(_home.Dialogs.CreateCharacterSelection(null, _home.HeroId));
        _home.Player.Press(Key.Right);
        _home.Player.Press(Key.Left);
        var figure = Assert.Single(_home.FindAll<RenderCharacterView>());
        Assert.Single(figure.Object.GetComponentsInChildren<IDragHandler>());

        figure.HideCharacter();
        ((RenderCharacterViewModel)figure.DataContext!).UpdateEquipment(_home.Some(ItemCategoryType.Weapon), null, null);
        _home.Settle();

        Assert.Empty(_home.Host.TakeErrors());
    }

    [Fact]
    public void ARankingLeadsToARunAndItsMedalsToTheirNames()
    {
        var dungeon = Find(static dungeon => dungeon.IsNormal);
        var run = new AdventureResult { DungeonMasterId = dungeon.Id, CharacterMasterId = _home.HeroId, ResultContent = "", Sealed = SealType.Potion | SealType.Weapon };
        _home.Game.DungeonModel.RankingStorage.Add(run.With(_home.Game.Masters));
        var answer = _home.Show<int?>(_home.Dialogs.CreateRankingSelection());
        Assert.Single(_home.FindAll<DungeonSelectionContent>());
        _home.Click(dungeon.DungeonName);
        Assert.Equal(dungeon.Id, _home.Answer(answer));

        _home.Show<AdventureResultDetailDialogResult>(_home.Dialogs.CreateAdventureResultDetail(run, protectButtonEnabled: false));
        _home.Player.Click(_home.Host.Loop.World.Find("Trophies")!.RectTransform.WorldBounds.Center);
        _home.Settle();

        var lit = Assert.Single(_home.FindAll<SealedDetailDialog>()).Object.GetComponentsInChildren<Text>()
            .Where(static text => text.Object.Name == "Description" && text.Color == Palette.Text);
        Assert.Equal(
            [TermDefinition.SealedDetailDialog.SealedWeaponDescription, TermDefinition.SealedDetailDialog.SealedPotionDescription], lit.Select(static text => text.Content));
    }

    private DungeonMaster Find(Func<DungeonMaster, bool> isWanted) => _home.Game.Masters.Dungeons.First(isWanted);

    private Task<DungeonSelectionResult> Depart(DungeonMaster dungeon) =>
        _home.Show<DungeonSelectionResult>(_home.Dialogs.CreateDungeonConfirmation(dungeon.Id, _home.HeroId));
}
