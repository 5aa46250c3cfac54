using System.Numerics;
using System.Reactive.Subjects;
using InGame;
using Selectable = Quarn.Selectable;

namespace Pelvane.Gloamvale;

/// <summary>
/// Tells when the game's buttons are pressed and let go, and lets them press what is on the screen. A button acts only on a
/// control that nothing covers.
/// </summary>
public sealed partial class GamePadController : QuarnBehaviour
{
    private static bool _isStickPushed;

    private readonly Dictionary<GamePad.ButtonBase, Subject<Null?>> _buttonDowns = [];
    private readonly Dictionary<GamePad.ButtonBase, Subject<Null?>> _buttonUps = [];
    private readonly Subject<Null?> _canceled = new();
    private bool _hasActed;
    private bool _wereButtonsSwapped;
    private QuarnObject? _selected;

    public GamePadController()
    {
        foreach (var button in GamePad.GetAllButtonTypes())
        {
            _buttonDowns[button] = new Subject<Null?>();
            _buttonUps[button] = new Subject<Null?>();
        }
    }

    /// <summary>Always true: the keyboard counts as a gamepad.</summary>
    public static bool IsConnected => GamePad.IsConnected;

    /// <summary>Whether buttons do anything at all.</summary>
    public static bool IsEnabled => IsConnected;

    /// <summary>Whether a direction is held at all, whatever covers the screen.</summary>
    public static bool IsAxisPushed => Stick.Length() > Threshold;

    /// <summary>Signals when the player steps back and no control on the screen does that.</summary>
    public IObservable<Null?> Canceled => _canceled;

    public Cursor Up { get; } = new();

    public Cursor Right { get; } = new();

    public Cursor Down { get; } = new();

    public Cursor Left { get; } = new();

    /// <summary>How far the stick has to be pushed. Once it is, less will do, since no hand keeps it quite still.</summary>
    private static float Threshold => _isStickPushed ? 0.2f : 0.3f;

    private static Vector2 Stick => new(GamePad.LeftHorizontal, GamePad.LeftVertical);

    public static bool ButtonPressed(GamePad.InGameButtonType type) => IsEnabled && GamePad.GetButton(new GamePad.InGameButton(type));

    /// <summary>Whether the button is held and presses the control, which is selected then.</summary>
    public static bool ButtonPressed(GamePad.InGameButtonType type, Selectable? btn)
    {
        if (!ButtonPressed(type) || !IsButtonClickable(btn))
        {
            return false;
        }

        btn?.Select();
        return true;
    }

    /// <summary>The direction of the stick or the keys; false while they rest or the control is covered.</summary>
    public static bool TryGetAxis(Selectable? btn, out Dir dir)
    {
        dir = Dir.N;
        var stick = Stick;
        if (!IsEnabled || !IsAxisPushed || !IsButtonClickable(btn))
        {
            return false;
        }

        // Eight parts of the circle, beginning half a part below west.
        ReadOnlySpan<Dir> parts = [Dir.W, Dir.SW, Dir.S, Dir.SE, Dir.E, Dir.NE, Dir.N, Dir.NW, Dir.W];
        var angle = MathF.Atan2(stick.Y, stick.X) * (180 / MathF.PI) + 180 + 22.5f;
        dir = parts[Math.Clamp((int)(angle / 45), 0, parts.Length - 1)];
        return !ButtonPressed(GamePad.InGameButtonType.InGameSkew) || dir is Dir.NE or Dir.SE or Dir.SW or Dir.NW;
    }

    /// <summary>Whether nothing covers the middle of the control. No control at all can always be clicked.</summary>
    public static bool IsButtonClickable(Selectable? btn) =>
        btn is null || (btn.IsInteractable && btn.Object.World.Events.IsTopmost(btn.Object, btn.RectTransform.WorldBounds.Center));

    /// <summary>From now on the player's options decide whether gamepads count.</summary>
    public void Initialize(OptionModel optionModel)
    {
        optionModel.IsUseGamePadChanged.Subscribe(static isUsed => GamePad.AcceptsGamepads = isUsed);
    }

    /// <summary>Signals each press; directions repeat while they are held. Null for a button that nothing presses.</summary>
    public IObservable<Null?>? ButtonDown(GamePad.ButtonBase type)
    {
        var stream = GetCursor(type)?.On ?? _buttonDowns.GetValueOrDefault(type);
        if (stream is null)
        {
            Log.Error($"ButtonDown Null {type}");
        }

        return stream;
    }

    /// <summary>Signals each release.</summary>
    public IObservable<Null?>? ButtonUp(GamePad.ButtonBase type)
    {
        var stream = _buttonUps.GetValueOrDefault(type);
        if (stream is null)
        {
            Log.Info($"ButtonUp Null {type}");
        }

        return stream;
    }

    protected override void Start() => Object.World.Events.NavigationInput = new GamePadNavigation();

    protected override void Update()
    {
        var hasSwapped = _wereButtonsSwapped != GamePad.IsSwapButtons;
        _wereButtonsSwapped = GamePad.IsSwapButtons;
        var hasMoved = Object.World.Events.Selected is { } selected && selected != _selected;
        _selected = Object.World.Events.Selected ?? _selected;
        if (GamePad.UpdateDevice() || hasSwapped || hasMoved)
        {
            foreach (var guide in Object.World.Roots.SelectMany(static root => root.GetComponentsInChildren<GamePadGuideView>(includeInactive: true)))
            {
                guide.Refresh();
            }
        }

        // The press that has swapped the buttons would now count as the other one.
        if (hasSwapped)
        {
            return;
        }

        _hasActed = false;
        foreach (var (button, presses) in _buttonDowns)
        {
            // Who steps back does nothing else. And the control that the press has confirmed already must not be answered by a second one.
            if (GamePad.GetButtonDown(button)
                && !(button is GamePad.MenuButton { Type: not GamePad.ButtonType.Cancel } && GamePadNavigation.IsLeaving)
                && !(button is GamePad.MenuButton { Type: GamePad.ButtonType.A } && Object.World.Events.HasConfirmed))
            {
                presses.OnNext(null);
            }
        }

        if (!_hasActed && GamePad.GetButtonDown(new GamePad.MenuButton(GamePad.ButtonType.Cancel)))
        {
            _canceled.OnNext(null);
        }

        foreach (var (button, releases) in _buttonUps)
        {
            if (GamePad.GetButtonUp(button))
            {
                releases.OnNext(null);
            }
        }

        _isStickPushed = IsAxisPushed;
        var events = Object.World.Events;
        Down.Update(events.IsHeldFreely(MoveDirection.Down));
        Up.Update(events.IsHeldFreely(MoveDirection.Up));
        Left.Update(events.IsHeldFreely(MoveDirection.Left));
        Right.Update(events.IsHeldFreely(MoveDirection.Right));
    }

    private Cursor? GetCursor(GamePad.ButtonBase type) => type switch
    {
        GamePad.DPadButton { Type: GamePad.DPadButtonType.Up } => Up,
        GamePad.DPadButton { Type: GamePad.DPadButtonType.Right } => Right,
        GamePad.DPadButton { Type: GamePad.DPadButtonType.Down } => Down,
        GamePad.DPadButton { Type: GamePad.DPadButtonType.Left } => Left,
        _ => null,
    };
}
