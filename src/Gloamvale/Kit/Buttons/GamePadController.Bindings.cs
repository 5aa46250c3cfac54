using System.Reactive.Disposables;
using GeneratedCommon.Common;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Selectable = Quarn.Selectable;

namespace Pelvane.Gloamvale;

/// <content>Ties buttons of the gamepad and the keyboard to controls on the screen.</content>
public sealed partial class GamePadController
{
    /// <summary>Runs an action when the control is clicked, or when its button is pressed while nothing covers it.</summary>
    /// <param name="btnNo">The button.</param>
    /// <param name="btn">The control.</param>
    /// <param name="disposable">Ends the binding.</param>
    /// <param name="onNext">The action.</param>
    /// <param name="ignoreLayout">Whether the button's sign stands on the control's corner instead of beside its label.</param>
    public void ClickButtonDown(GamePad.ButtonType btnNo, CommonButton? btn, CompositeDisposable disposable, Action onNext, bool ignoreLayout = false) =>
        ClickButtonDown(btnNo, btn, disposable, onNext, IsEnabled, ignoreLayout);

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(
        GamePad.ButtonType btnNo, CommonButton? btn, CompositeDisposable disposable, Action onNext, bool isShowButtonIcon, bool ignoreLayout) =>
        ClickButtonDown(new GamePad.MenuButton(btnNo), btn, disposable, onNext, isShowButtonIcon, ignoreLayout);

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(GamePad.ButtonBase type, CommonButton? btn, CompositeDisposable disposable, Action onNext, bool ignoreLayout = false) =>
        ClickButtonDown(type, btn, disposable, onNext, IsEnabled, ignoreLayout);

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(
        GamePad.ButtonBase type, CommonButton? btn, CompositeDisposable disposable, Action onNext, bool isShowButtonIcon, bool ignoreLayout)
    {
        btn?.Click.Subscribe(_ => onNext()).AddTo(disposable);
        BindButtonDown(type, btn?.UIButton, disposable, WithSound(btn, onNext), isShowButtonIcon, ignoreLayout);
    }

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(GamePad.ButtonType btnNo, Button? btn, CompositeDisposable disposable, Action onNext) =>
        ClickButtonDown(new GamePad.MenuButton(btnNo), btn, disposable, onNext);

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(GamePad.ButtonBase type, Button? btn, CompositeDisposable disposable, Action onNext) =>
        ClickButtonDown(type, btn, disposable, onNext, IsEnabled);

    /// <inheritdoc cref="ClickButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action, bool)"/>
    public void ClickButtonDown(GamePad.ButtonBase type, Button? btn, CompositeDisposable disposable, Action onNext, bool isShowButtonIcon)
    {
        if (btn is not null)
        {
            btn.Clicked += onNext;
            disposable.Add(Disposable.Create(() => btn.Clicked -= onNext));
        }

        BindButtonDown(type, btn, disposable, onNext, isShowButtonIcon, ignoreLayout: true);
    }

    /// <summary>Runs an action when the button is pressed while nothing covers the control. Clicks do nothing here.</summary>
    public void ButtonDown(GamePad.ButtonType btnNo, CommonButton? btn, CompositeDisposable disposable, Action onNext) =>
        ButtonDown(btnNo, btn, disposable, onNext, IsEnabled);

    /// <inheritdoc cref="ButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action)"/>
    public void ButtonDown(GamePad.ButtonType btnNo, CommonButton? btn, CompositeDisposable disposable, Action onNext, bool isShowButtonIcon) =>
        BindButtonDown(new GamePad.MenuButton(btnNo), btn?.UIButton, disposable, WithSound(btn, onNext), isShowButtonIcon, ignoreLayout: true);

    /// <inheritdoc cref="ButtonDown(GamePad.ButtonType, CommonButton, CompositeDisposable, Action)"/>
    public IDisposable ButtonDown(GamePad.ButtonBase type, Button? btn, Action onNext) => ButtonDownInternal(type, () => btn, onNext);

    /// <summary>Asks for the control when the button is pressed.</summary>
    public IDisposable ButtonDown(GamePad.ButtonBase type, Func<Selectable?>? getBtn, Action onNext) => ButtonDownInternal(type, getBtn, onNext);

    /// <summary>Runs an action when the button is let go while nothing covers the control.</summary>
    public IDisposable ButtonUp(GamePad.ButtonBase type, CommonButton? btn, Action onNext) => ButtonUp(type, btn?.UIButton, onNext);

    /// <inheritdoc cref="ButtonUp(GamePad.ButtonBase, CommonButton, Action)"/>
    public IDisposable ButtonUp(GamePad.ButtonBase type, Button? btn, Action onNext) => Subscribe(ButtonUp(type), () =>
    {
        if (IsButtonClickable(btn))
        {
            onNext();
        }
    });

    /// <summary>Tells when the control is pressed and let go, by pointer or by button.</summary>
    public void PressButtonPress(GamePad.ButtonBase type, Button? btn, CompositeDisposable disposable, Action<bool> onPress)
    {
        btn?.OnPressAsObservable().Subscribe(onPress).AddTo(disposable);
        ButtonDownInternal(type, () => btn, () => onPress(true)).AddTo(disposable);
        Subscribe(ButtonUp(type), () => onPress(false)).AddTo(disposable);
    }

