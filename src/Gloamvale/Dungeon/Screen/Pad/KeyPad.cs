using System.Reactive;
using Pelvane.Gloamvale.Common.Tutorial;
using PvCommon;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>The buttons with which a run is played. Keys and gamepads press them too.</summary>
public sealed partial class KeyPad : CommonView
{
    private const int Directions = 8;

    /// <summary>How long before the hero's turn he may be told to strike or to wait.</summary>
    private const int EarlyFrames = Time.StepsPerSecond / 5;

    private readonly LastingSubject<Unit> _aiDashMode = new();
    private readonly LastingSubject<Unit> _openMenu = new();
    private readonly LastingSubject<bool> _shoot = new();
    private readonly LastingSubject<bool> _item = new();
    private readonly LastingSubject<bool> _crystal = new();
    private readonly LastingSubject<bool> _dash = new();
    private readonly LastingSubject<bool> _search = new();
    private readonly DirectionSettler _settler = new();
    private bool _isAcceptBtnDirClicked;
    private bool _isDashModeDisabled;
    private bool _isDashKeyHeld;

    public bool IsDashMode { get; private set; }

    /// <summary>Whether the player is led along passages and through rooms.</summary>
    public bool IsAIDashMode
    {
        get;
        set
        {
            field = value;
            _aiDashOn.Object.ActiveSelf = value;
        }
    }

    /// <summary>Whether this run has no automatic dash.</summary>
    public bool AutoDashInvalid { get; set; }

    public KeyPadInputType PrevInputType { get; private set; }

    public KeyPadInputType CurrInputType { get; private set; }

    public Dir PrevDir { get; private set; }

    public Dir CurrDir { get; private set; }

    public ButtonBase Attack => _attackButton;

    public ButtonBase Map => _mapButton;

    public ButtonBase Step => _stepButton;

    public ButtonBase Search => _searchButton;

    public IObservable<bool> Item => _item;

    public IObservable<bool> Crystal => _crystal;

    public IObservable<bool> Shoot => _shoot;

    public IObservable<bool> ObserveSearch => _search;

    public IObservable<Unit> OpenMenu => _openMenu;

    /// <summary>Tells the new dash mode.</summary>
    public IObservable<bool> Dash => _dash;

    public IObservable<Unit> AiDashModeChanged => _aiDashMode;

    /// <summary>Whether a window or a story scene lies over the pad.</summary>
    public bool IsCovered => !GamePadController.IsButtonClickable(_turnButton);

    /// <summary>Whether a direction has been pressed that has not led to anything yet. A blow or a shot goes that way.</summary>
    public bool IsStepComing => _settler.IsStepComing;

    /// <summary>Whether the bag or another window opens with the next turn. What is pressed meanwhile chooses in it, and is no step.</summary>
    public bool IsWindowComing { get; set; }

    /// <summary>Whether a press that strikes or waits is still to be taken.</summary>
    public bool IsActComing => _attackButton.IsNew(EarlyFrames) || _stepButton.IsNew(EarlyFrames);

    /// <summary>Whether the player attacks: the button is held, or was pressed a moment ago. Each press is told once.</summary>
    public bool TakeAttack() => _attackButton.TakePress(EarlyFrames) || _attackButton.Pressed;

    /// <summary>Whether the player begins to wait. Each press is told once.</summary>
    public bool TakeStep() => _stepButton.TakePress(EarlyFrames);

    /// <summary>Asks for a step. Each call remembers the last answer, which tells whether the player began anew.</summary>
    public bool IsMove(out Dir dir)
    {
        var taken = _settler.Take();
        dir = taken ?? Dir.N;
        (PrevInputType, CurrInputType) = (CurrInputType, taken is null ? KeyPadInputType.None : KeyPadInputType.Move);
        (PrevDir, CurrDir) = (CurrDir, dir);
        return taken is not null;
    }

    /// <summary>A hero who sleeps or runs by himself for some turns must not take the step that was tapped in the first one.</summary>
    public void ForgetTap() => _settler.ForgetTap();

    /// <summary>Whether a direction is held, without taking note of it.</summary>
    public bool IsMoveButtonPressed() => TryGetMove(out _);

    public bool TryGetMove(out Dir dir) =>
        GamePadController.TryGetAxis(_turnButton, out dir) || TryFind(static button => button.Pressed && button.InPointer, out dir);

    /// <summary>Whether the player turns on the spot, and where to.</summary>
    /// <param name="dir">The direction chosen.</param>
    /// <param name="isWaiting">Whether the player has still to choose one.</param>
    public bool IsDirection(out Dir dir, out bool isWaiting)
    {
        isWaiting = false;
        dir = Dir.N;
        if (!_turnButton.Pressed)
        {
            if (!_isAcceptBtnDirClicked)
            {
                _turnButton.CancelNavigation();
            }

            _isAcceptBtnDirClicked = true;
            return false;
        }

        if (_settler.Meant is not null || TryFind(static button => button.InPointer, out dir))
        {
            dir = _settler.Meant ?? dir;

            // Around a hidden button, the frame would hang over the floor.
            Object.World.Events.Selected = _isRow ? null : _directionButtons[(int)dir].Object;
            _isAcceptBtnDirClicked = false;
            return true;
        }

        Object.World.Events.Selected = null;
        isWaiting = true;
        return true;
    }

    /// <summary>Mirrors the pad for left-handed players.</summary>
    public void SetupKeyPad(bool isLeftHanded)
    {
        _isMirrored = isLeftHanded;
        Arrange();
        SetNavigationLayout(isLeftHanded);
    }

    public void SetNavigationLayout(bool isLeftHanded) => _itemButton.SetNavigationLayout(isLeftHanded);

