using System.Numerics;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.App;

/// <summary>What keys do while a window, a story scene or the next floor covers a run.</summary>
public sealed class CoveredRunTests : IDisposable
{
    private readonly DataFolder _folder = new();
    private readonly GameHost _host;

    public CoveredRunTests()
    {
        _host = new GameHost(_folder.Path, Device.Keyboard);
        _host.BeginRun();
    }

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void TheDashKeyEndsUnderAWindowOnlyTheDashThatItBegan()
    {
        var pad = _host.Run!.KeyPad;

        _host.Player.Hold(Key.C);
        _host.Loop.Step(5);
        Assert.True(pad.IsDashMode);
        _host.Hands.OpenMenu();
        _host.Await(TermDefinition.DungeonMenuDialog.ShowStatus);
        _host.Player.Release(Key.C);
        _host.Loop.Step(5);
        Assert.False(pad.IsDashMode);
        _host.Hands.Close();
        _host.Loop.Step(60);

        // The first click only brings the pad back, which has gone while keys were used.
        foreach (var isPressed in (bool[])[false, true])
        {
            _host.Player.Click(((RectTransform)_host.Loop.World.Find("Turn")!.Transform).WorldBounds.Center);
            _host.Loop.Step(60);
            Assert.Equal(isPressed, pad.IsDashMode);
        }

        _host.AwaitTurn();
        _host.Hands.OpenMenu();
        _host.Await(TermDefinition.DungeonMenuDialog.ShowStatus);
        _host.Player.Press(Key.C, frames: 60);
        Assert.True(pad.IsDashMode);
    }

    [Fact]
    public void NobodyIsHeardWaitingUnderTheBag()
    {
        var run = _host.Run!;
        Array.ForEach(run.ChooseEnemies(static _ => true), enemy => run.RemoveEnemy(enemy, DeathCauseType.System));
        _host.Player.Hold(Key.V);
        _host.Loop.Step(30);
        Assert.True(IsHeard());

        _host.Player.Press(Key.B);
        _host.Await(TermDefinition.DungeonItemSelectionDialog.Title);
        _host.Loop.Step(5);
        Assert.False(IsHeard());

        bool IsHeard() => _host.Scene.AudioPlayer.AudioSequencers.Any(static sound => sound.PlayList == SoundEffects.PlayerStepping);
    }

