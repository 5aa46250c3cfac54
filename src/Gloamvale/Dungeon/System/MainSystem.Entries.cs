using System.Collections;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.UI.Controls;

namespace InGame;

/// <content>
/// How the dungeon page starts a run. Each task ends when the run is over for the page; what came of it stands in the
/// result manager.
/// </content>
public sealed partial class MainSystem
{
    /// <summary>The rules by which a run is played, as its records name them.</summary>
    public const int CurrentSaveDataVersion = 19;

    private (Action Action, int Frame, int Frames)? _pressed;

    // Whether a step that was pressed before it is still to come.
    private bool _isStepFirst;

    public Task StartDungeonAsync(
        int saveDataVersion,
        DungeonPageModel model,
        InterruptionManager interruptionManager,
        ReplayManager replayManager,
        DungeonResultManager dungeonResultManager,
        CancellationToken ct)
    {
        Setup(model, interruptionManager, dungeonResultManager, replayManager, ct);
        return Execute(InitializeDungeonIterator(saveDataVersion));
    }

    public Task ContinueDungeonAsync(
        int saveDataVersion,
        DungeonPageModel model,
        InterruptionManager interruptionManager,
        ReplayManager replayManager,
        DungeonResultManager dungeonResultManager,
        CancellationToken ct)
    {
        Setup(model, interruptionManager, dungeonResultManager, replayManager, ct);
        var data = interruptionManager.Read() ?? throw new InvalidOperationException("No run is suspended. Start a new one.");
        return Execute(RestoreFloor(saveDataVersion, data));
    }

    /// <summary>The same component may show one replay after the other, with the same token.</summary>
    public Task ReplayDungeonAsync(
        int saveDataVersion,
        DungeonPageModel model,
        InterruptionManager interruptionManager,
        ReplayManager replayManager,
        CancellationToken ct)
    {
        if (MasterGetter is null)
        {
            Setup(model, interruptionManager, null, replayManager, ct);
        }

        _model = model;
        _executeTcs = new TaskCompletionSource();
        ReplayManager = replayManager;
        KeyPad.TurnOffDash();
        return Execute(RestoreFloor(saveDataVersion, replayManager.CreateDungeonInterruptionData()));
    }

    public Task StartExpeditionAsync(
        DungeonPageModel model, ExpeditionResult expeditionResult, InterruptionManager interruptionManager, CancellationToken ct)
    {
        Setup(model, interruptionManager, null, new ReplayManager(), ct);
        return Execute(PlayScene(
            Masters.GetCharacter(expeditionResult.Character.CharacterMasterId)!, () => MoveExpeditionFloor(Masters, expeditionResult)));
    }

    public Task StartOpeningAsync(DungeonPageModel model, InterruptionManager interruptionManager, CancellationToken ct)
    {
        Setup(model, interruptionManager, null, new ReplayManager(), ct);
        return Execute(PlayScene(Masters.Characters.First(), MoveOpeningFloor));
    }

    private void Setup(
        DungeonPageModel model,
        InterruptionManager interruptionManager,
        DungeonResultManager? dungeonResultManager,
        ReplayManager replayManager,
        CancellationToken ct)
    {
        _model = model;
        _interruptionManager = interruptionManager;
        _dungeonResultManager = dungeonResultManager;
        ReplayManager = replayManager;
        NavigationToken = ct;
        MasterGetter = new MasterGetter(Masters);
        _dungeonAchievementRecorder = new DungeonAchievementRecorder(GalleryModel);
        _messageManager = new MessageManager(this, MessageView);
        Config.DamageMinCoefficient = DungeonSettingMaster.DamageMinCoefficient;
        Config.DamageMaxCoefficient = DungeonSettingMaster.DamageMaxCoefficient;
        Global.KinemoraView = this.GetDataBagValue<Transform>("KinemoraCameraView")!;
        SetupAllLayer();
        SetupKeyPad();
        Run(UpdateIterator());
    }