    /// <summary>Tells when the button is pressed and let go, whatever is on the screen.</summary>
    public void ButtonPress(GamePad.ButtonBase type, CompositeDisposable disposable, Action<bool> onPress)
    {
        Subscribe(ButtonDown(type), () => onPress(true)).AddTo(disposable);
        Subscribe(ButtonUp(type), () => onPress(false)).AddTo(disposable);
    }

    /// <summary>Lets a button switch a toggle on, and tells of every change of the toggle.</summary>
    public void ToggleChangedButtonDown(GamePad.DPadButtonType btnNo, CommonToggle? toggle, CompositeDisposable disposable, Action<bool> onNext) =>
        ToggleChangedButtonDown(btnNo, toggle, disposable, onNext, IsEnabled);

    /// <inheritdoc cref="ToggleChangedButtonDown(GamePad.DPadButtonType, CommonToggle, CompositeDisposable, Action{bool})"/>
    public void ToggleChangedButtonDown(
        GamePad.DPadButtonType btnNo, CommonToggle? toggle, CompositeDisposable disposable, Action<bool> onNext, bool isShowButtonIcon) =>
        ToggleChangedButtonDown(new GamePad.DPadButton(btnNo), toggle, disposable, onNext, isShowButtonIcon);

    /// <inheritdoc cref="ToggleChangedButtonDown(GamePad.DPadButtonType, CommonToggle, CompositeDisposable, Action{bool})"/>
    public void ToggleChangedButtonDown(GamePad.ButtonBase type, CommonToggle? toggle, CompositeDisposable disposable, Action<bool> onNext) =>
        ToggleChangedButtonDown(type, toggle, disposable, onNext, IsEnabled);

    /// <inheritdoc cref="ToggleChangedButtonDown(GamePad.DPadButtonType, CommonToggle, CompositeDisposable, Action{bool})"/>
    public void ToggleChangedButtonDown(
        GamePad.ButtonBase type, CommonToggle? toggle, CompositeDisposable disposable, Action<bool> onNext, bool isShowButtonIcon)
    {
        toggle?.IsOnChanged.Subscribe(onNext).AddTo(disposable);
        BindButtonDown(type, toggle?.UIToggle, disposable, SwitchOn, isShowButtonIcon, ignoreLayout: true);

        void SwitchOn()
        {
            if (toggle is { IsOn: false })
            {
                toggle.Play(toggle.Sound);
                toggle.IsOn = true;
            }
        }
    }

    /// <summary>The sign of a button on a control, if there is one.</summary>
    public static GamePadGuideView? GetGamePadGuideView(QuarnObject parent) => parent.GetComponentInChildren<GamePadGuideView>(includeInactive: true);

    /// <summary>Shows which button presses a control.</summary>
    public static void ShowIcon(GamePad.ButtonBase type, QuarnObject parent, bool ignoreLayout)
    {
        if (GetGamePadGuideView(parent) is { } shown)
        {
            shown.IsVisible = true;
            return;
        }

        var guide = GamePadGuideView.Template.Create<GamePadGuideView>(parent)!;
        guide.SetButtonImage(type);
        guide.SetLayout(ignoreLayout);
        guide.RectTransform.AnchoredPosition = new(-2, 6);
        parent.GetComponent<Selectable>()?.ResetGraphics();
    }

    /// <summary>Shows or hides the sign that a control has.</summary>
    public static void ShowIcon(QuarnObject parent, bool isShow)
    {
        if (GetGamePadGuideView(parent) is { } guide)
        {
            guide.IsVisible = isShow;
            guide.Refresh();
        }
    }

    /// <summary>A key sounds like the click that it stands for.</summary>
    private static Action WithSound(CommonButton? btn, Action action) => () =>
    {
        btn?.Play(btn.Sound);
        action();
    };

    private void BindButtonDown(
        GamePad.ButtonBase type, Selectable? btn, CompositeDisposable disposable, Action onNext, bool isShowButtonIcon, bool ignoreLayout)
    {
        ButtonDownInternal(type, () => btn, onNext).AddTo(disposable);
        if (isShowButtonIcon && btn is not null)
        {
            ShowIcon(type, btn.Object, ignoreLayout);
        }
    }

    private IDisposable ButtonDownInternal(GamePad.ButtonBase type, Func<Selectable?>? getBtn, Action onNext)
    {
        // A direction that is held since before, as by a walker who opens his bag, must not press what has just appeared.
        var isPressed = false;
        return Subscribe(ButtonDown(type), () =>
        {
            isPressed = (isPressed || GetCursor(type) is not { IsRepeating: true }) && (getBtn is null || IsButtonClickable(getBtn()));
            if (isPressed)
            {
                _hasActed = true;
                onNext();
            }
        });
    }

    private static IDisposable Subscribe(IObservable<Null?>? stream, Action action) => stream?.Subscribe(_ => action()) ?? Disposable.Empty;
}