    /// <summary>Shows or hides which key presses which button.</summary>
    public void ShowKeypadIcon(bool isShown)
    {
        foreach (var button in (ButtonBase[])[_mapButton, _stepButton, _attackButton, _itemButton, _crystalButton, _menuButton, _shootButton, _searchButton])
        {
            GamePadController.ShowIcon(button.Object, isShown);
        }
    }

    /// <summary>Follows the option that forbids to dash.</summary>
    public void SetupDashModeDisabled(bool isDisabled)
    {
        _isDashModeDisabled = isDisabled;
        if (isDisabled)
        {
            TurnOffDash();
        }
    }

    /// <summary>Makes room while the map is enlarged.</summary>
    public void ShowSideButtons(bool isShown)
    {
        foreach (var button in (ButtonBase[])[_searchButton, _stepButton, _menuButton])
        {
            button.Object.ActiveSelf = isShown;
        }

        _aiDashButton.Object.ActiveSelf = isShown && IsDashMode && !AutoDashInvalid;
    }

    public void TurnOffDash()
    {
        if (IsDashMode)
        {
            ToggleDashButton();
        }
    }

    public void StartNavigationDirButton() =>
        _turnButton.SetNavigation(TutorialNavigationView.NavigationType.Square, isLeftHanded: false, null);

    public void StartNavigationAttackButton() =>
        _attackButton.SetNavigation(TutorialNavigationView.NavigationType.Circle, isLeftHanded: false, null);

    public void StartNavigationItemButton(bool isLeftHanded)
    {
        // The balloon reaches over the buttons above.
        _itemButton.Transform.SetAsLastSibling();
        _itemButton.SetNavigation(TutorialNavigationView.NavigationType.Circle, isLeftHanded, TermDefinition.KeyPad.NavigationItem);
    }

    public void CancelNavigationItemButton() => _itemButton.CancelNavigation();

    protected override void StartInternal()
    {
        base.StartInternal();
        _turnButton.Clicked += () =>
        {
            if (_isAcceptBtnDirClicked && !_isDashModeDisabled)
            {
                ToggleDashButton();
            }
        };
        _aiDashButton.Clicked += () => _aiDashMode.OnNext(default);
        if (this.GetDataBagValue<GamePadController>() is not { } controller)
        {
            return;
        }

        GamePadController.ShowIcon(new GamePad.InGameButton(GamePad.InGameButtonType.InGameMap), _mapButton.Object, ignoreLayout: true);
        GamePadController.ShowIcon(new GamePad.InGameButton(GamePad.InGameButtonType.InGameStep), _stepButton.Object, ignoreLayout: true);
        GamePadController.ShowIcon(new GamePad.InGameButton(GamePad.InGameButtonType.InGameAttack), _attackButton.Object, ignoreLayout: true);
        Bind(GamePad.InGameButtonType.InGameItem, _itemButton, () => _item.OnNext(false));
        Bind(GamePad.InGameButtonType.InGameCrystal, _crystalButton, () => _crystal.OnNext(false));
        Bind(GamePad.InGameButtonType.InGameMenu, _menuButton, () => _openMenu.OnNext(default));
        Bind(GamePad.InGameButtonType.InGameShoot, _shootButton, () => _shoot.OnNext(false));
        Bind(GamePad.InGameButtonType.InGameSearch, _searchButton, () => _search.OnNext(false));

        // Held on a gamepad, toggled on the screen.
        var dash = new GamePad.InGameButton(GamePad.InGameButtonType.InGameDash);
        Disposables.Add(controller.ButtonDown(dash, _turnButton, BeginHeldDash));
        Disposables.Add(controller.ButtonUp(dash, (Button?)null, EndHeldDash));
        Disposables.Add(controller.ButtonDown(new GamePad.InGameButton(GamePad.InGameButtonType.InGameSkew), (Button?)null, () =>
        {
            if (IsDashMode)
            {
                _aiDashMode.OnNext(default);
            }
        }));
        PlaceKeyCaps();

        // The map hides some of the buttons, but their keys still count.
        void Bind(GamePad.InGameButtonType type, ButtonBase button, Action pressed)
        {
            button.Clicked += pressed;
            Disposables.Add(controller.ButtonDown(new GamePad.InGameButton(type), _turnButton, pressed));
            GamePadController.ShowIcon(new GamePad.InGameButton(type), button.Object, ignoreLayout: true);
        }
    }

    protected override void Update()
    {
        var isMoving = TryGetMove(out var dir);
        _settler.Update(isMoving && !IsWindowComing ? dir : null, isKeptBack: GamePadController.IsAxisPushed && !isMoving);

        // A direction that aims, or that a map or a window has come between, must not become a step later.
        if (_turnButton.Pressed || _mapButton.Pressed || (_settler.HasTap && IsCovered))
        {
            _settler.Spend();
        }

        FollowDevice();
    }

    private void BeginHeldDash()
    {
        _isDashKeyHeld = true;
        if (!IsDashMode)
        {
            ToggleDashButton();
        }
    }

    /// <summary>Counts under a window too. The same key closes windows, and such a press ends no dash.</summary>
    private void EndHeldDash()
    {
        if (_isDashKeyHeld)
        {
            _isDashKeyHeld = false;
            TurnOffDash();
            _settler.Halt();
        }
    }

    private void ToggleDashButton()
    {
        IsDashMode = !IsDashMode;
        _dash.OnNext(IsDashMode);
        if (!AutoDashInvalid)
        {
            _aiDashButton.Object.ActiveSelf = IsDashMode;
        }
    }

    private bool TryFind(Func<ButtonBase, bool> isChosen, out Dir dir)
    {
        for (var i = 0; i < Directions; i++)
        {
            if (isChosen(_directionButtons[i]))
            {
                dir = (Dir)i;
                return true;
            }
        }

        dir = Dir.N;
        return false;
    }
}