    /// <summary>Fast mode hurries blows, but nobody who reads.</summary>
    [Fact]
    public void AWindowWithinAnActKeepsItsPace()
    {
        var run = _host.Run!;
        var potion = DungeonItemFactory.CreateWithValue(
            run.Masters.Items.First(static item => item.Skill?.Id == SkillType.LevelUp), 0, null, ItemIdentificationType.All);
        run.Player.AddItem(potion);
        run.ExecutePlayerUseItem(potion, targetItemInReplay: null);
        _host.Loop.Step(5);
        Assert.Equal((GameState.Act, 1.25f), (run.GameState, Time.Speed));

        _host.StepUntil(() => _host.Scene.DialogManager.IsShowing);
        _host.Loop.Step(20);
        Assert.Equal((GameState.Act, 1), (run.GameState, Time.Speed));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GivingUpTakesMoreThanPressingOn(bool movesToOk)
    {
        _host.Hands.OpenMenu();
        _host.Await(TermDefinition.DungeonMenuDialog.GiveUp);
        _host.Player.Click(TermDefinition.DungeonMenuDialog.GiveUp);

        for (var question = 0; question < 2; question++)
        {
            _host.Loop.Step(Time.StepsPerSecond);
            if (movesToOk)
            {
                _host.Player.Press(Key.Right);
            }

            _host.Player.Press(Key.X);
        }

        _host.Loop.Step(3 * Time.StepsPerSecond);
        Assert.Equal(!movesToOk, _host.Run?.GameState == GameState.WaitInput);
    }

    /// <summary>Whoever falls in a fight still taps the keys that dash, or that step back.</summary>
    [Fact]
    public void AFallIsNotGivenAwayByStepBacks()
    {
        var meat = _host.Game.Masters.GetItem(1300)!;
        var hero = _host.Run!.Player;
        hero.AddItem(DungeonItemFactory.CreateWithValue(meat, 1, null, ItemIdentificationType.All));
        hero.HpData.Value = new HpData(0, 50);
        _host.Player.Press(Key.V);

        TapBefore(TermDefinition.Continuation.WatchAdvertisingMovie);
        _host.Player.Click(TermDefinition.DungeonMenuDialog.GiveUp);
        TapBefore(TermDefinition.DungeonItemRetrievalDialog.BringHome);
        _host.Player.Press(Key.X);

        _host.AwaitPart(meat.Name);

        void TapBefore(string answer)
        {
            for (var secondsLeft = 3; secondsLeft > 0; secondsLeft -= _host.Player.Texts.Contains(answer) ? 1 : 0)
            {
                _host.Player.Press(Key.C, frames: 4);
                _host.Loop.Step(8);
                _host.Player.Press(Key.Escape, frames: 4);
                _host.Loop.Step(8);
                _host.Player.Press(GamepadButtons.East, frames: 4);
                _host.Loop.Step(8);
                _host.Player.MovePointer(default, PointerButtons.Secondary);
                _host.Player.MovePointer(default);
                _host.Loop.Step(20);
            }

            Assert.Contains(answer, _host.Player.Texts);
        }
    }

    /// <summary>Whoever falls while he runs away still holds the arrow that would lead to the other answer.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFallIsNotGivenAwayByTheStepThatIsHeld(bool isDiagonal)
    {
        var hero = _host.Run!.Player;
        hero.HpData.Value = new HpData(0, 50);
        _host.Player.Press(Key.V);
        _host.Player.Hold(Key.Left);
        if (isDiagonal)
        {
            _host.Player.Hold(Key.Up);
        }

        _host.Await(TermDefinition.Continuation.WatchAdvertisingMovie);
        _host.Loop.Step(2 * Time.StepsPerSecond);

        // The two keys of a diagonal never come up together.
        _host.Player.Release(Key.Up);
        _host.Loop.Step(5);

        _host.Player.Press(Key.X);

        _host.StepUntil(() => hero.Hp > 0);
    }

    [Fact]
    public void NobodyIsHeardWaitingWhileTheFloorChanges()
    {
        _host.Player.Hold(Key.V);
        _host.StepUntil(IsWaitingHeard);

        _host.Run!.MoveNextFloor(2, isPlaySe: false, isEnteredEnemyHouseInCurrentFloor: false, isJustArrivedFromHome: false);

        Assert.False(IsWaitingHeard());
    }

    /// <summary>The first spell of its kind is explained in the middle of the act.</summary>
    [Fact]
    public void NobodyIsHeardWaitingUnderAWindow()
    {
        var run = _host.Run!;
        var moth = run.Masters.Enemys.First(static enemy => enemy is { SkillId: SkillType.Confusion, SkillConditionType: SkillConditionType.SameRoomInRange });
        moth.SkillInvokeProbability = 100;
        foreach (var enemy in run.GetEnemies().ToArray())
        {
            run.RemoveEnemy(enemy, DeathCauseType.System);
        }

        var hero = run.Player.Loc;
        var loc = Dirs.All.Select(dir => hero.Forward(dir, 2)).First(loc => run.Floor.IsSameRoom(loc, hero) && run.CanPlaceCharacter(loc, disallowWaterCell: true));
        run.PlaceEnemy(moth.Id, loc, Dir.S, isActImmediately: false);

        _host.Player.Hold(Key.V);
        _host.StepUntil(IsWaitingHeard);
        _host.StepUntil(() => _host.Scene.DialogManager.CurrentDialog is { IsLoaded: true });

        Assert.Equal(GameState.Act, run.GameState);
        Assert.False(IsWaitingHeard());
    }

    [Fact]
    public void SpaceTurnsAScenesPagesAndKeysMakeItsChoice()
    {
        const int SceneWithChoice = 20;
        AssetBundleAssetLoader.Add(DramaView.Template);
        _ = _host.Scene.GetDataBagValue<DramaManager>()!.Play(DramaCategory.Opening, SceneWithChoice, null, default);
        _host.StepUntil(() =>
        {
            _host.Player.Press(Key.Space);
            return _host.Player.Texts.Contains("A monster, surely");
        });
        _host.Loop.Step(30);

        _host.Player.Click(new Vector2(0, -300));
        _host.Hands.Choose("A monster, surely");

        _host.AwaitPart("inside your shirt");
    }

    private bool IsWaitingHeard() => _host.Loop.World.Roots.SelectMany(static root => root.GetComponentsInChildren<AudioSource>())
        .Any(static source => source.IsPlaying && source.Clip!.Name.Contains("player-stepping"));
}