    private void SetupKeyPad()
    {
        Disposables.Add(KeyPad.Item.Subscribe(_ => DoInTurn(() => Run(_menus.OnClickItemButtonIterator(isCrystal: false, NavigationToken)))));
        Disposables.Add(KeyPad.Crystal.Subscribe(_ => DoInTurn(() => Run(_menus.OnClickItemButtonIterator(isCrystal: true, NavigationToken)))));
        Disposables.Add(KeyPad.OpenMenu.Subscribe(_ => DoInTurn(() => Run(_menus.ShowOtherMenuDialogIterator(NavigationToken)))));
        Disposables.Add(KeyPad.Shoot.Subscribe(_ => DoInTurn(ExecutePlayerShoot, Time.StepsPerSecond / 4)));
        Disposables.Add(KeyPad.ObserveSearch.Subscribe(_ =>
            DoInTurn(() => Run(_menus.ShowFootCommandWindow(PlayEmptyActionUnlessExecuted, NavigationToken)))));
        Disposables.Add(KeyPad.Dash.Subscribe(ToggleDashButton));
        Disposables.Add(KeyPad.AiDashModeChanged.Subscribe(_ =>
        {
            SetupAutoDashMode(!KeyPad.IsAIDashMode, _dungeon);
            KeyPad.ShowKeypadIcon(GamePadController.IsEnabled);
        }));
        Disposables.Add(OptionModel.IsLeftHandedChanged.Subscribe(KeyPad.SetupKeyPad));
        Disposables.Add(OptionModel.IsUseGamePadChanged.Subscribe(_ => KeyPad.ShowKeypadIcon(GamePadController.IsEnabled)));
        Disposables.Add(OptionModel.DashModeChanged.Subscribe(KeyPad.SetupDashModeDisabled));
        Disposables.Add(OptionModel.SwapButtonsChanged.Subscribe(_ => KeyPad.ShowKeypadIcon(GamePadController.IsEnabled)));

        void PlayEmptyActionUnlessExecuted(bool wasExecuted)
        {
            if (!wasExecuted)
            {
                this.Play(SoundEffects.EffectEmptyAction);
            }
        }
    }

    /// <summary>Keeps what is pressed within a turn until the next one: while a direction is held, the run never waits.</summary>
    /// <param name="action">Opens a window, or shoots.</param>
    /// <param name="frames">How long it is kept. Monsters may take their time, but a shot must still be meant.</param>
    private void DoInTurn(Action action, int frames = int.MaxValue)
    {
        // Entering the state as usual would ask the keys first, and the one that turns is still held.
        if (_gameState == GameState.ChangeInDirection)
        {
            Player.HideDirection();
            _gameState = GameState.WaitInput;
        }

        // Whoever presses again begins anew.
        Object.World.Events.ForgetWaitingMoves();
        _pressed = (action, Time.FrameCount, frames);
        _isStepFirst = true;
    }

    private bool DoWhatWasPressed()
    {
        var pressed = _pressed;
        _pressed = null;

        // Whoever has gone on striking has given it up, and his next blow would choose something in the bag. After an arrow it may be meant to.
        var isChoosing = Object.World.Events.HasWaitingMove;
        if (pressed is not { } press
            || Time.FrameCount - press.Frame > press.Frames
            || KeyPad.Attack.PressFrame > press.Frame + Time.StepsPerSecond / (isChoosing ? 1 : 4))
        {
            return false;
        }

        // The step that was asked for first takes time, too.
        if (_isStepFirst)
        {
            _pressed = press with { Frame = Time.FrameCount };
            return false;
        }

        // A run that steers itself must not go on when the bag closes.
        _control.IsDashStopped = true;
        press.Action();
        return true;
    }

    private void ToggleDashButton(bool isDashMode)
    {
        if (KeyPad.DashIcons is [var off, var on, ..])
        {
            off.Object.ActiveSelf = !isDashMode;
            on.Object.ActiveSelf = isDashMode;
        }
    }

    /// <summary>The choice holds for the next run too.</summary>
    private void SetupAutoDashMode(bool aiDashEnable, Dungeon dungeon)
    {
        KeyPad.AutoDashInvalid = dungeon.IsPuzzle;
        KeyPad.IsAIDashMode = aiDashEnable && !KeyPad.AutoDashInvalid;
        if (!KeyPad.AutoDashInvalid)
        {
            OptionModel.DefaultIsAutoDash = KeyPad.IsAIDashMode;
        }
    }

    private async Task Execute(IEnumerator start)
    {
        await TaskHelper.StartCoroutine(start, NavigationToken, this);
        await _executeTcs.Task.WaitAsync(NavigationToken);
    }

    /// <summary>Lets a character act in a scene outside the dungeons, in a run that is thrown away.</summary>
    private IEnumerator PlayScene(CharacterMaster character, Func<IEnumerator> moveFloor)
    {
        _dungeon = CreateDungeon(Masters.Dungeons.First(), character, initialItemIdCounter: 0, isStartFromCheckpoint: false);
        _player = PlayerFactory.Create(
            CurrentSaveDataVersion, character, Loc.Zero, MasterGetter, level: 1, isSkinDiving: false, boostAbility: null);
        yield return InitializePlayerIterator(Player, null, [], [], null, isFromInterruption: false);
        UIView.Init(_dungeon, Player, IsReplaying, this);
        SetupAutoDashMode(OptionModel.DefaultIsAutoDash, _dungeon);
        yield return moveFloor();
    }

    private Dungeon CreateDungeon(DungeonMaster master, CharacterMaster character, int initialItemIdCounter, bool isStartFromCheckpoint) => new(
        master,
        character,
        Masters.Items,
        Masters.Aliass.First(),
        initialItemIdCounter,
        floorGenerationRandomSeed: _model.Seed,
        gameLogicRandomState: null,
        DungeonSettingMaster.ActionLimitInfos,
        DungeonSettingMaster.GuardianEvents,
        isStartFromCheckpoint);
}
