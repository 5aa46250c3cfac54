using Pelvane.Gloamvale.Common.Tutorial;
using PvCommon.Support.Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>A button that can be asked whether it is held: by a pointer, or by its button of the gamepad.</summary>
public class ButtonBase : Button
{
    private bool _isMeant;
    private TutorialNavigationView? _tutorialNavigationView;

    public ButtonBase()
    {
        DefaultColors = ColorBlock.Default with { Pressed = new Color(0.7f, 0.7f, 0.7f), Selected = Color.White, FadeSeconds = 0.1f };
        RestButtonColor();
        TintsWhole = true;
    }

    /// <summary>What holds it down on a gamepad or the keyboard.</summary>
    public GamePad.InGameButtonType? ButtonNo { get; set; }

    public bool Pressed => PointerPressed || GamepadPressed;

    public bool PointerPressed { get; private set; }

    public bool GamepadPressed => _isMeant && ButtonNo is { } type && GamePadController.ButtonPressed(type) && GamePadController.IsButtonClickable(this);

    /// <summary>When it went down last, until that press is taken.</summary>
    public int? PressFrame { get; private set; }

    /// <summary>Whether a pointer is over it, also one that was pressed elsewhere.</summary>
    public bool InPointer { get; private set; }

    protected override bool IsDown => base.IsDown || GamepadPressed;

    /// <summary>Whether a press is still to be taken that lasts, or began within the last frames.</summary>
    public bool IsNew(int frames) => PressFrame is { } frame && (Pressed || Time.FrameCount - frame <= frames);

    /// <summary>The same, but each press is told once.</summary>
    public bool TakePress(int frames)
    {
        var isNew = IsNew(frames);
        PressFrame = null;
        return isNew;
    }

    /// <summary>Ends the press of a pointer that is still down.</summary>
    public void LetGo() => PointerPressed = false;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button == PointerButtons.Primary)
        {
            PressFrame = Time.FrameCount;
            PointerPressed = true;
            InPointer = true;
        }
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        if (e.Button == PointerButtons.Primary)
        {
            PointerPressed = false;
            InPointer = false;
        }
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        InPointer = true;
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        InPointer = false;
    }

    /// <summary>Points the player to the button.</summary>
    public void SetNavigation(TutorialNavigationView.NavigationType type, bool isLeftHanded, string? message)
    {
        if (!this.Exists())
        {
            return;
        }

        if (!_tutorialNavigationView.Exists())
        {
            _tutorialNavigationView = TutorialNavigationView.Template.Create<TutorialNavigationView>(Object)!;
        }

        _tutorialNavigationView.StartNavigation(Object, type, message);
        SetNavigationLayout(isLeftHanded);
    }

    public void SetNavigationLayout(bool isLeftHanded) => _tutorialNavigationView?.SetGuideBalloonLayout(isLeftHanded);

    public void CancelNavigation()
    {
        _tutorialNavigationView?.Object.Destroy();
        _tutorialNavigationView = null;
    }

    protected override void Update()
    {
        base.Update();

        // The press that closes a window is not meant for the button below it.
        if (ButtonNo is { } type && GamePad.GetButtonDown(new GamePad.InGameButton(type)))
        {
            _isMeant = GamePadController.IsButtonClickable(this);
            PressFrame = _isMeant ? Time.FrameCount : null;
        }

        RefreshState();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PointerPressed = false;
        InPointer = false;
    }
}
